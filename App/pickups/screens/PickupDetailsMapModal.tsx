import {useTexts} from '@/core/i18n/t'
import {SetLocation} from '@/discovery/map/SetLocation'
import {redirectBackToPickupDetails} from '@/navigation/redirects/conversations'
import {useParams} from '@/navigation/routeParams'

/** Moves the pin of a pickup location. */
export function PickupDetailsMapModal() {
  const t = useTexts('components.pickupInfo.modal')
  const {latitude, longitude, conversationId} = useParams('PickupDetailsMapModal')
  const start = latitude !== undefined && longitude !== undefined ? {latitude, longitude} : undefined
  return (
    <SetLocation
      initialRegion={start}
      label={t('button')}
      onSetLocation={(region) => redirectBackToPickupDetails({...region, conversationId})}
    />
  )
}
