/*
 * Checks what outlasts a restart by running the persist configuration and the root reducer twice
 * over one storage. A first store takes actions and is flushed and paused; a second one then reads
 * back what was written. One test writes the stored entry by hand instead, to choose the session
 * it starts from. The last group calls autoMergeImmutable directly, without a store.
 */
import {fromJS, type Map as ImmutableMap} from 'immutable'
import {legacy_createStore as createStore} from 'redux'
import {persistReducer, persistStore} from 'redux-persist'
import {ACTION_TYPES} from './actionTypes'
import {autoMergeImmutable} from './autoMergeImmutable'
import {PAGE_ASKED, type PagedList} from './pagedList'
import {persistConfig} from './persistence'
import {plain} from './records'
import {rootReducer} from './rootReducer'
import type {Action, RootState} from './types'

/** Starts the app's store, as after a launch, and waits until the stored slices are back. */
async function launch(config = persistConfig, reducer = rootReducer) {
  const store = createStore(persistReducer<RootState, Action>(config, reducer))
  const persistor = persistStore(store)
  // persistStore returns before the storage has been read, so a test that went on at once would
  // see the initial state.
  await new Promise<void>((resolve) => {
    const check = () => persistor.getState().bootstrapped && resolve()
    persistor.subscribe(check)
    // Covers a persistor that was ready before the subscription. Resolving a second time has no
    // effect.
    check()
  })
  return {store, persistor}
}

test('what a user left behind is there again after a restart', async () => {
  const first = await launch()
  // A mixture of what should be kept, such as the token and the draft, and what should end with
  // the app, such as overlays and a running fetch.
  const actions: Action[] = [
    {type: ACTION_TYPES.LOGIN_SUCCESS, payload: {accessToken: 'a1'}},
    {type: ACTION_TYPES.ARTICLES_SET_SECTIONS_VIEW, payload: {sceneView: 'map-borrow'}},
    {type: ACTION_TYPES.ACCOUNT_PREFERENCES_UPDATE, payload: {distance: 'km'}},
    {type: ACTION_TYPES.AVATAR_UPLOAD_START, payload: 'blob:picture'},
    {type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload: {title: {value: 'Soup'}}},
    {type: ACTION_TYPES.PHOTO_ADD_LOCAL_PREVIEW, payload: {files: ['a', 'b']}},
    {
      type: ACTION_TYPES.PHOTO_UPLOAD_SUCCESS,
      payload: {localImage: 'b', photo: {uid: 'b1', files: {medium: 'http://b'}}},
    },
    {
      type: 'UNSENT_MESSAGES_CHANGED',
      payload: {conversationId: 3, unsent: [{key: 'k', body: 'On my way', isSending: true}]},
    },
    {type: ACTION_TYPES.ITEM_CREATE_TOGGLE},
    {type: ACTION_TYPES.POINTS_MODAL_SHOW},
    {type: ACTION_TYPES.APP_CONNECTION_STATUS, payload: false},
    {type: PAGE_ASKED, payload: {slice: 'stories', path: [], page: 1, resultsPerPage: 15, request: 1}},
  ]
  for (const action of actions) first.store.dispatch(action)
  // redux-persist writes the slices one after another on a timer. Without the flush the second
  // launch could find only some of them.
  await first.persistor.flush()
  // A paused store writes no more, so it cannot disturb the storage that the second one uses.
  first.persistor.pause()

  const {store} = await launch()
  // These two slices are plain records; the others compared below are Immutable and go through
  // `plain` first.
  const {authentication, app, ...slices} = store.getState()
  expect(authentication.accessToken).toBe('a1')
  // The transform for the account writes an empty preview in place of the picture and lets the
  // preferences through.
  expect(plain(slices.account)).toMatchObject({preferences: {distance: 'km'}, current_avatar: {preview: []}})
  // toMatchObject compares the length of arrays, so the single preview also proves that `a`, which
  // never got a uid, was filtered out.
  expect(plain(slices.article)).toMatchObject({
    title: {value: 'Soup'},
    // A photo that was still on its way is gone; the others are shown from the service.
    photo: {preview: [{uid: 'b1', serverImage: 'http://b'}]},
  })
  // Nobody sends it any more, so it must not look as if it were on its way.
  expect(plain(slices.conversations)).toHaveProperty('unsent', {3: [{key: 'k', body: 'On my way'}]})
  // The app slice is not on the whitelist, so the lost connection is forgotten and the initial
  // value holds.
  expect(app.isConnected).toBe(true)
  // A fetch that ended with the app does not keep the list waiting.
  expect(plain(slices.stories)).not.toHaveProperty('isLoading')
  // The offline banner and the open overlays belong to the run that raised them.
  expect(plain(slices.preferences)).toMatchObject({
    map: {activeSceneView: 'map-borrow'},
    banner: {visible: false, type: '', meta: {}},
    itemCreate: {visible: false},
    pointsModal: {visible: false},
  })
})

