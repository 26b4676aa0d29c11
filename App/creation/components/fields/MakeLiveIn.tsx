/*
 * Lets accounts that `isPantryKeeper` accepts delay the moment a listing goes live. The current
 * delay is derived from the form's `lastListed` and `makeLiveInDelay`, and a new choice is
 * dispatched as the string value of the select.
 */
import {isPantryKeeper} from '@/core/config/roles'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {getDelay} from '@/listing/state/makeLiveIn'
import {readAccount} from '@/profiles/state/account'
import {TextSelect} from '@/ui/TextSelect'
import {readForm} from '../../state/form'
import {setMakeLiveIn} from '../../state/setMakeLiveIn'

/**
 * Thirteen steps of five, from index 0 giving 0 to index 12 giving 60.
 */
const MINUTES = Array.from({length: 13}, (_, index) => index * 5)

/** Lets Pantry Keepers get home before the neighbours ask for what they have collected. */
export function MakeLiveIn() {
  const t = useTexts('components.articleCreate.makeLiveIn')
  const dispatch = useDispatch()
  const isShown = useSelector((state) => isPantryKeeper(readAccount(state, 'roles')))
  const delay = useSelector((state) => getDelay(readForm(state, 'lastListed'), readForm(state, 'makeLiveInDelay')))
  if (!isShown) return null
  // Words both the options and the current selection, so they match. Zero reads as "now" instead
  // of a delay.
  const read = (minutes: number) => (minutes === 0 ? t('now') : t('delay', {delay: minutes}))
  return (
    <TextSelect
      label={t('label')}
      selected={read(delay)}
      items={MINUTES.map((minutes) => ({label: read(minutes), value: String(minutes)}))}
      value={String(delay)}
      changeValue={(value) => dispatch(setMakeLiveIn(value))}
    />
  )
}
