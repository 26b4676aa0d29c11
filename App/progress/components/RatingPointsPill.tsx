import {useTranslator} from '@/core/i18n/t'
import {Pill, PillContainer} from '@/ui/Pill'
import {metrics} from '@/ui/theme/metrics'
import {pointsCalculatorsConfig, usePointsCalculator} from '../state/pointsCalculators'

/** The points that a rating has earned, under the thanks for it. */
export function RatingPointsPill() {
  const {t} = useTranslator()
  const points = usePointsCalculator(pointsCalculatorsConfig['rating-create'])?.points

  if (points === undefined) return null
  return (
    <PillContainer>
      <Pill
        label={t('components.banner.rating.points', {points})}
        rounded
        background={metrics.colors.white}
        color="coinGold"
        weight="bold"
        size="normal"
      />
    </PillContainer>
  )
}
