import type {ServerActivity} from './cleanActivity'

declare module '@/core/store/types' {
  interface Payloads {
    ACTIVITIES_FETCH_SUCCESS: readonly ServerActivity[]
  }
}