// With a token, readStored loads the signed-in part, and the account slice takes up the stored id
// 7. Without one it returns early, and the slice is never added.
test.each([
  ['a1', 7],
  ['', undefined],
])('a session ("%s") brings the slices of the features, with what they had kept', async (accessToken, id) => {
  // Apart from the slices that the setup of the tests has added.
  await jest.isolateModulesAsync(async () => {
    const {persistConfig} = await import('./persistence')
    const {rootReducer} = await import('./rootReducer')
    // redux-persist keeps one entry in which each slice is serialised on its own, hence JSON
    // within JSON.
    const stored = {authentication: JSON.stringify({accessToken}), account: JSON.stringify({id: 7})}
    await persistConfig.storage.setItem(`persist:${persistConfig.key}`, JSON.stringify(stored))
    // The defaults of `launch` would bring back the modules from outside the isolation.
    const {store} = await launch(persistConfig, rootReducer)
    const account = store.getState().account as ImmutableMap<string, unknown> | undefined
    expect(account?.get('id')).toBe(id)
    // Looks for the key itself, since an id that is undefined could also come from an empty slice.
    expect('account' in store.getState()).toBe(Boolean(accessToken))
  })
})

test('the newest stories are there again, and one that was being loaded can be asked for again', async () => {
  const first = await launch()
  // Twenty ids, from 40 down to 21. Only 15 are stored, so hasMore has to come back true although
  // 20 stories do not fill a page of 25.
  const stories = Array.from({length: 20}, (_, index) => ({id: 40 - index, user_id: 1}))
  // Has the same request number as the question dispatched first, for a reply with another one
  // counts as outdated.
  const arrived = {type: ACTION_TYPES.STORIES_FETCH_SUCCESS, payload: stories, request: 1}
  first.store.dispatch({
    type: PAGE_ASKED,
    payload: {slice: 'stories', path: [], page: 1, resultsPerPage: 25, request: 1},
  })
  first.store.dispatch({...arrived, pagination: {page: 1, resultsPerPage: 25}})
  // Story 40 is loading again when the app ends. It is stored as NOT_LOADED, or it would seem to
  // be on its way for good.
  first.store.dispatch({type: ACTION_TYPES.STORY_FETCH_START, payload: {id: 40}})
  await first.persistor.flush()
  first.persistor.pause()

  const {order, hasMore, items} = plain<PagedList & {items: object}>((await launch()).store.getState().stories)
  expect({order, hasMore}).toEqual({order: stories.slice(0, 15).map(({id}) => id), hasMore: true})
  expect(items).toMatchObject({40: {userId: 1, loadStatus: 'NOT_LOADED'}, 39: {loadStatus: 'LOADED'}})
})

describe('autoMergeImmutable', () => {
  // An Immutable slice next to a plain one, as the merge treats the two kinds differently.
  const articles = fromJS({items: {}, order: [1, 2, 3], filters: {a: 1, b: 2}}) as ImmutableMap<string, unknown>
  const state = {articles, authentication: {accessToken: '', email: ''}}

  test('merges maps by key and lists by position, and replaces plain records whole', () => {
    const stored = {
      articles: {filters: {b: 3}, order: [9]},
      authentication: {accessToken: 'a', refreshToken: 'r'},
      _persist: {version: -1},
    }
    // The copy holds the very same slices as `state`, so none of them counts as changed by its
    // reducer.
    const merged = autoMergeImmutable(stored, state, {...state})
    // The stored order has one entry, which replaces the 1 at position 0 and leaves 2 and 3. Of
    // the filters only `b` was stored, so `a` keeps its 1.
    expect(plain(merged.articles)).toEqual({items: {}, order: [9, 2, 3], filters: {a: 1, b: 3}})
    // The email of the initial state is gone, as nothing of a plain record is merged.
    expect(merged.authentication).toEqual({accessToken: 'a', refreshToken: 'r'})
    expect(merged).not.toHaveProperty('_persist')
  })

  test('leaves a slice that its reducer has just changed', () => {
    const reduced = {...state, articles: articles.set('order', 'changed')}
    // Identity shows that the reduced slice was passed on untouched, with the stored order
    // ignored.
    expect(autoMergeImmutable({articles: {order: []}}, state, reduced).articles).toBe(reduced.articles)
  })
})
