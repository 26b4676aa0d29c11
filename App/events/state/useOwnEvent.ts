/*
 * Loads an event for the organiser's screen and compares its author with the signed-in account. On
 * a mismatch it swaps the current screen for the event's public page and withholds the event
 * meanwhile.
 */
import {type NavigationProp, type ParamListBase, StackActions, useNavigation} from '@react-navigation/native'
import {useEffect} from 'react'
import {useSelector} from '@/core/store/hooks'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {getAccountId} from '@/profiles/state/account'
import {useEvent} from './queries'
import type {EventIds} from './records'

/** An event for its organiser. Whoever follows a link to somebody else's is shown the event's own page instead. */
export function useOwnEvent({articleId, occurrenceId}: EventIds) {
  const {event, ...rest} = useEvent({articleId, occurrenceId})
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const userId = useSelector(getAccountId)
  // False while the event or the account id is unknown, so nobody is sent away too early.
  const isOthers = event !== undefined && userId !== undefined && event.user.id !== userId
  useEffect(() => {
    // Replacing keeps this screen out of the history, where going back would only redirect again.
    if (isOthers) navigation.dispatch(StackActions.replace(ROUTE_NAMES.EVENT_DETAILS, {articleId, occurrenceId}))
  }, [navigation, isOthers, articleId, occurrenceId])
  return {...rest, event: isOthers ? undefined : event}
}
