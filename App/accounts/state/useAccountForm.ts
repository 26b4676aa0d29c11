import {useCallback, useRef, useState} from 'react'
import {ERROR_CODES} from '@/core/api/errorCodes'
import {logger} from '@/core/log'
import {useSelector} from '@/core/store/hooks'
import {type Field, mapAccountErrors, mapServerAccountErrors} from './validation'

const log = logger('app:accounts:form')

export const emptyField: Field = {value: null, error: null}

/** The fields of a login or sign-up form, with what is wrong with each, and with the last failure as a whole. */
export function useAccountForm<Fields extends object>(initial: Fields) {
  const isOffline = useSelector(({app}) => app.isConnected === false)
  const [fields, setFields] = useState(initial)
  const [failure, setFailure] = useState<unknown>(null)
  const [loading, setLoading] = useState(false)
  const isSending = useRef(false)

  const set = useCallback(
    <Name extends keyof Fields>(name: Name, entry: Fields[Name]) =>
      setFields((current) => ({...current, [name]: entry})),
    [],
  )
  const type = useCallback(
    (name: keyof Fields, value: string) => {
      set(name, {value, error: null} as Fields[typeof name])
      setFailure(null)
    },
    [set],
  )

  const clearFailure = () => setFailure(null)

  /** Runs a request, one at a time, and shows why it was refused. */
  async function submit(send: () => Promise<unknown>) {
    if (isSending.current) return
    if (isOffline) return setFailure(ERROR_CODES.OFFLINE)
    isSending.current = true
    setLoading(true)
    setFailure(null)
    try {
      await send()
    } catch (reason) {
      log('Refused')
      setFields((current) => mapAccountErrors(reason, current))
      setFailure(reason)
    } finally {
      isSending.current = false
      setLoading(false)
    }
  }

  return {fields, loading, banner: mapServerAccountErrors(failure), set, type, clearFailure, submit}
}
