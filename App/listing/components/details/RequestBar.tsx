import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {useInsets} from '@/ui/SafeArea'
import {metrics} from '@/ui/theme/metrics'

/** Holds what can be done about a listing, always in reach at the lower edge. */
export function RequestBar({children}: {children: ReactNode}) {
  const {bottom} = useInsets()
  return <View style={[styles.bar, {paddingBottom: metrics.threeQuarterSpacing + bottom}]}>{children}</View>
}

const styles = StyleSheet.create({
  bar: {
    paddingTop: metrics.threeQuarterSpacing,
    paddingHorizontal: metrics.spacing,
    borderTopWidth: 1,
    borderTopColor: metrics.colors.lighterGrey,
    backgroundColor: metrics.colors.white,
  },
})
