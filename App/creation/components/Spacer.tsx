import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/** The band between two parts of the listing form. In wide windows, where it would end in the middle, it is a line. */
export function Spacer() {
  const isWide = useWindowDimensions().width >= metrics.widescreen.minWidth
  return <View style={isWide ? styles.line : styles.band} />
}

const styles = StyleSheet.create({
  line: {
    height: 1,
    marginVertical: metrics.spacing,
    marginHorizontal: metrics.spacing,
    backgroundColor: colors.base.greyMediumLight,
  },
  band: {
    height: metrics.oneAndAHalfSpacing,
    backgroundColor: colors.base.greySoft,
    borderColor: colors.base.greyMediumLight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
})
