import {StyleSheet} from 'react-native'
import {Image} from '@/ui/Image'
import type {ZoomablePictureProps} from './types'

/** Browsers zoom by themselves. */
export const ZoomablePicture = ({uri, accessibilityLabel}: ZoomablePictureProps) => (
  <Image source={{uri}} accessibilityLabel={accessibilityLabel} resizeMode="contain" style={StyleSheet.absoluteFill} />
)
