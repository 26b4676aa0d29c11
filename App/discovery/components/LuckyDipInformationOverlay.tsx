/*
 * Supplies the label and the help text about lucky dips, and leaves it to the shared sheet to open
 * and close by the action type.
 */
import {useTranslator} from '@/core/i18n/t'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {LabelSize} from '@/listing/components/ListingLabel'
import {LuckyDipLabel} from '@/listing/components/LuckyDipLabel'
import {InformationSheet} from './InformationSheet'

/** What a lucky dip is. */
export function LuckyDipInformationOverlay() {
  const {t} = useTranslator()
  return (
    <InformationSheet
      type={ACTION_TYPES.SHOW_LUCKY_DIP_INFO}
      label={<LuckyDipLabel labelSize={LabelSize.XLARGE} />}
      helpText={t('components.luckyDipInformationOverlay.helpText')}
    />
  )
}
