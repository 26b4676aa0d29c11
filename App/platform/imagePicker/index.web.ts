import {launchImageLibrary} from './choose'

export {makeSmall} from './choose'
export type {PickedImage} from './types'

/** The browser's file chooser, which on phones offers the camera by itself. */
export const showImagePicker = launchImageLibrary
