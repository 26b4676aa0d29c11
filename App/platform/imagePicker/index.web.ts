import {launchImageLibrary} from './choose'
import {cropPicture} from './cropDialog'
import type {ShowImagePicker} from './types'

export {makeSmall} from './choose'
export type {PickedImage} from './types'

/** The browser's file chooser, which on phones offers the camera by itself. */
export const showImagePicker: ShowImagePicker = async (options) => {
  const images = await launchImageLibrary(options)
  const [image] = images ?? []
  if (!options?.circle || !image) return images
  return cropPicture(image)
}
