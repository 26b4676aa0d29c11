/*
 * Keeps the preferences slice: the app-wide banner, the chosen scene views, dismissed hints and
 * open overlays. A table assigns a small handler to each action type; it gets the Immutable slice
 * and returns a changed one, or the same object where nothing is to change. Many actions belong to
 * other features and come here only to raise a banner, which they do through `raise`. The slice is
 * persisted, but the banner and overlays are removed when it is read back.
 */
import {fromJS} from 'immutable'
import {ACTION_TYPES} from './actionTypes'
import {CARD_SIZES} from './cardSizes'
import {createReducer} from './createReducer'
import {BANNER_TYPES, type BannerState, type BannerType, type PreferencesSlice} from './preferences'
import {toSlice} from './records'
import type {Action, Slice} from './types'

/**
 * The banner and overlays return to these values at each start, since the stored slice comes back
 * without them. `browse` has no scene view until one is chosen.
 */
const initialValue: PreferencesSlice = {
  banner: {visible: false, type: '', meta: {}},
  browse: {offered: {cardSize: CARD_SIZES.MINI}},
  map: {activeSceneView: 'map-all', location: {}},
  search: {activeSceneView: 'search-all'},
  ui: {conversations: {showArchiveHint: true}},
  notifications: {hasPermission: false},
  newFeature: '',
  hasRatedApp: false,
  drawer: {isOpen: false},
  itemCreate: {visible: false},
  hideAdverts: {free: false, wanted: false, borrow: false},
  newbieModal: {visible: false},
  pointsModal: {visible: false},
}

export const initialState = toSlice(initialValue)

/**
 * The prefix decides where a view belongs: 'map-borrow' is for the map, while 'browse-borrow' is
 * not.
 */
const isMapView = (sceneView: string) => sceneView.startsWith('map-')

/** There is one banner at a time: a newer one replaces it whole. */
const raise = (state: Slice, type: BannerType, meta: BannerState['meta'] = {}) =>
  state.set('banner', fromJS({visible: true, type, meta}))

/**
 * For actions whose payload has no say in the banner, which then gets an empty meta.
 */
const raises = (type: BannerType) => (state: Slice) => raise(state, type)

/**
 * Makes a handler that writes the same value whatever the action carries.
 */
const set = (path: string[], value: unknown) => (state: Slice) => state.setIn(path, value)

/**
 * A listing can be saved without any notice: unless showBanner is exactly true, the state is
 * returned as it was. The status 'inactive' has a banner of its own, and every other status counts
 * as an ordinary update.
 */
function listingChanged(state: Slice, {payload, showBanner}: Action<'ARTICLE_FIELD_UPDATE_SUCCESS'>) {
  if (showBanner !== true) return state
  const {status, title, id} = payload
  return raise(state, status === 'inactive' ? BANNER_TYPES.ARTICLE_INACTIVE : BANNER_TYPES.ARTICLE_UPDATE, {title, id})
}

/**
 * Tells people that the map has nothing to show. Late replies and those for other views raise
 * nothing.
 */
function listingsArrived(state: Slice, {payload}: Action<'ARTICLES_FETCH_BY_LOCATION_SUCCESS'>) {
  // Without a payload this is undefined, and the next line returns before it reads
  // `payload.isLate`. That check therefore has to come first.
  const isForMap = payload?.sceneView && isMapView(payload.sceneView)
  if (!isForMap || payload.isLate || payload.articles?.length > 0) return state
  return raise(state, BANNER_TYPES.ARTICLES_MAP_NO_RESULTS)
}

/**
 * Serves both actions, which differ only in the value they write under the category. A hidden
 * 'free' is removed when the stored slice is read, so those adverts return at the next start,
 * while the other categories stay as they were left.
 */
const hideAdverts =
  (isHidden: boolean) =>
  (state: Slice, {payload}: Action<'HIDE_ARTICLE_ADVERTS' | 'SHOW_ARTICLE_ADVERTS'>) =>
    state.setIn(['hideAdverts', String(payload.articleCategory)], isHidden)

