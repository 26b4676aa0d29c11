import {type ComponentType, memo, type ReactNode} from 'react'
import {useDispatch} from '@/core/store/hooks'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {em, LINK_SPLIT, markupText} from './em'
import {Text, type TextProps} from './Text'
import {colors} from './theme/colors'
import {type FontWeight, fontWeights, type TextSize, textSizes} from './theme/names'
import {theme} from './theme/theme'

/** Stands between a link's address and its label. */
export const DELIMITER = '|'

/** One link: an address, "|" and the label that is shown. Without an address it only looks like a link. */
export const UrlEmphasis: ComponentType<TextProps> = memo(
  function UrlEmphasis({children, hexColor, ...props}: TextProps) {
    const dispatch = useDispatch()
    const content = String(children ?? '')
    if (!content.includes(DELIMITER)) {
      return (
        <Text {...props} hexColor={hexColor}>
          {content}
        </Text>
      )
    }
    const [url = '', label] = content.split(DELIMITER)
    return (
      <Text {...props} hexColor={hexColor || colors.core.primary} onPress={() => dispatch(redirectToExternalUrl(url))}>
        {label}
      </Text>
    )
  },
  (before, after) => before.children === after.children,
)

interface TextWithLinkProps {
  children?: ReactNode
  size?: TextSize
  weight?: FontWeight
  underline?: boolean
  maxFontSizeMultiplier?: number
}

/** Makes the "||address|label||" parts of a text pressable. Goes inside a `Text`, whose style the other parts take. */
export function TextWithLink({
  children,
  size = textSizes.NORMAL,
  weight = fontWeights.BOLD,
  underline = true,
  maxFontSizeMultiplier,
}: TextWithLinkProps) {
  return em(
    children,
    UrlEmphasis,
    {hexColor: theme.linkColor, size, weight, underline, maxFontSizeMultiplier},
    LINK_SPLIT,
  )
}
markupText(TextWithLink)
