/*
 * Draws a toast as a full-width bar and hangs `show` and `hide` on the host component, so callers
 * need no reference to it.
 */
import {StyleSheet, View} from 'react-native'
import {hideToast, showToast, type ToastBoxProps, ToastHost, type ToastRequest} from '@/platform/toast'
import {useWindowInsets} from './SafeArea'
import {Text} from './Text'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'
import {CENTER} from './theme/names'

export function SuccessToast({text, isAtTop}: ToastBoxProps) {
  const insets = useWindowInsets()
  // Only the edge the toast sits on gets the window's inset on top of the usual spacing; this
  // overrides the even padding of `box` on that side.
  const padding = isAtTop
    ? {paddingTop: metrics.spacing + insets.top}
    : {paddingBottom: metrics.spacing + insets.bottom}
  return (
    <View style={[styles.box, padding]}>
      <Text hexColor={colors.base.white} size="xsmall" weight="medium" align={CENTER} style={styles.text}>
        {text}
      </Text>
    </View>
  )
}

const types = {successToast: SuccessToast}

/** The host of the app's passing messages: mounted once, beside the main tree. */
export const Toast = () => <ToastHost types={types} />

// The request's type must be a key of `types`, so an entry added there can be requested here at
// once.
Toast.show = (request: ToastRequest<keyof typeof types>) => showToast(request)
Toast.hide = hideToast

const styles = StyleSheet.create({
  box: {
    width: '100%',
    minHeight: 60,
    justifyContent: 'center',
    padding: metrics.spacing,
    backgroundColor: colors.core.primary,
  },
  text: {lineHeight: 25},
})
