import {HeaderHeightContext} from '@react-navigation/elements'
import {type ReactNode, useContext} from 'react'
import {KeyboardAvoidingView, type KeyboardAvoidingViewProps, StyleSheet} from 'react-native'
import {type Edge, SafeAreaView, type SafeAreaViewProps} from 'react-native-safe-area-context'
import {hasIOSNotch, isAndroid, isIOS, isWeb} from '@/platform/checks'
import {IPHONE_X_OFFSET} from './theme/metrics'

export const SafeArea = (props: SafeAreaViewProps) => <SafeAreaView {...props} style={[styles.full, props.style]} />

export const KeyboardAvoiding = (props: KeyboardAvoidingViewProps) => (
  <KeyboardAvoidingView {...props} style={[styles.full, props.style]} />
)

interface SafeKeyboardAvoidProps {
  behavior?: KeyboardAvoidingViewProps['behavior']
  /** From the top of the window to the top of this view: see `keyboardOffset`. */
  keyboardVerticalOffset?: number
  children?: ReactNode
}

const ALL_EDGES: Edge[] = ['top', 'right', 'bottom', 'left']
const BELOW_HEADER: Edge[] = ['right', 'bottom', 'left']

/** Keeps a screen clear of the notch, the home indicator and the keyboard. */
export function SafeKeyboardAvoid({behavior, keyboardVerticalOffset = 0, children}: SafeKeyboardAvoidProps) {
  // A header already stands clear of the notch; keeping clear of it again would leave a gap under the header.
  const hasHeader = Boolean(useContext(HeaderHeightContext))
  return (
    <SafeArea edges={hasHeader ? BELOW_HEADER : ALL_EDGES}>
      <KeyboardAvoiding behavior={behavior} keyboardVerticalOffset={keyboardVerticalOffset}>
        {children}
      </KeyboardAvoiding>
    </SafeArea>
  )
}

/** How far below the top of the window a view starts that stands under a header of the given height. */
export function keyboardOffset(headerHeight = 0): number {
  if (!isIOS()) return 0
  return hasIOSNotch() ? headerHeight + IPHONE_X_OFFSET : headerHeight
}

/** A screen whose lower end stays above the keyboard. Browsers see to that by themselves. */
export function AboveKeyboard({children}: {children: ReactNode}) {
  const headerHeight = useContext(HeaderHeightContext) ?? 0
  return (
    <SafeKeyboardAvoid
      behavior={isWeb() ? undefined : 'padding'}
      keyboardVerticalOffset={isAndroid() ? headerHeight : keyboardOffset(headerHeight)}
    >
      {children}
    </SafeKeyboardAvoid>
  )
}

const styles = StyleSheet.create({full: {flex: 1}})
