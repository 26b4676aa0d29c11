/*
 * Checks, through the real store, how a reply about available collections is split into linked
 * records.
 */
import {store} from '@/core/store/store'
import {signIn} from '@/core/testing/signIn'
import {readCollections} from './collections'

test('collections are found by the ids that the list of them names, whatever their parts are numbered', () => {
  signIn()
  const business = {id: 1, name: 'Corner Bakery'}
  const at = (id: number) => ({id, next_collection: '2030-01-01T18:00:00Z'})
  // Stores 11 and 12 and the inner id 900 differ from the collection ids on purpose: a lookup by
  // the wrong id would find nothing.
  const payload = [
    {...at(7), business, store: {id: 11, name: 'High Street'}, details: {next_collection: '2030-01-02T18:00:00Z'}},
    {...at(8), business, store: {id: 12, name: 'Market Place'}, collection: {id: 900, slots: 2}},
  ]
  store.dispatch({type: 'COLLECTIONS_AVAILABLE_FETCH_SUCCESS', payload})
  const {available, items, businesses, stores} = readCollections(store.getState())
  expect(available.map((id) => stores[items[id]?.storeId ?? 0]?.name)).toEqual(['High Street', 'Market Place'])
  // The time in details wins over the one beside the id, a day earlier.
  expect(items[7]?.nextCollection).toBe(Date.parse('2030-01-02T18:00:00Z'))
  expect(Object.keys(businesses)).toEqual(['1'])
})
