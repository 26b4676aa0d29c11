import {useEffect} from 'react'
import {useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Pill, PillContainer} from '@/ui/Pill'
import {metrics} from '@/ui/theme/metrics'
import {fetchPointsCalculators} from '../state/fetchPointsCalculators'
import {pointsCalculatorsConfig, selectHasPointsCalculators, usePointsCalculator} from '../state/pointsCalculators'

const log = logger('components:levels:rating-points-pill')

/** The points that a rating has earned, under the thanks for it. */
export function RatingPointsPill() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const hasLoaded = useSelector(selectHasPointsCalculators)
  const points = usePointsCalculator(pointsCalculatorsConfig['rating-create'])?.points

  useEffect(() => {
    if (!hasLoaded) dispatch(fetchPointsCalculators()).catch((failure) => log('No points', failure))
  }, [dispatch, hasLoaded])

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
