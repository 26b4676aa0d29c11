import type {ServerStory} from './normaliseStory'

declare module '@/core/store/types' {
  interface Payloads {
    STORIES_FETCH_SUCCESS: readonly ServerStory[]
  }
}
