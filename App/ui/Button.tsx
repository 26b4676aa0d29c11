/*
 * Draws the button and turns its presses into one delayed call. Button splits its props: the look
 * goes to `surface`, which works out the box from the tables `looks` and `sizes`, the handler goes
 * to useDebounced, and what remains reaches AnalyticsPressable. The caller's style comes last in
 * the list and so wins over the computed one.
 */
import {type ComponentProps, type ReactNode, useRef} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {AnalyticsPressable} from '@/analytics/AnalyticsPressable'
import {navigationService} from '@/navigation/navigationService'
import {alignSelf, type ButtonAlignment, type ButtonSize, type ButtonVariant, size, variant} from './buttonNames'
import {Text} from './Text'
import {metrics} from './theme/metrics'
import {theme} from './theme/theme'
import {PRESSED_OPACITY, useOpacity} from './theme/useOpacity'

export {alignSelf, size, variant}

/**
 * The tests advance their clock by this same constant, so they follow when it changes.
 */
export const DEBOUNCE_MILLISECONDS = 50

const looks = {
  primary: {background: theme.buttonPrimaryBackground, text: theme.buttonPrimaryText},
  primarySpecial: {background: theme.buttonPrimarySpecialBackground, text: theme.buttonPrimarySpecialText},
  secondary: {background: theme.buttonSecondaryBackground, text: theme.buttonSecondaryText},
  tertiary: {background: theme.buttonTertiaryBackground, text: theme.buttonTertiaryText},
} as const

/**
 * `label` is a size name for Text, while the other values are measures of the box.
 */
const sizes = {
  small: {height: 40, paddingHorizontal: 18, label: 'normal'},
  large: {height: 50, paddingHorizontal: metrics.oneAndAHalfSpacing, label: 'medium'},
} as const

/**
 * The three omitted props are declared anew below: `onPress` takes no arguments here, since it
 * runs from a timer and not from the press event.
 */
export type ButtonProps = Omit<ComponentProps<typeof AnalyticsPressable>, 'children' | 'onPress' | 'style'> & {
  children?: ReactNode
  /** Called `DEBOUNCE_MILLISECONDS` after the press; several presses within that time count as one. */
  onPress?: () => void
  variant?: ButtonVariant
  size?: ButtonSize
  alignSelf?: ButtonAlignment
  disabled?: boolean
  leftContent?: ReactNode
  rightContent?: ReactNode
  style?: StyleProp<ViewStyle>
}

/**
 * Gives back a function that restarts the timer with each call, so only the last of several quick
 * presses acts: presses at 0 and 30 milliseconds lead to one call at about 80. Without an action
 * it gives undefined, but only after useRef, because hooks must run in the same order on every
 * render.
 */
export function useDebounced(action?: () => void) {
  // A ref, because a render between two presses makes a new function, which must still be able to
  // clear the timer of the earlier one.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  if (!action) return undefined
  return () => {
    clearTimeout(timer.current)
    // Read at the time of the press; when the timer runs, another screen may already be the
    // current one.
    const screen = navigationService.getCurrentRoute()?.key
    // Whoever goes back at once wants to be there, and not where the button leads.
    const run = () => navigationService.isOpen(screen) && action()
    timer.current = setTimeout(run, DEBOUNCE_MILLISECONDS)
  }
}

/**
 * Being disabled wins over the variant's background, but the border depends on the variant alone.
 * Its colour is set for all variants and shows only where the width is 2, so a disabled secondary
 * button keeps its outline.
 */
function surface(props: Pick<ButtonProps, 'variant' | 'size' | 'alignSelf' | 'disabled'>, pressed: boolean): ViewStyle {
  const {variant: look = variant.PRIMARY, size: measure = size.LARGE} = props
  const {height, paddingHorizontal} = sizes[measure]
  return {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: props.alignSelf ?? alignSelf.AUTO,
    height,
    paddingHorizontal,
    borderRadius: 50,
    borderColor: theme.buttonSecondaryBorder,
    borderWidth: look === variant.SECONDARY ? 2 : 0,
    backgroundColor: props.disabled ? theme.buttonDisabledBackground : looks[look].background,
    opacity: pressed ? PRESSED_OPACITY : 1,
  }
}

/** Every call to action: forms, dialogs and trays use this one button. */
export function Button({children, onPress, leftContent, rightContent, style, ...props}: ButtonProps) {
  const {variant: look = variant.PRIMARY, size: measure = size.LARGE, alignSelf: alignment, ...others} = props
  // `disabled` is taken out because it also decides the colours. What stays in `rest` is spread
  // after the press handlers, so an onPressIn from the caller would replace the one from
  // useOpacity.
  const {disabled, accessibilityLabel, ...rest} = others
  const {opacityPressed, handleOpacityPressedIn, handleOpacityPressedOut} = useOpacity()
  const press = useDebounced(onPress)
  // Only plain text can serve as the spoken name. For an element, or for text mixed with a value,
  // which React passes as an array, this is undefined, and the caller has to give an
  // accessibilityLabel if it wants one set here.
  const spoken = typeof children === 'string' ? children : undefined
  return (
    <AnalyticsPressable
      accessible
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? spoken}
      disabled={disabled}
      onPress={press}
      onPressIn={handleOpacityPressedIn}
      onPressOut={handleOpacityPressedOut}
      {...rest}
      style={[surface({variant: look, size: measure, alignSelf: alignment, disabled}, opacityPressed), style]}
    >
      <View style={styles.content}>
        {leftContent}
        <View style={[styles.label, look === variant.TERTIARY && styles.underlined]}>
          <Text
            align="center"
            weight="medium"
            size={sizes[measure].label}
            hexColor={disabled ? theme.buttonDisabledText : looks[look].text}
          >
            {children}
          </Text>
        </View>
        {rightContent ? <View style={styles.right}>{rightContent}</View> : null}
      </View>
    </AnalyticsPressable>
  )
}

const styles = StyleSheet.create({
  content: {flexDirection: 'row', alignItems: 'center'},
  label: {flexShrink: 1, paddingBottom: 1},
  underlined: {
    paddingBottom: metrics.eighthSpacing,
    borderBottomWidth: 2,
    borderBottomColor: theme.buttonTertiaryUnderline,
  },
  right: {marginLeft: metrics.halfSpacing},
})
