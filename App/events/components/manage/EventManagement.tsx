/*
 * Shows the card of an event above a menu of what can be done with it, and works out from two
 * statuses which entries appear. Viewing, editing and sharing lead to other screens, while
 * cancelling asks in an alert first and leaves the work itself to the caller. Each of these
 * presses is tracked with the same origin.
 */
import {useNavigation} from '@react-navigation/native'
import type {StackNavigationProp} from '@react-navigation/stack'
import {StyleSheet, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {origin} from '@/analytics/vocabulary'
import {useTexts} from '@/core/i18n/t'
import {redirectToEventDetails, redirectToEventEdit} from '@/navigation/redirects/community'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import type {ParamList} from '@/navigation/routeParams'
import {alert} from '@/platform/alert'
import {Layout} from '@/ui/Layout'
import {MenuItem} from '@/ui/MenuItem'
import {metrics} from '@/ui/theme/metrics'
import type {EventCardItem} from '../../state/eventCards'
import {OCCURRENCE_STATUS} from '../../state/records'
import {CardType, EventCard} from '../card/EventCard'

const {EVENT_CANCEL_START, EVENT_EDIT_START, NAVIGATE_EVENT_DETAILS, PRESS_SHARE_EVENT} = ANALYTICS_EVENTS

const from = {origin: origin.EVENT_MANAGEMENT}

interface EventManagementProps {
  event: EventCardItem
  /**
   * Runs only after a yes in the alert, so the caller need not ask again.
   */
  onCancel: () => void
}

/** What organisers can do with their event, by how it stands. */
export function EventManagement({event, onCancel}: EventManagementProps) {
  const t = useTexts('scenes.manageEvent')
  const navigation = useNavigation<StackNavigationProp<ParamList>>()
  const {id: articleId, occurrence_id: occurrenceId, status, parentStatus} = event
  const ids = {articleId, occurrenceId}
  // Takes both: with parentStatus 'expired' but an occurrence that is still active, the event is
  // not over and keeps its whole menu.
  const isOver = parentStatus === 'expired' && status === OCCURRENCE_STATUS.INACTIVE
  // A cancelled event is neither over nor on. It can still be viewed and edited, but not shared or
  // cancelled a second time.
  const isOn = !isOver && status !== OCCURRENCE_STATUS.CANCELLED

  const handleViewPress = () => {
    MixPanel.trackWithProperties(NAVIGATE_EVENT_DETAILS, from)
    redirectToEventDetails(ids)
  }
  const handleEditPress = () => {
    MixPanel.trackWithProperties(EVENT_EDIT_START, from)
    redirectToEventEdit(ids)
  }
  const handleSharePress = () => {
    // The modal knows two of the card's texts by other names: locationString goes as location,
    // dateHeader as dateAndTime.
    const {title, description, locationString: location, dateHeader: dateAndTime} = event
    navigation.push(ROUTE_NAMES.MODAL_SHARE_EVENT, {articleId, ...from, title, description, location, dateAndTime})
    MixPanel.trackWithProperties(PRESS_SHARE_EVENT, from)
  }
  const showAlert = () => {
    // Tracked before the answer is known, so it counts those who then say no as well.
    MixPanel.trackWithProperties(EVENT_CANCEL_START, from)
    alert(t('cancel'), t('cancelAlert.text'), [
      {text: t('cancelAlert.no'), style: 'cancel'},
      {text: t('cancelAlert.yes'), onPress: onCancel},
    ])
  }
  return (
    <Layout.MaxWidth mobile>
      <View style={styles.card}>
        <EventCard item={event} type={CardType.STANDARD} onPress={handleViewPress} />
      </View>
      <View style={styles.menu}>
        {!isOver && <MenuItem icon="pencil" label={t('edit')} arrow onPress={handleEditPress} />}
        <MenuItem icon="eye" label={t('view')} arrow onPress={handleViewPress} />
        {isOn && <MenuItem icon="share" label={t('share')} arrow onPress={handleSharePress} />}
        {isOn && <MenuItem icon="reply" label={t('cancel')} onPress={showAlert} />}
      </View>
    </Layout.MaxWidth>
  )
}

const styles = StyleSheet.create({
  card: {paddingHorizontal: metrics.spacing - metrics.shadow.spacing, paddingBottom: metrics.spacing},
  menu: {gap: metrics.halfSpacing},
})