export const preferencesReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.ACCOUNT_LOCATION_CHANGE_SUCCESS]: raises(BANNER_TYPES.ACCOUNT_UPDATE),
  [ACTION_TYPES.ACCOUNT_DETAILS_CHANGE]: raises(BANNER_TYPES.ACCOUNT_UPDATE),
  [ACTION_TYPES.USER_UPDATE]: raises(BANNER_TYPES.PROFILE_UPDATE),
  [ACTION_TYPES.ARTICLE_FIELD_UPDATE_SUCCESS]: listingChanged,
  // The rating stands on the action itself, not in a payload.
  [ACTION_TYPES.USER_RATING_ATTEMPT]: (state, {rating, earnsPoints}) =>
    raise(state, BANNER_TYPES.RATING, {rating, earnsPoints}),
  [ACTION_TYPES.STORY_COMMENT_COPIED]: raises(BANNER_TYPES.STORY_COMMENT_COPIED),
  [ACTION_TYPES.VERIFICATION_RESEND]: (state, {payload}) =>
    raise(state, BANNER_TYPES.VERIFICATION_SMS, {phone: payload.phone}),
  // Anything but true raises the banner. A restored connection changes nothing here, so a banner
  // that is up stays until another action hides or replaces it.
  [ACTION_TYPES.APP_CONNECTION_STATUS]: (state, {payload}) =>
    payload === true ? state : raise(state, BANNER_TYPES.OFFLINE),
  [ACTION_TYPES.CODE_OUT_OF_REACH]: raises(BANNER_TYPES.OFFLINE),
  [ACTION_TYPES.ARTICLES_FETCH_BY_LOCATION_SUCCESS]: listingsArrived,
  // Clears the meta too, unlike going to sleep, and leaves out `type`, which is why that field is
  // optional.
  [ACTION_TYPES.BANNER_HIDE]: (state) => state.set('banner', fromJS({visible: false, meta: {}})),
  // The text stays while the banner slides away.
  [ACTION_TYPES.APP_SLEEP]: (state) => state.setIn(['banner', 'visible'], false).setIn(['banner', 'type'], ''),

  // Map and browse each remember their own view: 'map-borrow' sets the one of the map and leaves
  // that of browse alone.
  [ACTION_TYPES.ARTICLES_SET_SECTIONS_VIEW]: (state, {payload: {sceneView}}) =>
    state.setIn([isMapView(sceneView) ? 'map' : 'browse', 'activeSceneView'], sceneView),
  // At the press, as replies may come late or never.
  [ACTION_TYPES.ARTICLES_FETCH_START]: (state, {payload}) =>
    payload.isSearch ? state.setIn(['search', 'activeSceneView'], payload.sceneView) : state,
  // Replaces the location whole. fromJS keeps the slice Immutable all the way down, as paths into
  // it expect.
  [ACTION_TYPES.ARTICLES_MAP_LOCATION_CHANGED]: (state, {payload}) => state.setIn(['map', 'location'], fromJS(payload)),

  [ACTION_TYPES.CONVERSATION_ARCHIVE_HINT_CLOSE]: set(['ui', 'conversations', 'showArchiveHint'], false),
  [ACTION_TYPES.HIDE_ARTICLE_ADVERTS]: hideAdverts(true),
  [ACTION_TYPES.SHOW_ARTICLE_ADVERTS]: hideAdverts(false),
  // Holds one key, so a newly dismissed notice takes the place of the one before.
  [ACTION_TYPES.NEW_FEATURE_HIDE]: (state, {payload}) => state.set('newFeature', payload),
  [ACTION_TYPES.NOTIFICATIONS_SET_PERMISSION]: (state, {payload}) =>
    state.setIn(['notifications', 'hasPermission'], payload),
  [ACTION_TYPES.APP_RATED]: set(['hasRatedApp'], true),
  [ACTION_TYPES.DRAWER_STATE_CHANGE]: (state, {payload}) => state.set('drawer', fromJS({isOpen: payload})),
  // Turns the present value round, so sending the action twice ends where it began.
  [ACTION_TYPES.ITEM_CREATE_TOGGLE]: (state) => state.updateIn(['itemCreate', 'visible'], (visible) => !visible),
  [ACTION_TYPES.NEWBIE_MODAL_SHOW]: (state, {payload}) =>
    state.set('newbieModal', fromJS({visible: true, userId: payload.userId})),
  // Writes a new map instead of only `visible`, so that the userId of the last showing goes as
  // well.
  [ACTION_TYPES.NEWBIE_MODAL_CLOSE]: (state) => state.set('newbieModal', fromJS({visible: false})),
  [ACTION_TYPES.POINTS_MODAL_SHOW]: set(['pointsModal', 'visible'], true),
  [ACTION_TYPES.POINTS_MODAL_CLOSE]: set(['pointsModal', 'visible'], false),
})
