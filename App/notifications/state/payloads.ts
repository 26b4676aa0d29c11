import type {ServerActivity} from './cleanActivity'

declare module '@/core/store/types' {
  interface Payloads {
    ACTIVITIES_FETCH_SUCCESS: readonly ServerActivity[]
    /** The latest activity that counts as read; none when nothing had been loaded. */
    ACTIVITIES_MARK_ALL_READ: {id?: number}
    ACTIVITIES_MARK_SINGLE_READ: {id: number}
  }
}
