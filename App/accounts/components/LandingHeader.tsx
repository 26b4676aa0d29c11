import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

/** Large system fonts would push the picture's texts into each other. */
export const MAX_FONT_SCALE = 1.3

export const LandingHeader = ({title}: {title: string}) => (
  <Text
    size="large"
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
