import {ImageManipulator, SaveFormat} from 'expo-image-manipulator'
import {type ImagePickerAsset, launchCameraAsync, type ImagePickerOptions as SystemOptions} from 'expo-image-picker'
import {t} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {alert} from '../alert'
import {openLibrary} from './openLibrary'
import type {ImagePickerOptions, PickedImage, ShowImagePicker} from './types'

const log = logger('app:platform:image-picker')

const MAX_WIDTH = 1280
export const MAX_HEIGHT = 960
export const JPEG = 'image/jpeg'

/** Phones call their own format by its name, also once the picture has become a JPEG. */
export const filenameFormatter = (filename: string | null | undefined, path: string) =>
  filename?.replace(/HEIC$/i, 'jpg') || path.slice(path.lastIndexOf('/') + 1)

const fits = ({width, height}: {width: number; height: number}) => {
  const scale = Math.min(MAX_WIDTH / width, MAX_HEIGHT / height, 1)
  return {width: Math.round(width * scale), height: Math.round(height * scale)}
}

/** Pictures that cannot be read are left out, and the user is told. */
function pickedFrom(assets: readonly ImagePickerAsset[]): PickedImage[] | undefined {
  const readable = assets.filter(({width}) => width > 0)
  if (readable.length < assets.length) {
    log('Failed to read pictures')
    alert('', t('helpers.imagePicker.unreadable'))
    if (readable.length === 0) return undefined
  }
  return readable.map(({uri: path, fileName, ...size}) => ({
    path,
    ...fits(size),
    mime: JPEG,
    filename: filenameFormatter(fileName, path),
  }))
}

let last: Promise<unknown> = Promise.resolve()

/** Makes the small JPEG that is sent, and gives its path. One at a time: ten photos of a good camera fill the memory. */
export function makeSmall({path}: PickedImage): Promise<string> {
  const small = last.then(async () => {
    const picture = ImageManipulator.manipulate(path, {maxWidth: MAX_WIDTH, maxHeight: MAX_HEIGHT})
    return (await (await picture.renderAsync()).saveAsync({format: SaveFormat.JPEG, compress: 1})).uri
  })
  last = small.catch(() => undefined)
  return small
}

/** The system's own step; iOS marks the part by a square. */
const cropping = ({circle}: ImagePickerOptions): SystemOptions | undefined =>
  circle ? {allowsEditing: true, aspect: [1, 1], shape: 'oval'} : undefined

export async function launchCamera(options: ImagePickerOptions = {}) {
  const {assets} = await launchCameraAsync({mediaTypes: ['images'], ...cropping(options)})
  return pickedFrom(assets ?? [])
}

export const launchImageLibrary: ShowImagePicker = async (options = {}) => {
  const {limit = 1} = options
  const {assets} = await openLibrary({
    mediaTypes: ['images'],
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
    orderedSelection: true,
    ...cropping(options),
  })
  return pickedFrom(assets ?? [])
}
