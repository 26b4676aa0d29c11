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
import {ReducerKeys} from './ReducerKeys'
import {addSlices, type FeatureSlice} from './registry'

/*
 * The slice registry: each slice belongs to one feature and is changed by its reducer only. Importing this module adds
 * them to the store. `loadSignedInPart` does so before anybody is signed in, so that no action is lost on them.
 */
addSlices<FeatureSlice>({
  [ReducerKeys.Account]: accountReducer,
  [ReducerKeys.Activities]: activitiesReducer,
  [ReducerKeys.Article]: articleFormReducer,
  [ReducerKeys.Articles]: articlesReducer,
  [ReducerKeys.Badges]: badgesReducer,
  [ReducerKeys.Challenges]: challengesReducer,
  [ReducerKeys.Collections]: collectionsReducer,
  [ReducerKeys.Conversations]: conversationsReducer,
  [ReducerKeys.Levels]: levelsReducer,
  [ReducerKeys.Stories]: storiesReducer,
  [ReducerKeys.Story]: storyReducer,
  [ReducerKeys.Users]: usersReducer,
})
