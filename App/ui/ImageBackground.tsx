import {
  type ImageBackgroundProps,
  type ImageSourcePropType,
  ImageBackground as PlatformImageBackground,
} from 'react-native'
import {isWeb} from '@/platform/checks'

function isUsable(source: ImageSourcePropType | null | undefined): boolean {
  if (Array.isArray(source)) return source.some(isUsable)
  return source && typeof source === 'object' && 'uri' in source ? Boolean(source.uri) : Boolean(source)
}

/** A picture with its children over it. Without a picture it draws nothing. */
export function ImageBackground(props: ImageBackgroundProps) {
  if (!isUsable(props.source)) return null
  // Browsers would read out a picture that has nothing to say.
  const role = isWeb() && !props.accessibilityLabel ? undefined : 'image'
  return <PlatformImageBackground accessibilityRole={role} {...props} />
}
