/*
 * Offers a menu of distances for the search for nearby users. The selected value comes from the
 * store and a new choice goes to the caller, so the component holds no choice itself.
 */
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useSelector} from '@/core/store/hooks'
import {useRanges} from '@/discovery/state/useRanges'
import {iconNames, MenuItem} from '@/ui/MenuItem'
import {getNearbyRange} from '../state/nearbyUsers'

const log = logger('app:components:nearby-users:search-distance-filter')

/** Chooses how far away people may live to count as nearby. */
export function SearchDistanceFilter({onChange}: {onChange: (distance: string) => void}) {
  const t = useTexts('components.nearbyUsers')
  const range = useSelector(getNearbyRange)
  // The caller has to store the distance; otherwise the value passed to the menu stays the old
  // one.
  const change = (distance: string) => {
    log(`New nearby users distance filter set to ${distance}`)
    onChange(distance)
  }
  return (
    <MenuItem.Select
      first
      icon={iconNames.pin}
      label={t('searchDistanceFilter')}
      items={useRanges()}
      value={range}
      onChange={change}
    />
  )
}
