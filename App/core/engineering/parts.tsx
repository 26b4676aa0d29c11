/*
 * Gives the engineering sections their common white box and the gap between controls.
 */
import {StyleSheet, View, type ViewProps} from 'react-native'
import {metrics} from '@/ui/theme/metrics'

/**
 * The style follows the spread, so one passed in is overridden.
 */
export const Panel = (props: ViewProps) => <View {...props} style={styles.panel} />

export const Divider = () => <View style={styles.divider} />

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    padding: 10,
    borderBottomWidth: 1,
    borderBottomColor: metrics.colors.lighterGrey,
    backgroundColor: metrics.colors.white,
  },
  divider: {height: 10},
})
