import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/** The band between two parts of the listing form. In wide windows it would end in the middle, so there it is just room. */
export function Spacer() {
  const isWide = useWindowDimensions().width >= metrics.widescreen.minWidth
  return <View style={isWide ? styles.room : styles.band} />
}

const styles = StyleSheet.create({
  room: {height: metrics.halfSpacing},
  band: {
    height: metrics.oneAndAHalfSpacing,
    backgroundColor: colors.base.greySoft,
    borderColor: colors.base.greyMediumLight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
})
