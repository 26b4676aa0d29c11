import {StyleSheet} from 'react-native'
import {Image} from '@/ui/Image'
import type {ZoomablePictureProps} from './types'

/** Browsers zoom by themselves. */
export const ZoomablePicture = ({uri}: ZoomablePictureProps) => (
  <Image source={{uri}} resizeMode="contain" style={StyleSheet.absoluteFill} />
)
