import {useCallback, useRef, useState} from 'react'
import {EMPTY_FORM, type EventForm} from '../../state/eventForm'
import {type EventErrors, validateEventData} from '../../state/validateEventData'

type Change = Partial<EventForm> | ((form: EventForm) => Partial<EventForm>)

/** The form shows what it is given until somebody changes something, and from then on what they enter. */
export function useEventForm(given: EventForm = EMPTY_FORM) {
  const [entered, setEntered] = useState<EventForm>()
  const [errors, setErrors] = useState<EventErrors>({})
  const form = entered ?? given
  // Photos arrive while a save waits for them, so it must see changes before the screen is drawn again.
  const latest = useRef(form)
  if (!entered) latest.current = given

  const change = useCallback((next: Change) => {
    latest.current = {...latest.current, ...(typeof next === 'function' ? next(latest.current) : next)}
    setEntered(latest.current)
    // An error goes as soon as it is mended, and nobody is told of new ones while they type.
    const wrong = validateEventData(latest.current)
    setErrors((before) => Object.fromEntries(Object.entries(wrong).filter(([field]) => field in before)))
  }, [])
  const read = useCallback(() => latest.current, [])
  return {form, errors, setErrors, hasChanges: entered !== undefined, change, read}
}

export type EventFormState = ReturnType<typeof useEventForm>
