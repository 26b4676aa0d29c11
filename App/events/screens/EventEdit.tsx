/*
 * Loads an organiser's own event, offers it in the editor and sends the changes. The editor
 * appears only once both event and occurrence are there, and its form is filled from the two.
 * Before an update goes out, the user may be asked whether the event should be active again, and
 * the answer travels with the form.
 */
import {useMemo} from 'react'
import {Loader} from '@/accounts/components/Loader'
import {errorType} from '@/core/api/errors'
import {useTexts} from '@/core/i18n/t'
import {ARTICLE_STATUS} from '@/listing/state/status'
import {useParams} from '@/navigation/routeParams'
import {alert} from '@/platform/alert'
import {LoadFailure} from '@/ui/LoadFailure'
import {GoneEvent} from '../components/detail/GoneEvent'
import {EventEditor} from '../components/form/EventEditor'
import {createDateTime, type EventForm} from '../state/eventForm'
import {formOfEvent} from '../state/formOfEvent'
import {type CommunityEvent, type EventIds, type EventOccurrence, OCCURRENCE_STATUS} from '../state/records'
import {updateEvent} from '../state/saveEvent'
import {useOwnEvent} from '../state/useOwnEvent'

/** Where organisers change their event. */
export function EventEdit() {
  const ids = useParams('EventEdit')
  const {event, occurrence, failure, isGone, load} = useOwnEvent(ids)
  if (isGone) return <GoneEvent />
  // Comes before the failure, so a reload that fails does not take the form away while both
  // records are at hand.
  if (event && occurrence) return <StoredEvent {...ids} event={event} occurrence={occurrence} />
  return failure ? <LoadFailure reason={errorType(failure)} onRetry={load} /> : <Loader visible />
}

interface StoredEventProps extends EventIds {
  event: CommunityEvent
  occurrence: EventOccurrence
}

function StoredEvent({articleId, occurrenceId, event, occurrence}: StoredEventProps) {
  const t = useTexts('scenes.eventEdit')
  // Built anew only when one of the records changes; a mere re-render hands the editor the same
  // object.
  const given = useMemo(() => formOfEvent(event, occurrence), [event, occurrence])

  /** Whether an event that is cancelled or not listed is to be shown to others again. */
  const askWhetherBack = (form: EventForm) => {
    // The start comes from the form and not from the record, so a cancelled event of last week
    // that is moved to next week does bring up the question.
    const start = createDateTime(form.start)
    const isCancelled = occurrence.status === OCCURRENCE_STATUS.CANCELLED
    // The occurrence is looked at first. An active occurrence under an expired listing is not
    // shown either, and gets the 'inactive' question.
    const isShown = !isCancelled && event.status === ARTICLE_STATUS.ACTIVE
    if (isShown || !start || start.getTime() < Date.now()) return false
    const question = isCancelled ? 'cancelled' : 'inactive'
    return new Promise<boolean>((answer) =>
      alert(t(`alerts.${question}.title`), t(`alerts.${question}.message`), [
        {text: t('alerts.yes'), onPress: () => answer(true)},
        {text: t('alerts.no'), style: 'cancel', onPress: () => answer(false)},
      ]),
    )
  }
  const send = async (form: EventForm) => {
    const ids = {articleId, occurrenceId}
    // The answer is awaited before updateEvent is called, so nothing is sent while the alert is
    // open. A further attempt asks again.
    return {...ids, occurrence: await updateEvent(form, ids, await askWhetherBack(form))}
  }
  return <EventEditor given={given} label={t('buttons.update')} send={send} successEvent="EVENT_EDIT_SUCCESS" />
}
