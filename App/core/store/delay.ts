import {wait} from '../wait'
import type {Thunk} from './types'

/** An action that completes after that many milliseconds. */
export const setTimeout =
  (milliseconds: number): Thunk<Promise<void>> =>
  () =>
    wait(milliseconds)
