/*
 * Checks which slices outlast cleaning up and signing out. Every slice first holds the same marker
 * map, the actions run in order, and a slice that is not listed must be back at its beginning.
 */
import {Map as ImmutableMap} from 'immutable'
import {ACTION_TYPES} from './actionTypes'
import './featureSlices'
import {rootReducer} from './rootReducer'

/**
 * Without a state, every reducer supplies its own beginning.
 */
const initial = rootReducer(undefined, {type: '@@start'})
const ofAna = (names: string[]) => Object.fromEntries(names.map((name) => [name, ImmutableMap({name: 'Ana'})]))

test.each([
  ['cleaning up', [ACTION_TYPES.CLEAN_CACHED_DATA], ['account', 'app', 'authentication', 'levels', 'tracking']],
  ['signing out', [ACTION_TYPES.CLEAN_CACHED_DATA, ACTION_TYPES.LOGOUT], ['app', 'levels']],
])('after %s only the slices meant to last still hold anything', (_name, types, lasting) => {
  const used = ofAna(Object.keys(initial)) as unknown as typeof initial
  const after = types.reduce((state, type) => rootReducer(state, {type}), used)
  expect(after).toEqual({...initial, ...ofAna(lasting)})
})
