/*
 * Importing this module registers the slices needed before anybody signs in, then gives the store
 * its reducer.
 */
import {trackingReducer} from '@/analytics/trackingReducer'
import {appReducer} from './appReducer'
import {authenticationReducer} from './authenticationReducer'
import {preferencesReducer} from './preferencesReducer'
import {ReducerKeys} from './ReducerKeys'
import {addSlices, reduceSlices, type StartSlice} from './registry'

// All others are in "featureSlices.ts".
addSlices<StartSlice>({
  [ReducerKeys.App]: appReducer,
  [ReducerKeys.Authentication]: authenticationReducer,
  [ReducerKeys.Preferences]: preferencesReducer,
  [ReducerKeys.Tracking]: trackingReducer,
})

/**
 * The table is read at each action, so slices added later answer too.
 */
export const rootReducer = reduceSlices
