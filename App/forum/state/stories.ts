import {reader} from '@/core/store/records'

/** The feed's filter value for every category. */
export const ALL = 'all'

interface StoriesSlice {
  filter: {category: string | number}
}

export const readStories = reader<StoriesSlice>()('stories')
