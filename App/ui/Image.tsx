import {Image as PlatformImage} from 'react-native'

export type {ImageProps, ImageSourcePropType} from 'react-native'

/** Every screen draws its pictures through this component. */
export const Image = PlatformImage
