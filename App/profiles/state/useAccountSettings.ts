/*
 * Keeps the unsaved edits of the account form and lays them over the stored account. Typed text
 * lives in useAccountForm and chosen units in local state; where either is missing, the saved
 * value shows. Comparing the result with the saved values gives hasChanges, which
 * useUnsavedQuestion receives together with the way to reset. Saving sends all that is shown, not
 * just the changes, and then clears the edits before it settles the question and calls onSaved.
 */
import {useState} from 'react'
import {emptyField, useAccountForm} from '@/accounts/state/useAccountForm'
import {GBP} from '@/core/format/money'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {useUnsavedQuestion} from '@/navigation/useUnsavedQuestion'
import {type Account, getAccount} from './account'
import {accountChange} from './accountChange'
import {CURRENCY, DISTANCE} from './preferenceKeys'

const NAMES = ['firstName', 'lastName', 'email'] as const
type Name = (typeof NAMES)[number]
const NOTHING_TYPED = {firstName: emptyField, lastName: emptyField, email: emptyField}

type Unit = typeof CURRENCY | typeof DISTANCE

const settingsIn = ({name, email, preferences}: Account) => ({
  firstName: name?.firstName ?? '',
  lastName: name?.lastName ?? '',
  email: email ?? '',
  distance: preferences?.[DISTANCE] ?? 'km',
  currency: preferences?.[CURRENCY] ?? (GBP as string),
})
type Settings = ReturnType<typeof settingsIn>

interface Outcome {
  onSaved: () => void
  onRefused: () => void
}

/** The account as the service has it, with what the user has changed here and not yet saved. */
export function useAccountSettings({onSaved, onRefused}: Outcome) {
  const dispatch = useDispatch()
  const account = useSelector(getAccount)
  const {fields, loading, banner, set, type, submit} = useAccountForm(NOTHING_TYPED)
  const [units, setUnits] = useState<Partial<Record<Unit, string>>>({})

  const saved = settingsIn(account)
  const shown: Settings = {...saved, ...units}
  // A field that was emptied stays empty: '' is a value, and only null or undefined falls back to
  // the saved one.
  for (const name of NAMES) shown[name] = fields[name].value ?? saved[name]
  // Compares values, not whether something was touched: going from 'km' to 'mi' and back to 'km'
  // leaves no change.
  const hasChanges = Object.entries(saved).some(([name, value]) => shown[name as keyof Settings] !== value)
  const reset = () => {
    for (const name of NAMES) set(name, emptyField)
    setUnits({})
  }
  const settle = useUnsavedQuestion(hasChanges, reset, loading)

  const save = () =>
    submit(async () => {
      // Errors of an earlier try go, while the typed text stays.
      for (const name of NAMES) set(name, {...fields[name], error: null})
      const {firstName: first_name, lastName: last_name, email, distance, currency} = shown
      try {
        await dispatch(accountChange({first_name, last_name, email}, {[CURRENCY]: currency, [DISTANCE]: distance}))
      } catch (failure) {
        onRefused()
        // Thrown on so that submit sees the failure too; the reset below is then not reached.
        throw failure
      }
      reset()
      settle()
      onSaved()
    })
  return {
    id: account.id ?? 0,
    field: (name: Name) => ({
      value: shown[name],
      errorText: fields[name].error ?? '',
      onChangeText: (text: string) => type(name, text),
    }),
    choice: (unit: Unit) => ({
      value: shown[unit],
      // Builds on the current units, so choosing a currency keeps a distance that was chosen but
      // not yet saved.
      onChange: (value: string) => setUnits((current) => ({...current, [unit]: value})),
    }),
    isSaving: loading,
    failure: NAMES.some((name) => fields[name].error) ? null : banner,
    save,
  }
}
