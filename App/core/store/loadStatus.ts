import {Map as ImmutableMap} from 'immutable'

/** Nothing is known yet: screens show a placeholder and ask for the record. */
export const NOT_LOADED = 'NOT_LOADED'
/** The service was asked for the record and does not have it. */
export const NOT_FOUND = 'NOT_FOUND'
export const LOADING = 'LOADING'
export const LOADED = 'LOADED'

/** How much of a cached record has arrived. */
export const LoadStatus = {NOT_LOADED, NOT_FOUND, LOADING, LOADED} as const
export type LoadStatus = (typeof LoadStatus)[keyof typeof LoadStatus]

/** Shared stand-ins for records that hold nothing but their status. */
export const maps = {
  NOT_LOADED: ImmutableMap({loadStatus: NOT_LOADED}),
  NOT_FOUND: ImmutableMap({loadStatus: NOT_FOUND}),
} as const
