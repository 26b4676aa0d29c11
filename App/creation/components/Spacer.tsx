import {StyleSheet, View} from 'react-native'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/** The band between two parts of the listing form. */
export const Spacer = () => <View style={styles.band} />

const styles = StyleSheet.create({
  band: {
    height: metrics.oneAndAHalfSpacing,
    backgroundColor: colors.base.greySoft,
    borderColor: colors.base.greyMediumLight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
})
