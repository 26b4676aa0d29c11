/*
 * Joins the event editor to publishEvent and returns the new ids together with the stored
 * occurrence.
 */
import {useRef} from 'react'
import {useTexts} from '@/core/i18n/t'
import {EventEditor} from '../components/form/EventEditor'
import type {EventForm} from '../state/eventForm'
import type {EventIds} from '../state/records'
import {publishEvent} from '../state/saveEvent'

/** Where people add an event. */
export function EventCreate() {
  const t = useTexts('scenes.eventCreate.buttons')
  // One object for as long as the screen is mounted. Ids that publishEvent put there before a
  // failure are still there at the next attempt.
  const done = useRef<Partial<EventIds>>({}).current
  const send = async (form: EventForm) => {
    const occurrence = await publishEvent(form, done)
    return {...(done as EventIds), occurrence}
  }
  return <EventEditor label={t('create')} send={send} successEvent="EVENT_CREATE_SUCCESS" />
}
