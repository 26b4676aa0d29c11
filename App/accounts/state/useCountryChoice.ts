import {useMemo, useState} from 'react'
import {useTranslator} from '@/core/i18n/t'
import {callingCode} from '@/platform/phoneNumbers'
import {type Country, getCountries} from './countries'

/** Without accents, so that "reunion" finds Réunion. */
const simple = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase()

/** The countries that fit a search by name or calling code. */
function findCountries(all: readonly Country[], search: string) {
  const wanted = simple(search.trim())
  return all.filter(({code, name}) => simple(name).includes(wanted) || callingCode(code).includes(wanted))
}

/** One country out of all, marked until it is confirmed. */
export function useCountryChoice(chosen: string) {
  const {t} = useTranslator()
  const all = useMemo(() => getCountries(t), [t])
  const [search, setSearch] = useState('')
  const [marked, setMarked] = useState(chosen)
  const found = useMemo(() => findCountries(all, search), [all, search])
  const position = found.findIndex(({code}) => code === marked)

  return {
    search,
    found,
    marked,
    position,
    mark: setMarked,
    /** What is found first is marked, so that it can be confirmed right away. */
    find(text: string) {
      setSearch(text)
      const next = findCountries(all, text)
      if (next[0] && !next.some(({code}) => code === marked)) setMarked(next[0].code)
    },
    /** For the arrow keys of a keyboard. */
    move(by: number) {
      const next = found[Math.min(Math.max(position + by, 0), found.length - 1)]
      if (next) setMarked(next.code)
    },
  }
}
