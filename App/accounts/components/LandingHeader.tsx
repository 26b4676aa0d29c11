/*
 * Draws the landing screen's title in a size that suits the window, and owns the limit on font
 * scaling that the footer shares.
 */
import {useWindowDimensions} from 'react-native'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

/** Large system fonts would push the picture's texts into each other. */
export const MAX_FONT_SCALE = 1.3

export function LandingHeader({title}: {title: string}) {
  const {width, height} = useWindowDimensions()
  // The shorter side decides, so turning a device keeps the size: 390 by 844 compares 390 either
  // way round.
  const isRoomy = Math.min(width, height) >= metrics.widescreen.minWidth
  return (
    <Text
      size={isRoomy ? 'xxlarge' : 'large'}
      weight="medium"
      color="white"
      align="center"
      accessibilityRole="header"
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      style={{paddingHorizontal: metrics.spacing}}
    >
      {title}
    </Text>
  )
}
