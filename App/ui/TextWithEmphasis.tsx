import type {ReactNode} from 'react'
import {DEFAULT_SPLIT, em, markupText} from './em'
import {Text} from './Text'
import {type FontWeight, fontWeights, type TextSize, textSizes} from './theme/names'
import {theme} from './theme/theme'

interface TextWithEmphasisProps {
  children?: ReactNode
  /** What stands before and after each emphasised part. */
  emphasis?: string
  color?: string
  weight?: FontWeight
  size?: TextSize
  underline?: boolean
  maxFontSizeMultiplier?: number
}

/** Emphasises the parts between two markers. Goes inside a `Text`, whose style the other parts take. */
export function TextWithEmphasis({
  children,
  emphasis = DEFAULT_SPLIT,
  color = theme.emphasisedColor,
  weight = fontWeights.BOLD,
  size = textSizes.NORMAL,
  underline = false,
  maxFontSizeMultiplier,
}: TextWithEmphasisProps) {
  return em(children, Text, {hexColor: color, weight, size, underline, maxFontSizeMultiplier}, emphasis)
}
markupText(TextWithEmphasis)
