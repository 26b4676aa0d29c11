/*
 * Offers two buttons once an event is published: one opens the share modal with the event's data,
 * the other leads to the event's details. Both report the press to analytics together with the
 * origin that was passed in.
 */
import {useNavigation} from '@react-navigation/native'
import type {StackNavigationProp} from '@react-navigation/stack'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {useTexts} from '@/core/i18n/t'
import {redirectToEventDetails, redirectToStories} from '@/navigation/redirects/community'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import type {ParamList} from '@/navigation/routeParams'
import {Button} from '@/ui/Button'
import {Divider} from '@/ui/Divider'
import {Layout} from '@/ui/Layout'

interface SuccessProps {
  articleId: number
  occurrenceId: number
  origin: string
  title?: string
  description?: string
  location?: unknown
  /** Absent when the event has no start. */
  dateAndTime?: string
}

/** What to do with an event that has just been published. */
export function Success({occurrenceId, ...event}: SuccessProps) {
  const t = useTexts('components.eventCreate.success')
  const navigation = useNavigation<StackNavigationProp<ParamList>>()
  // The event here is the props without occurrenceId, which was split off above: the share modal
  // receives the rest, and only the details need the occurrence.
  const {articleId, origin} = event

  const shareEvent = () => {
    navigation.push(ROUTE_NAMES.MODAL_SHARE_EVENT, event)
    MixPanel.trackWithProperties('PRESS_SHARE_EVENT', {origin})
  }
  const viewEvent = () => {
    // Details come second, so that they are what the user ends up looking at.
    redirectToStories()
    redirectToEventDetails({articleId, occurrenceId})
    MixPanel.trackWithProperties('NAVIGATE_EVENT_DETAILS', {origin})
  }
  return (
    <Layout.MaxWidth>
      <Button onPress={shareEvent}>{t('share')}</Button>
      <Divider vertical />
      <Button onPress={viewEvent}>{t('view')}</Button>
    </Layout.MaxWidth>
  )
}
