import {applyMiddleware, legacy_createStore as createStore, type Middleware, type Reducer, type Store} from 'redux'
import {persistReducer, persistStore} from 'redux-persist'
import {thunk} from 'redux-thunk'
import {APP_STATES, watchAppState} from '@/platform/appState'
import {keepOverReload} from '@/platform/reloadMemory'
import {logger} from '../log'
import {persistConfig, tellWritten} from './persistence'
import {rootReducer} from './rootReducer'
import type {Action, Dispatch, RootState} from './types'

const log = logger('app:core:store')

const logActions: Middleware = () => (next) => (action) => {
  if (typeof action !== 'function') log((action as Action).type)
  return next(action)
}

type AppStore = Omit<Store<RootState, Action>, 'dispatch'> & {dispatch: Dispatch}

// The persistence's own entry is nobody else's business, so the type leaves it out.
const reducer = persistReducer<RootState, Action>(persistConfig, rootReducer) as unknown as Reducer<RootState, Action>

const created = createStore(reducer, applyMiddleware(logActions, thunk))

// A page that is left before it has read what it kept must not keep less.
export const persistor = persistStore(created, null, () => keepOverReload(() => tellWritten(created.getState())))

// Out of sight the app may end at any moment, as a page does that is reloaded: someone who has just signed in stays so.
watchAppState((state) => {
  if (state === APP_STATES.BACKGROUND) persistor.flush()
})

/** For code outside components and asynchronous actions only; features are given `dispatch` and `getState`. */
export const store: AppStore = created as unknown as AppStore
