/*
 * Fills the shared pill with a bag, a translated word and its own colours.
 */
import {useTranslator} from '@/core/i18n/t'
import {LUCKY_DIP_BAG} from '@/ui/images'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {LabelSize, ListingLabel} from './ListingLabel'

const {fontSizes} = metrics
/**
 * At xlarge the bag takes fontSizes.xlarge, where the clock of ExpiringSoonLabel takes
 * fontSizes.large. It is not tinted either, so the picture keeps its own colours.
 */
const BAG_SIDES: Record<LabelSize, number> = {small: fontSizes.tiny, large: fontSizes.normal, xlarge: fontSizes.xlarge}

/** Marks a listing whose content is a surprise. */
export function LuckyDipLabel({labelSize = LabelSize.SMALL}: {labelSize?: LabelSize}) {
  const {t} = useTranslator()
  return (
    <ListingLabel
      labelSize={labelSize}
      icon={LUCKY_DIP_BAG}
      iconSide={BAG_SIDES[labelSize]}
      background={colors.system.alertForeground}
      color={colors.core.primary}
    >
      {t('components.luckyDipLabel.label')}
    </ListingLabel>
  )
}
