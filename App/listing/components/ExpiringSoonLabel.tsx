import {useTranslator} from '@/core/i18n/t'
import {CLOCK} from '@/ui/images'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {LabelSize, ListingLabel} from './ListingLabel'

const {fontSizes} = metrics
const CLOCK_SIDES: Record<LabelSize, number> = {small: fontSizes.tiny, large: fontSizes.normal, xlarge: fontSizes.large}

/** The colours of what tells that a listing is about to end. */
export const expiringFaces = {
  rescueMe: {background: colors.base.greySoft, color: colors.core.primary},
  // On the red's own tint, letters this small would be hard to read.
  expiringSoon: {background: colors.base.white, color: colors.system.errorBackground},
}

interface ExpiringSoonLabelProps {
  isFood: boolean
  labelSize?: LabelSize
}

/** Marks a listing that is about to end. Food asks to be rescued. */
export function ExpiringSoonLabel({isFood, labelSize = LabelSize.SMALL}: ExpiringSoonLabelProps) {
  const {t} = useTranslator()
  const face = isFood ? 'rescueMe' : 'expiringSoon'
  return (
    <ListingLabel labelSize={labelSize} icon={CLOCK} iconSide={CLOCK_SIDES[labelSize]} tinted {...expiringFaces[face]}>
      {t(`components.expiringSoonLabel.${face}`)}
    </ListingLabel>
  )
}
