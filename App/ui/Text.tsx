import {type ComponentProps, memo, type ReactNode} from 'react'
import {
  type GestureResponderEvent,
  Text as PlatformText,
  type TextProps as PlatformTextProps,
  StyleSheet,
  TextInput,
  type TextStyle,
} from 'react-native'
import {isIOS, isWeb} from '@/platform/checks'
import {spokenText} from './em'
import {metrics, namedColor} from './theme/metrics'
import {type FontColor, type FontWeight, fontColors, fontWeights, LEFT, type TextSize, textSizes} from './theme/names'

type Look = {
  size?: TextSize
  weight?: FontWeight
  color?: FontColor
  /** A colour value; wins over `color`. */
  hexColor?: string
  align?: TextStyle['textAlign']
  /** A margin below. */
  paragraph?: boolean
  /** A margin above. */
  first?: boolean
  underline?: boolean
}

export type TextProps = Omit<PlatformTextProps, 'selectable'> &
  Pick<ComponentProps<typeof PlatformText>, 'ref'> &
  Look & {
    uppercase?: boolean
    /** On iOS the text can be selected and copied. */
    selectable?: boolean
    /** Off for a selectable text that is shown in full: what lies around it scrolls. */
    scrollEnabled?: boolean
    children?: ReactNode
  }

const LINE_HEIGHT = 1.5

function drawn(look: Look): TextStyle {
  const {size = textSizes.NORMAL, weight = fontWeights.FAMILY, color = fontColors.DARK, hexColor} = look
  const fontSize = metrics.fontSizes[size]
  const value = hexColor || namedColor(color)
  return {
    color: value,
    fontFamily: metrics.fonts[weight],
    fontSize,
    lineHeight: fontSize * LINE_HEIGHT,
    marginBottom: look.paragraph ? metrics.spacing : 0,
    marginTop: look.first ? metrics.spacing : 0,
    textAlign: look.align ?? LEFT,
    textDecorationColor: value,
    textDecorationLine: look.underline ? 'underline' : 'none',
  }
}

const sheets = new Map<string, TextStyle>()

/** One sheet for each look, since lists draw the same few looks thousands of times. */
function textStyle(look: Look): TextStyle {
  const key = Object.values(look).join()
  const known = sheets.get(key)
  if (known) return known
  const {text} = StyleSheet.create({text: drawn(look)})
  sheets.set(key, text)
  return text
}

/** Browsers read out what they show. A text that can be pressed is a link there, and the keyboard must reach it. */
function browserProps({onPress, accessibilityRole}: PlatformTextProps) {
  const role = accessibilityRole ?? (onPress ? 'link' : 'text')
  const spoken = {accessibilityRole: role, accessibilityLabel: undefined}
  if (!onPress) return spoken
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'Enter') return
    event.stopPropagation()
    onPress(event as unknown as GestureResponderEvent)
  }
  return {...spoken, tabIndex: 0, onKeyDown}
}

/** The one component that draws text. */
export const Text = memo(function Text(props: TextProps) {
  const {size, weight, color, hexColor, align, paragraph, first, underline, ...others} = props
  const {uppercase, selectable, children, style, ...rest} = others
  // Always the same members in the same order, as their values name the sheet.
  const look = {size, weight, color, hexColor, align, paragraph, first, underline}
  const label = spokenText(children)

  if (selectable && isIOS()) {
    // iOS selects words only inside an input.
    const inputProps = rest as ComponentProps<typeof TextInput>
    return (
      <TextInput
        {...inputProps}
        accessible
        accessibilityRole="text"
        accessibilityLabel={label}
        editable={false}
        multiline
        value={children ? String(children) : undefined}
        style={[textStyle({...look, hexColor: undefined}), style]}
      />
    )
  }
  return (
    <PlatformText
      accessible
      accessibilityRole="text"
      {...rest}
      accessibilityLabel={label}
      {...(isWeb() && browserProps(rest))}
      style={[textStyle(look), style]}
    >
      {uppercase && typeof children === 'string' ? children.toUpperCase() : children}
    </PlatformText>
  )
})
