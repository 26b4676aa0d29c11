import type {ImagePickerAsset, ImagePickerOptions} from 'expo-image-picker'

/** What is no picture has no size. */
async function read(file: File): Promise<ImagePickerAsset> {
  const uri = URL.createObjectURL(file)
  const picture = new Image()
  await new Promise((resolve) => Object.assign(picture, {onload: resolve, onerror: resolve, src: uri}))
  return {uri, width: picture.naturalWidth, height: picture.naturalHeight, fileName: file.name}
}

/** The library's own chooser for browsers gives up all that was chosen when one file is no picture. */
export async function openLibrary({allowsMultipleSelection: multiple}: ImagePickerOptions) {
  const input = Object.assign(document.createElement('input'), {
    type: 'file',
    accept: 'image/*',
    multiple,
    hidden: true,
  })
  // Safari forgets a chooser that stands in no page.
  document.body.append(input)
  await new Promise((resolve) => {
    input.onchange = resolve
    input.oncancel = resolve
    input.click()
  })
  input.remove()
  return {assets: await Promise.all([...(input.files ?? [])].map(read))}
}
