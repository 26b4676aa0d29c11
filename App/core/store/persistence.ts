import {fromJS, Map as ImmutableMap, isCollection, List} from 'immutable'
import {createTransform, getStoredState, type PersistConfig, type PersistedState} from 'redux-persist'
import {asyncStore} from '@/platform/asyncStore'
import {takeKept} from '@/platform/reloadMemory'
import {PAGINATION} from '../api/pagination'
import {EnvironmentConfig} from '../config/EnvironmentConfig'
import {DEVELOPMENT} from '../config/environments'
import {loadSignedInPart} from '../startup/loadSignedInPart'
import {autoMergeImmutable} from './autoMergeImmutable'
import {LOADING, NOT_LOADED} from './loadStatus'
import {atRest} from './pagedList'
import {ReducerKeys} from './ReducerKeys'
import type {RootState, Slice} from './types'

const {Account, Article, Articles, Authentication, Badges, Challenges, Conversations, Preferences, Stories, Story} =
  ReducerKeys

const toPlain = (slice: Slice) => (isCollection(slice) ? slice.toJS() : slice)

const immutableForm = createTransform<Slice, unknown>(toPlain, (stored) => fromJS(stored) as unknown as Slice, {
  whitelist: [Preferences, Article, Account, Story],
})

/**
 * What lay above the screens when the app ended must not greet people at the next start. The adverts that only stay
 * away until the app is opened again come back, also where the app ended without having slept, as in browsers.
 */
const overlaysClosed = createTransform<Slice, Slice>(
  (slice) => slice,
  (stored) =>
    stored
      .deleteAll(['banner', 'drawer', 'itemCreate', 'newbieModal', 'pointsModal'])
      .deleteIn(['hideAdverts', 'free']),
  {whitelist: [Preferences]},
)

type Previews = List<Slice>

/** Photos that had not arrived when the app ended are gone, and picked pictures cannot be opened by their old paths. */
function withArrivedPhotos(form: Slice): Slice {
  const arrived = form.updateIn(['photo', 'preview'], List(), (previews) =>
    (previews as Previews).filter((one) => one.get('uid')).map((one) => one.delete('localImage')),
  )
  const draft = form.get('draft') as Slice | undefined
  return draft ? arrived.set('draft', withArrivedPhotos(draft)) : arrived
}

const arrivedPhotos = createTransform<Slice, Slice>(withArrivedPhotos, (stored) => stored, {whitelist: [Article]})

/**
 * The same goes for a picture that was on its way to become the user's own. How often the app has been opened is told
 * anew at each start: with the count of the last one, an advert would show for a moment that is not due.
 */
const ofThisStart = createTransform<Slice, Slice>(
  (account) => account.setIn(['current_avatar', 'preview'], List()).delete('appOpen'),
  (stored) => stored,
  {whitelist: [Account]},
)

const listsAtRest = createTransform<unknown, unknown>((slice) => slice, atRest, {
  whitelist: [Stories, Badges, Challenges],
})

const FEED_PAGE = PAGINATION.RESULTS_PER_PAGE_SMALL

/** What was still being asked for when the app ended must be asked for again. */
const unlessLoading = (records: unknown) =>
  (records as ImmutableMap<string, Slice>).map((record) =>
    record.get('loadStatus') === LOADING ? record.set('loadStatus', NOT_LOADED) : record,
  )

/** The first page of the feed, to show until the newest one has arrived. All of it would take long to write and read. */
const newestStories = createTransform<Slice, unknown>(
  (stories) => {
    const items = stories.get('items') as ImmutableMap<string, Slice>
    const all = stories.get('order') as List<number>
    const order = all.take(FEED_PAGE)
    const hasMore = all.size > FEED_PAGE || stories.get('hasMore')
    const newest = ImmutableMap(order.map((id) => [String(id), items.get(String(id), ImmutableMap() as Slice)]))
    return stories.merge({order, hasMore, page: 1, items: unlessLoading(newest)}).update('categories', unlessLoading)
  },
  (stored) => stored as Slice,
  {whitelist: [Stories]},
)

const filtersOnly = createTransform<Slice, unknown>(
  (articles) => ({
    browse: {filters: articles.getIn(['browse', 'filters'])},
    map: {filters: articles.getIn(['map', 'filters'])},
  }),
  (stored) => stored as Slice,
  {whitelist: [Articles]},
)

/** What was written or decided and has not been sent. Whether it was on its way matters no more once the app has ended. */
const writtenOnly = createTransform<Slice, unknown>(
  (conversations) => ({
    drafts: conversations.get('drafts'),
    requests: conversations.get('requests'),
    unsent: (conversations.get('unsent') as ImmutableMap<string, List<Slice>>).map((unsent) =>
      unsent.map((message) => message.delete('isSending')),
    ),
    handovers: (conversations.get('handovers') as ImmutableMap<string, Slice>).map((one) => one.delete('isRunning')),
  }),
  (stored) => stored as Slice,
  {whitelist: [Conversations]},
)

const userOf = ({account}: Partial<RootState>) => (account as Slice | undefined)?.get('id')

/** What somebody is writing in this tab, to be kept while its page is loaded again. */
export const tellWritten = (state: RootState) => ({
  user: userOf(state),
  form: state.article && withArrivedPhotos(state.article as Slice),
})

/** The form as this tab has held it. What is stored may be from another, or from another user. */
function takeWritten(stored: Partial<RootState>) {
  const {user, form, isSamePage} = takeKept()
  if (!form || user !== userOf(stored)) return undefined
  // A stored listing belongs to its page.
  return {[Article]: isSamePage || !form.id ? form : (form.draft ?? {collectionSlot: form.collectionSlot})}
}

/**
 * A stored session brings the features' slices with it, for they take back what they had kept. Signing out has emptied
 * them, so without a session there is nothing to wait for.
 */
async function readStored(config: PersistConfig<RootState>) {
  const stored = (await getStoredState(config)) as (PersistedState & Partial<RootState>) | undefined
  if (!stored?.authentication?.accessToken) return stored
  await loadSignedInPart()
  return {...stored, ...takeWritten(stored)}
}

export const persistConfig: PersistConfig<RootState> = {
  key: EnvironmentConfig.__TEST__ ? 'test-config' : EnvironmentConfig.STORAGE_PREFIX,
  storage: asyncStore,
  whitelist: [
    Authentication,
    Article,
    Articles,
    Account,
    Story,
    Stories,
    Preferences,
    Badges,
    Challenges,
    Conversations,
  ],
  // Read back in reverse order.
  transforms: [
    overlaysClosed,
    arrivedPhotos,
    ofThisStart,
    immutableForm,
    filtersOnly,
    writtenOnly,
    newestStories,
    listsAtRest,
  ],
  stateReconciler: autoMergeImmutable,
  getStoredState: readStored,
  debug: EnvironmentConfig.ENV === DEVELOPMENT && __DEV__ && !EnvironmentConfig.__TEST__,
  // After a time-out the initial state would be written over the stored sign-in.
  timeout: 0,
}
