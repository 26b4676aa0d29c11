import type {ServerStory} from './normaliseStory'
import type {StoryField} from './story'

/** The code of what is wrong, by field. What concerns the writer stands under `error`. */
export type StoryErrors = {[Field in StoryField | 'error']?: string}

declare module '@/core/store/types' {
  interface Payloads {
    STORY_FIELD_CHANGE: {field: StoryField; value: unknown}
    STORY_CREATE_FAIL: StoryErrors
    STORY_CREATE_SUCCESS: ServerStory & {local: boolean}
  }
}
