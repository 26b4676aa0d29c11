/*
 * Gives the slices' names as constants; `satisfies` rejects a value that is no key of `RootState`,
 * yet keeps the exact literal types.
 */
import type {RootState} from './types'

export const ReducerKeys = {
  Account: 'account',
  Activities: 'activities',
  App: 'app',
  Article: 'article',
  Articles: 'articles',
  Authentication: 'authentication',
  Badges: 'badges',
  Challenges: 'challenges',
  Collections: 'collections',
  Conversations: 'conversations',
  Levels: 'levels',
  Preferences: 'preferences',
  Stories: 'stories',
  Story: 'story',
  Tracking: 'tracking',
  Users: 'users',
} as const satisfies Record<string, keyof RootState>
