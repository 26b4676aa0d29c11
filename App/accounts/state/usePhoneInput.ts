import {useEffect, useRef, useState} from 'react'
import {nationalForm, type PhoneNumber, readNumber, spaced} from '@/platform/phoneNumbers'
import {useEffectOnce} from '@/ui/useEffectOnce'

interface Typed {
  country: string
  text: string
}

/** A stored number the way its owner would type it. */
function fromValue(value: string, otherwise: string): Typed {
  const {country} = readNumber(value, otherwise)
  return country ? {country, text: nationalForm(value)} : {country: otherwise, text: value}
}

/** What the field shows after an edit. Blanks are added only at the end, where they never move the cursor. */
function edited({country, text}: Typed, next: string): Typed {
  const shown = next.startsWith(text) ? spaced(next, country) : next
  if (!next.trim().startsWith('+')) return {country, text: shown}
  const number = readNumber(next, country)
  return number.valid ? fromValue(number.value, country) : {country: number.country ?? country, text: shown}
}

interface Options {
  initialCountry: string
  /** The last valid number, or nothing while the typed one is not valid. */
  value: string
  onChange: (number: PhoneNumber) => void
}

/** A phone number being typed, with its country. Every change is reported, and the first state too. */
export function usePhoneInput({initialCountry, value, onChange}: Options) {
  const [typed, setTyped] = useState(() => fromValue(value, initialCountry))
  const reported = useRef(value)

  function change(next: Typed) {
    setTyped(next)
    const number = readNumber(next.text, next.country)
    reported.current = number.value
    onChange(number)
  }

  // A stored number counts as soon as it is shown.
  useEffectOnce(() => change(typed))
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a number that comes from elsewhere replaces the typed one.
  useEffect(() => {
    if (value && value !== reported.current) change(fromValue(value, typed.country))
  }, [value])

  return {
    ...typed,
    setCountry: (country: string) => change({...typed, country}),
    setText: (text: string) => change(edited(typed, text)),
  }
}
