import {useEffect, useState} from 'react'
import {currentLocale} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {findPlaces} from '@/platform/places'
import type {Place} from '@/platform/places/types'

const log = logger('app:components:google-places-input')

export const MINIMUM_SEARCH_LENGTH = 2
export const DEBOUNCE_TIME = 300

const NONE: readonly Place[] = []

/** The places that a text can mean, once the user has stopped typing it. */
export function usePlaceSearch(text: string) {
  const [found, setFound] = useState<{text: string; places: readonly Place[]}>({text: '', places: NONE})
  const wanted = text.trim()
  const isLongEnough = wanted.length >= MINIMUM_SEARCH_LENGTH
  useEffect(() => {
    if (!isLongEnough) return
    const search = new AbortController()
    const timer = setTimeout(() => {
      findPlaces(wanted, currentLocale, search.signal)
        .then((places) => !search.signal.aborted && setFound({text: wanted, places}))
        .catch((failure) => log('No suggestions', failure))
    }, DEBOUNCE_TIME)
    return () => {
      clearTimeout(timer)
      search.abort()
    }
  }, [wanted, isLongEnough])
  // While the user types on, the last suggestions stay, rather than flicker.
  return isLongEnough ? found.places : NONE
}
