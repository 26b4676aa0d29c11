import type {Dispatch, Thunk} from '../store/types'
import {loadPatiently} from './recovery'

const WAIT_MILLISECONDS = 10

/**
 * Makes the action that asks for one record by its id. Those that a screen asks for together are fetched in one
 * request, which goes out early once more than `full` of them wait. The promise only says that the id is in the queue.
 */
export function inBatches(full: number, fetchList: (ids: readonly number[]) => Thunk<Promise<unknown>>) {
  const queue = new Set<number>()
  let timer: ReturnType<typeof setTimeout> | undefined

  function send(dispatch: Dispatch) {
    clearTimeout(timer)
    timer = undefined
    const ids = [...queue].sort((a, b) => a - b)
    queue.clear()
    loadPatiently(() => dispatch(fetchList(ids)))
  }

  return (id?: number): Thunk<Promise<void>> =>
    async (dispatch) => {
      if (!id) return
      if (queue.size > full) send(dispatch)
      timer ??= setTimeout(() => send(dispatch), WAIT_MILLISECONDS)
      queue.add(id)
    }
}
