/*
 * Shows a banner with a title and a gold pill of points. Points and subcategory come from the
 * route's parameters, not from the store, so whoever opens this route must supply both.
 */
import {useTexts} from '@/core/i18n/t'
import {useParams} from '@/navigation/routeParams'
import {Pill, PillContainer} from '@/ui/Pill'
import {RouteBanner} from '@/ui/RouteBanner'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {calculatePoints} from '../state/points'

/** Tells the owner of a listing that the pickup is arranged, and what it earns them. */
export function PickupArrangedBanner() {
  const t = useTexts('components.banner.pickupArranged')
  // The points in the route are not the number shown: calculatePoints works that out from them and
  // the subcategory at render.
  const {points, subcategory} = useParams('PickupArrangedBanner')
  return (
    <RouteBanner>
      <Text size="small" align="center" color="white">
        {t('title')}
      </Text>
      <PillContainer>
        <Pill
          rounded
          noMargin
          size="normal"
          weight="bold"
          background={metrics.colors.coinGold}
          label={t('points', {points: calculatePoints(points, subcategory)})}
        />
      </PillContainer>
    </RouteBanner>
  )
}
