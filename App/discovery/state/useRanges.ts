import {PREFERENCE} from '@/core/format/measureDistance'
import {useTranslator} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {readAccount} from '@/profiles/state/account'
import {ranges} from './filterOptions'

/** The distances that people choose from, in the unit that they prefer. */
export function useRanges() {
  const {t} = useTranslator()
  const preference = useSelector((state) => readAccount(state, 'preferences', 'distance'))
  return ranges[preference === PREFERENCE.MILE ? PREFERENCE.MILE : PREFERENCE.KM](t)
}
