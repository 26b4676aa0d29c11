/*
 * Loads an organiser's own event and shows its management menu, with event and occurrence merged
 * into one card item. A confirmed cancellation comes back here as a mutation. The loader shows
 * while that runs and while either record is missing.
 */
import {useNavigation} from '@react-navigation/native'
import {useLayoutEffect} from 'react'
import {Loader} from '@/accounts/components/Loader'
import {errorType} from '@/core/api/errors'
import {useParams} from '@/navigation/routeParams'
import {Layout} from '@/ui/Layout'
import {LoadFailure} from '@/ui/LoadFailure'
import {GoneEvent} from '../components/detail/GoneEvent'
import {EventManagement} from '../components/manage/EventManagement'
import {toEventCard} from '../state/eventCards'
import {useCancelEvent} from '../state/useCancelEvent'
import {useOwnEvent} from '../state/useOwnEvent'

/** Where organisers look after one of their events. */
export function ManageEvent() {
  const ids = useParams('ManageEvent')
  const navigation = useNavigation()
  const {event, occurrence, failure, isGone, load} = useOwnEvent(ids)
  const {mutate, isPending} = useCancelEvent(ids)
  // The title stays empty until the event has been loaded.
  useLayoutEffect(() => navigation.setOptions({title: event?.title ?? ''}), [navigation, event?.title])

  if (isGone) return <GoneEvent />
  // Stands before the menu, so a failure replaces it even when both records are at hand.
  if (failure) return <LoadFailure reason={errorType(failure)} onRetry={load} />
  return (
    <Layout.Full>
      {event && occurrence && (
        <Layout.Scroll>
          <EventManagement event={toEventCard(event, occurrence)} onCancel={mutate} />
        </Layout.Scroll>
      )}
      <Loader visible={isPending || !event || !occurrence} />
    </Layout.Full>
  )
}
