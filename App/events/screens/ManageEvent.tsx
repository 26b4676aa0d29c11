import {type NavigationProp, type ParamListBase, StackActions, useNavigation} from '@react-navigation/native'
import {useEffect, useLayoutEffect} from 'react'
import {Loader} from '@/accounts/components/Loader'
import {errorType} from '@/core/api/errors'
import {useSelector} from '@/core/store/hooks'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {useParams} from '@/navigation/routeParams'
import {getAccountId} from '@/profiles/state/account'
import {Layout} from '@/ui/Layout'
import {LoadFailure} from '@/ui/LoadFailure'
import {GoneEvent} from '../components/detail/GoneEvent'
import {EventManagement} from '../components/manage/EventManagement'
import {toEventCard} from '../state/eventCards'
import {useEvent} from '../state/queries'
import type {CommunityEvent, EventIds} from '../state/records'
import {useCancelEvent} from '../state/useCancelEvent'

/** Names the page after the event. Whoever follows a link to somebody else's is shown the event itself. */
function useHeader(ids: EventIds, event?: CommunityEvent) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const userId = useSelector(getAccountId)
  const {articleId, occurrenceId} = ids
  const isOthers = event !== undefined && userId !== undefined && event.user.id !== userId
  useLayoutEffect(() => navigation.setOptions({title: event?.title ?? ''}), [navigation, event?.title])
  useEffect(() => {
    if (isOthers) navigation.dispatch(StackActions.replace(ROUTE_NAMES.EVENT_DETAILS, {articleId, occurrenceId}))
  }, [navigation, isOthers, articleId, occurrenceId])
}

/** Where organisers look after one of their events. */
export function ManageEvent() {
  const ids = useParams('ManageEvent')
  const {event, occurrence, failure, isGone, load} = useEvent(ids)
  const {mutate, isPending} = useCancelEvent(ids)
  useHeader(ids, event)

  if (isGone) return <GoneEvent />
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
