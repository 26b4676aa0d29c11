import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {Layout} from '@/ui/Layout'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/** The band between two parts of the listing form. In wide windows it is as wide as the fields. */
export function Spacer() {
  const isWide = useWindowDimensions().width >= metrics.widescreen.minWidth
  if (!isWide) return <View style={styles.band} />
  return (
    <Layout.MaxWidth style={styles.column}>
      <View style={styles.bar} />
    </Layout.MaxWidth>
  )
}

const styles = StyleSheet.create({
  column: {paddingHorizontal: metrics.spacing, paddingVertical: metrics.halfSpacing},
  bar: {height: metrics.halfSpacing, borderRadius: metrics.borderRadius.small, backgroundColor: colors.base.greySoft},
  band: {
    height: metrics.oneAndAHalfSpacing,
    backgroundColor: colors.base.greySoft,
    borderColor: colors.base.greyMediumLight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
})
