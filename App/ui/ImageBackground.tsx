import type {ReactNode} from 'react'
import {type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {isWeb} from '@/platform/checks'
import {Image, type ImageProps, type ImageSourcePropType} from './Image'

function isUsable(source: ImageSourcePropType | null | undefined): boolean {
  if (Array.isArray(source)) return source.some(isUsable)
  return source && typeof source === 'object' && 'uri' in source ? Boolean(source.uri) : Boolean(source)
}

interface ImageBackgroundProps extends Pick<ImageProps, 'source' | 'resizeMode' | 'onLoad'> {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** For a picture that does not simply fill the whole. */
  imageStyle?: StyleProp<ImageStyle>
}

/** A picture with its children over it. Without a picture it draws nothing. */
export function ImageBackground({children, style, imageStyle, ...picture}: ImageBackgroundProps) {
  if (!isUsable(picture.source)) return null
  return (
    <View style={style}>
      {/* Browsers would read out a picture that has nothing to say. */}
      <Image {...picture} accessibilityRole={isWeb() ? undefined : 'image'} style={[styles.picture, imageStyle]} />
      {children}
    </View>
  )
}

// The app's own pictures know their size, which only a width and a height replace.
const styles = StyleSheet.create({picture: {position: 'absolute', top: 0, left: 0, width: '100%', height: '100%'}})
