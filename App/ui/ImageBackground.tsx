import {
  type ImageBackgroundProps,
  type ImageSourcePropType,
  ImageBackground as PlatformImageBackground,
} from 'react-native'

function isUsable(source: ImageSourcePropType | null | undefined): boolean {
  if (Array.isArray(source)) return source.some(isUsable)
  return source && typeof source === 'object' && 'uri' in source ? Boolean(source.uri) : Boolean(source)
}

/** A picture with its children over it. Without a picture it draws nothing. */
export const ImageBackground = (props: ImageBackgroundProps) =>
  isUsable(props.source) ? <PlatformImageBackground accessibilityRole="image" {...props} /> : null
