/*
 * Checks an event form field by field and returns a text key for each field that is wrong. Small
 * helpers judge the name, the end and the photos, while the simpler rules stand in
 * `validateEventData` itself, which finally drops the fields without an error. An empty result
 * therefore means that the form can be sent.
 */
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {PRODUCTION} from '@/core/config/environments'
import type {TextKey} from '@/core/i18n/t'
import {AUTOMATION_TEST_TITLE_PREFIX} from '@/creation/state/serialisers'
import {createDateTime, type EventForm, LocationOption} from './eventForm'

/** What is wrong, by the field that says so. */
export type EventErrors = {[Field in keyof EventForm]?: TextKey}

const SHORTEST_NAME = 3

function nameError(name: string): TextKey | undefined {
  if (!name) return 'components.eventCreate.form.eventName.error.required'
  return name.length < SHORTEST_NAME ? 'components.eventCreate.form.eventName.error.minLength' : undefined
}

function endError({start, end}: EventForm): TextKey | undefined {
  // The end is compared only when both times are complete. With a start at 18:00, an end at 18:00
  // passes and one at 17:59 does not.
  const [from, to] = [createDateTime(start), createDateTime(end)]
  return from && to && to < from ? 'components.eventCreate.form.dateAndTime.error.endBeforeStart' : undefined
}

function photosError({photos, name}: EventForm): TextKey | undefined {
  // Comes before the count, so one failed photo blocks the form even beside good ones. A photo
  // still on its way is no error here.
  if (photos.some(({hasFailed}) => hasFailed)) return 'components.articleCreate.photos.photoUpload.error'
  // Outside production, a name with this prefix lets automated tests do without a photo.
  const isTest = name.startsWith(AUTOMATION_TEST_TITLE_PREFIX) && EnvironmentConfig.ENV !== PRODUCTION
  return photos.length === 0 && !isTest ? 'components.articleCreate.photos.error' : undefined
}

/** Checks the form before it is sent. Without an entry in the result, a field is fine. */
export function validateEventData(form: EventForm): EventErrors {
  const {name, start, selectedOption, location, url, description} = form
  // Decides which of two fields is required: the place in person, the link otherwise. The other
  // one is not checked.
  const isInPerson = selectedOption === LocationOption.IN_PERSON
  const errors: EventErrors = {
    photos: photosError(form),
    name: nameError(name),
    start: createDateTime(start) ? undefined : 'components.eventCreate.form.dateAndTime.error.required',
    end: endError(form),
    location:
      isInPerson && !(location.region && location.address) ? 'components.eventCreate.form.location.error' : undefined,
    url: isInPerson || url.trim() ? undefined : 'components.eventCreate.form.url.error',
    description: description ? undefined : 'components.eventCreate.form.description.error',
  }
  // Leaves out the undefined entries, so that callers can go by the keys alone.
  return Object.fromEntries(Object.entries(errors).filter(([, error]) => error))
}
