/*
 * Draws the gradient as a CSS background on an ordinary view.
 */
import {View, type ViewStyle} from 'react-native'
import type {GradientProps} from './types'

export type {GradientProps} from './types'

/** A view on a gradient of colours. */
export const Gradient = ({colors, horizontal, style, ...props}: GradientProps) => {
  const direction = horizontal ? 'to right' : 'to bottom'
  const background = {backgroundImage: `linear-gradient(${direction}, ${colors.join(', ')})`} as ViewStyle
  // The caller's style comes last, so it wins over the gradient where both set the same property.
  return <View {...props} style={[background, style]} />
}
