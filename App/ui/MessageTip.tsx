/*
 * Frames its children in a padded box with a border; they go straight into a View, so plain text
 * must come wrapped in a Text.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'

/** A lilac box for tips. */
export const MessageTip = ({children}: {children?: ReactNode}) => <View style={styles.box}>{children}</View>

const styles = StyleSheet.create({
  box: {
    padding: metrics.spacing,
    borderWidth: 1,
    borderColor: colors.tonal.darkLilac,
    borderRadius: metrics.borderRadius.normal,
    backgroundColor: colors.tonal.darkLilac_50,
  },
})
