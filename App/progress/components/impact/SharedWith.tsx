/*
 * Prints a single line with an icon, telling with how many different people somebody has shared,
 * using the impact that `useUserImpact` supplies.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {Image} from '@/ui/Image'
import {images} from '@/ui/images'
import {Text} from '@/ui/Text'
import {TextWithEmphasis} from '@/ui/TextWithEmphasis'
import {metrics} from '@/ui/theme/metrics'
import {useUserImpact} from '../../state/useUserImpact'

/** With how many different people somebody has shared. */
export function SharedWith({userId}: {userId?: number}) {
  const t = useTexts('components.sharedWith')
  // While the impact is missing the count is 0, so the line is there from the start and changes
  // later. A failure isn't looked at here, so it leaves the 0 standing.
  const count = useUserImpact(userId).impact?.total?.distinctUserInteractions ?? 0
  // The text marks its number with asterisks, as in "Shared with **1** Tavo-er", and
  // `TextWithEmphasis` shows it without them.
  return (
    <View style={styles.row}>
      <Image source={images.PEOPLE} resizeMode="contain" style={styles.icon} />
      <Text size="xsmall" weight="medium" color="darkGrey">
        <TextWithEmphasis size="xsmall" color={metrics.colors.darkGrey}>
          {t('pluralise', {count})}
        </TextWithEmphasis>
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', marginTop: metrics.halfSpacing},
  icon: {width: 19, height: 14, marginRight: metrics.halfSpacing},
})
