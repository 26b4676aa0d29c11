import {combineReducers, type Reducer} from 'redux'
import {trackingReducer} from '@/analytics/trackingReducer'
import {challengesReducer} from '@/challenges/state/challengesReducer'
import {conversationsReducer} from '@/conversations/state/conversationsReducer'
import {articleFormReducer} from '@/creation/state/articleFormReducer'
import {collectionsReducer} from '@/creation/state/collectionsReducer'
import {articlesReducer} from '@/discovery/state/articlesReducer'
import {storiesReducer} from '@/forum/state/storiesReducer'
import {storyReducer} from '@/forum/state/storyReducer'
import {activitiesReducer} from '@/notifications/state/activitiesReducer'
import {accountReducer} from '@/profiles/state/accountReducer'
import {usersReducer} from '@/profiles/state/usersReducer'
import {badgesReducer} from '@/progress/state/badgesReducer'
import {levelsReducer} from '@/progress/state/levelsReducer'
import {appReducer} from './appReducer'
import {authenticationReducer} from './authenticationReducer'
import {preferencesReducer} from './preferencesReducer'
import {ReducerKeys} from './ReducerKeys'
import type {Action, RootState} from './types'

/** The slice registry: each slice belongs to one feature and is changed by its reducer only. */
const reducers = {
  [ReducerKeys.Account]: accountReducer,
  [ReducerKeys.Activities]: activitiesReducer,
  [ReducerKeys.App]: appReducer,
  [ReducerKeys.Article]: articleFormReducer,
  [ReducerKeys.Articles]: articlesReducer,
  [ReducerKeys.Authentication]: authenticationReducer,
  [ReducerKeys.Badges]: badgesReducer,
  [ReducerKeys.Challenges]: challengesReducer,
  [ReducerKeys.Collections]: collectionsReducer,
  [ReducerKeys.Conversations]: conversationsReducer,
  [ReducerKeys.Levels]: levelsReducer,
  [ReducerKeys.Preferences]: preferencesReducer,
  [ReducerKeys.Stories]: storiesReducer,
  [ReducerKeys.Story]: storyReducer,
  [ReducerKeys.Tracking]: trackingReducer,
  [ReducerKeys.Users]: usersReducer,
} satisfies Record<keyof RootState, unknown>

// Outside them the slices are closed, which the library has no word for.
export const rootReducer = combineReducers(reducers) as unknown as Reducer<RootState, Action>
