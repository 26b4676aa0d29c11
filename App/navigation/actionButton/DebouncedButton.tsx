/*
 * Draws a one-line button with optional content on either side, and delays its press until a burst
 * is over. The properties are split step by step into behaviour, text, look and plain spacing, and
 * the spacing goes straight into the style. Analytics wraps the touchable area, so its event does
 * not wait for the delayed handler.
 */
import type {ReactNode} from 'react'
import {useWindowDimensions, type ViewStyle} from 'react-native'
import {AnalyticsTouchableOpacity} from '@/analytics/AnalyticsTouchableOpacity'
import type {TrackedEvent} from '@/analytics/facade'
import {useDebounced} from '@/ui/Button'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import type {FontColor, FontWeight, TextSize} from '@/ui/theme/names'

/**
 * The style properties a caller may set directly; they replace the defaults in `space`.
 */
type Space = Pick<
  ViewStyle,
  | 'alignSelf'
  | 'borderRadius'
  | 'paddingTop'
  | 'paddingBottom'
  | 'paddingLeft'
  | 'paddingRight'
  | 'marginTop'
  | 'marginLeft'
  | 'marginRight'
>

export interface DebouncedButtonProps extends Space, Pick<TrackedEvent, 'event' | 'eventParams'> {
  /**
   * Has to be plain text, because it is also what a screen reader says when there is no
   * `accessibilityLabel`.
   */
  children: string
  /** Runs once for a burst of presses, after the last of them. */
  onPress?: () => void
  /**
   * Passed on as it is, without the delay that `onPress` has.
   */
  onLongPress?: () => void
  /**
   * Also overrides the chosen colours: the text turns grey and the background off-white.
   */
  disabled?: boolean
  size?: TextSize
  weight?: FontWeight
  color?: FontColor
  textalign?: 'left' | 'center' | 'right'
  backgroundColor?: string
  /** The colour of a thin border. */
  border?: string
  lift?: boolean
  fullWidth?: boolean
  leftContent?: ReactNode
  rightContent?: ReactNode
  /** Keeps text and `rightContent` together in the middle. */
  centerContent?: boolean
  accessibilityLabel?: string
}

/** A long label ends in dots rather than push the button's other content out. */
const label = {flexShrink: 1}

/** Larger system text would push the label out of its one line. */
const LARGEST_SCALE = 1.3

const space: Space = {
  borderRadius: metrics.borderRadius.normal,
  paddingTop: metrics.threeQuarterSpacing,
  paddingBottom: metrics.threeQuarterSpacing,
  paddingLeft: metrics.spacing,
  paddingRight: metrics.spacing,
  marginTop: 0,
  marginLeft: 0,
  marginRight: 0,
}

function arrangement({leftContent, rightContent, centerContent}: DebouncedButtonProps): ViewStyle {
  // A label on its own needs no row.
  if (!leftContent && !rightContent) return {}
  // Only content on the right pushes things apart. With `rightContent` alone, text and content go
  // to opposite ends; with `leftContent` alone, or with `centerContent` set, everything gathers in
  // the middle.
  const isSpread = rightContent && !centerContent
  return {flexDirection: 'row', alignItems: 'center', justifyContent: isSpread ? 'space-between' : 'center'}
}

/** A button whose look the service may choose. */
export function DebouncedButton(props: DebouncedButtonProps) {
  // Whatever is not taken out by name in these three steps ends up in `given` and so in the style.
  // A new property that is not a style must therefore be taken out here too.
  const {children, onPress, onLongPress, disabled, event, eventParams, leftContent, rightContent, ...look} = props
  const {size = 'medium', weight = 'medium', color = 'white', textalign = 'center', accessibilityLabel, ...rest} = look
  // `centerContent` is dropped under the name `_` merely to keep it out of the style;
  // `arrangement` reads it from the full properties.
  const {backgroundColor = metrics.colors.pink, border, lift, fullWidth, centerContent: _, ...given} = rest
  // Read from a hook so that a full-width button follows when the window changes size or the phone
  // is turned.
  const {width} = useWindowDimensions()
  const press = useDebounced(onPress)
  // In the style list later entries win: the caller's spacing beats the defaults, and `fullWidth`
  // sets the window's width less `doubleSpacing`. Entries that are null or false are skipped.
  return (
    <AnalyticsTouchableOpacity
      accessible
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? children}
      disabled={disabled}
      event={event}
      eventParams={eventParams}
      onPress={press}
      onLongPress={onLongPress}
      style={[
        space,
        given,
        arrangement(props),
        {backgroundColor: disabled ? metrics.colors.offWhite : backgroundColor},
        border ? {borderWidth: 1, borderStyle: 'solid', borderColor: border} : null,
        lift && metrics.shadow.default,
        fullWidth && {width: width - metrics.doubleSpacing},
      ]}
    >
      {leftContent}
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={LARGEST_SCALE}
        size={size}
        weight={weight}
        color={disabled ? 'grey' : color}
        align={textalign}
        style={label}
      >
        {children}
      </Text>
      {rightContent}
    </AnalyticsTouchableOpacity>
  )
}
