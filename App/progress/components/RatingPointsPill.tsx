import {useState} from 'react'
import {useTranslator} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {readPreferences} from '@/core/store/preferences'
import {Pill, PillContainer} from '@/ui/Pill'
import {metrics} from '@/ui/theme/metrics'
import {pointsCalculatorsConfig, usePointsCalculator} from '../state/pointsCalculators'

/** The points that a rating has earned, under the thanks for it. */
export function RatingPointsPill() {
  const {t} = useTranslator()
  const points = usePointsCalculator(pointsCalculatorsConfig['rating-create'])?.points
  // A changed rating has had its points already. The banner comes and goes, so what it began with counts.
  const [earnsPoints] = useState(useSelector((state) => readPreferences(state, 'banner', 'meta')).earnsPoints)

  if (points === undefined || earnsPoints === false) return null
  return (
    <PillContainer>
      <Pill
        label={t('components.banner.rating.points', {points})}
        rounded
        background={metrics.colors.white}
        color="golden"
        weight="bold"
        size="normal"
      />
    </PillContainer>
  )
}
