/*
 * Dispatches one task at a time for a component, and logs and reports its failure, so run does not
 * reject when a task does.
 */
import {useRef, useState} from 'react'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import type {Thunk} from '@/core/store/types'
import {tellFailure} from '@/core/tellFailure'

const log = logger('app:profiles:one-task')

export type RunTask = (name: string, task: Thunk<Promise<unknown>>) => Promise<void>

/** Runs what the user asks for, one thing at a time, and tells them when it fails. */
export function useOneTask() {
  const dispatch = useDispatch()
  const [isRunning, setIsRunning] = useState(false)
  // The ref changes at once, whereas isRunning changes with the next render; a second press in
  // between would otherwise start another task.
  const isBusy = useRef(false)
  const run: RunTask = async (name, task) => {
    if (isBusy.current) return log(`Already busy, so no ${name}`)
    isBusy.current = true
    setIsRunning(true)
    try {
      await dispatch(task)
    } catch (failure) {
      log(`${name}: `, failure)
      tellFailure(failure)
    } finally {
      // Released after success and failure alike, or every later task would be turned away.
      isBusy.current = false
      setIsRunning(false)
    }
  }
  return {isRunning, run}
}
