/*
 * Shows a map that starts at the pin given by the route, or else at the place the store proposes
 * for this conversation. The chosen region goes back to the pickup details together with the
 * conversation's id.
 */
import {shallowEqual} from 'react-redux'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {SetLocation} from '@/discovery/map/SetLocation'
import {redirectBackToPickupDetails} from '@/navigation/redirects/conversations'
import {useParams} from '@/navigation/routeParams'
import {proposePlace} from '../state/pickupPlace'

/** Moves the pin of a pickup location. */
export function PickupDetailsMapModal() {
  const t = useTexts('components.pickupInfo.modal')
  const {latitude, longitude, conversationId} = useParams('PickupDetailsMapModal')
  // A reload forgets where the pin was.
  const proposed = useSelector((state) => proposePlace(state, conversationId), shallowEqual)
  // Compared with undefined because 0 is a real coordinate. If either of the two is missing, the
  // proposed place is used.
  const start = latitude !== undefined && longitude !== undefined ? {latitude, longitude} : proposed
  return (
    <SetLocation
      initialRegion={start}
      label={t('button')}
      onSetLocation={(region) => redirectBackToPickupDetails({...region, conversationId})}
    />
  )
}
