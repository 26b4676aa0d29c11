/*
 * Fills the shared information sheet for listings that end soon, with a label, a help text and a
 * tinted box. The sheet finds out by the action type passed here whether it is open, so nothing
 * about that is kept in this component.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {ExpiringSoonLabel} from '@/listing/components/ExpiringSoonLabel'
import {LabelSize} from '@/listing/components/ListingLabel'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {InformationSheet} from './InformationSheet'

/** What "ends soon" means. Food asks to be rescued. */
export function ExpiringSoonInformationOverlay({isFood}: {isFood: boolean}) {
  const t = useTexts('components.expiringSoonInformationOverlay')
  // Picks the texts of the box only, so food reads rescueMe.heading and rescueMe.body. The help
  // text is the same for both.
  const face = isFood ? 'rescueMe' : 'expiringSoon'
  return (
    <InformationSheet
      type={ACTION_TYPES.SHOW_EXPIRING_SOON_INFO}
      label={<ExpiringSoonLabel isFood={isFood} labelSize={LabelSize.XLARGE} />}
      helpText={t('helpText')}
    >
      <View style={styles.box}>
        <Text weight="medium">{t(`${face}.heading`)}</Text>
        <Text>{t(`${face}.body`)}</Text>
      </View>
    </InformationSheet>
  )
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    maxWidth: metrics.widescreen.maxWidth,
    gap: metrics.halfSpacing,
    padding: metrics.threeQuarterSpacing,
    borderRadius: metrics.borderRadius.xlarge,
    backgroundColor: colors.tonal.paleLilac_50,
  },
})
