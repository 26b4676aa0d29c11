/*
 * Takes the event form from a press on the submit button to a stored event. A submission validates
 * the form, waits for the photos, validates afresh and sends; success refreshes the events, is
 * tracked and leads on to a confirmation. Whatever is thrown on the way ends in explain, which
 * logs it and then picks one way to tell the user. A validation error is not thrown: it marks its
 * fields and ends the submission early.
 */
import {useNavigation} from '@react-navigation/native'
import {useQueryClient} from '@tanstack/react-query'
import {useState} from 'react'
import {Keyboard} from 'react-native'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import type {ApiError} from '@/core/api/errors'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {t} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import {refusedMembers} from '@/creation/state/mapArticleServerErrors'
import {redirectToVerificationSMS} from '@/navigation/redirects/accounts'
import {redirectToStories} from '@/navigation/redirects/community'
import {redirectToSuccessModal} from '@/navigation/redirects/modals'
import {useUnsavedQuestion} from '@/navigation/useUnsavedQuestion'
import {alert} from '@/platform/alert'
import {successModalType} from '@/ui/success/successModalType'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {formatDateTimeRange} from '../../state/dateTexts'
import {createDateTime, type EventForm} from '../../state/eventForm'
import {refreshEvents} from '../../state/queries'
import type {EventIds, EventOccurrence} from '../../state/records'
import {isNotVerified} from '../../state/requests'
import {type EventErrors, validateEventData} from '../../state/validateEventData'
import type {EventFormState} from './useEventForm'

const log = logger('app:components:event-create')

export interface SavedEvent extends EventIds {
  occurrence: EventOccurrence
}

interface Saving {
  state: EventFormState
  /** Resolves when no photo is on its way any more. */
  settlePhotos: () => Promise<unknown>
  /** Sends the form, and the same again after a failure. */
  send: (form: EventForm) => Promise<SavedEvent>
  /** For analytics. */
  successEvent: string
  showField: (field: keyof EventForm) => void
}

/** The fields that the service has refused. */
function fieldErrors(failure: unknown): EventErrors {
  // The service speaks of title where the form has name, so the two are matched here. If it
  // refused neither title nor description, the result is an empty object, which explain turns into
  // a general refusal.
  const {title, description} = refusedMembers((failure as Partial<ApiError>).error)
  return {
    ...(Boolean(title) && {name: 'components.eventCreate.form.eventName.error.required'}),
    ...(Boolean(description) && {description: 'components.eventCreate.form.description.error'}),
  }
}

/** Leads on to the forum, where the event now stands, and confirms it. */
function confirm({name, description, start, end}: EventForm, {articleId, occurrenceId, occurrence}: SavedEvent) {
  const from = createDateTime(start)
  redirectToStories()
  redirectToSuccessModal({
    type: successModalType.EVENT_CREATE,
    meta: {
      id: articleId,
      occurrenceId,
      title: name,
      description,
      location: occurrence.location,
      dateAndTime: from && formatDateTimeRange(from, createDateTime(end)),
    },
  })
}

/** Checks and saves the form, and says what keeps it from being saved. */
export function useSaveEvent({state, settlePhotos, send, successEvent, showField}: Saving) {
  const dispatch = useDispatch()
  const client = useQueryClient()
  const navigation = useNavigation()
  const [isSaving, setSaving] = useState(false)
  // True after a failure that could not be pinned to a field. A new submission clears it first.
  const [isRefused, setRefused] = useState(false)
  const settle = useUnsavedQuestion(state.hasChanges, () => undefined, isSaving)

  const showErrors = (errors: EventErrors) => {
    state.setErrors(errors)
    // Object.keys keeps the order of insertion, so of the errors {name, description} it is name
    // that showField gets. With an empty object first is undefined, and the answer is false:
    // nothing to show.
    const [first] = Object.keys(errors) as (keyof EventForm)[]
    if (first) showField(first)
    return first !== undefined
  }
  const explain = (failure: unknown) => {
    log('Error saving event', (failure as Partial<ApiError>)?.type ?? failure)
    genericErrorHandler(dispatch, failure)
    // The first case that fits wins, so refused fields are looked for only when the account is
    // neither unverified nor suspended.
    if (isNotVerified(failure)) redirectToVerificationSMS()
    else if (JSON.stringify(failure).includes(SERVER_ERROR_MESSAGES.user.SUSPENDED))
      alert('', t('scenes.articleCreate.userSuspended'))
    else setRefused(!showErrors(fieldErrors(failure)))
  }
  const save = async () => {
    // Checked before the wait as well, so that an incomplete form is reported at once and not
    // after the last photo.
    if (showErrors(validateEventData(state.read()))) return
    await settlePhotos()
    // Read again, since the form can have changed while the photos were on their way. What is
    // validated next is exactly what is sent and confirmed.
    const form = state.read()
    if (showErrors(validateEventData(form))) return
    const saved = await send(form)
    refreshEvents(client)
    MixPanel.trackWithProperties(successEvent, {
      articleId: saved.articleId,
      occurrenceId: saved.occurrenceId,
      type: saved.occurrence.event_type,
    })
    // Comes before confirm, which navigates away while state.hasChanges may still be true.
    settle()
    // Whoever has left meanwhile is not called back.
    if (navigation.isFocused()) confirm(form, saved)
  }
  const submit = useOneAtATime(async () => {
    Keyboard.dismiss()
    setSaving(true)
    setRefused(false)
    // The catch keeps submit from rejecting, so isSaving is reset after a failure too.
    await save().catch(explain)
    setSaving(false)
  })
  return {isSaving, isRefused, submit}
}
