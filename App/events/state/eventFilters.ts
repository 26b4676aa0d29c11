/*
 * Keeps the chosen order and type of events in the device's storage, with defaults for whatever
 * has not been stored yet.
 */
import {STORAGE_KEYS, storage} from '@/core/storage/storage'
import {EventTypeFilterValue} from '@/discovery/state/filterOptions'
import {orders} from '@/discovery/state/orders'

const {EVENTS_FILTER_ORDER_BY, EVENTS_FILTER_EVENT_TYPE, EVENTS_FILTER_INTERESTED} = STORAGE_KEYS

/** How somebody last wanted to see events on this device. */
export const readEventFilters = () => ({
  order: storage.getString(EVENTS_FILTER_ORDER_BY) ?? orders.DISTANCE_ASCENDING,
  type: storage.getString(EVENTS_FILTER_EVENT_TYPE) ?? EventTypeFilterValue.ALL,
  isInterested: storage.getBoolean(EVENTS_FILTER_INTERESTED) ?? false,
})

export const storeEventOrder = (order: string) => storage.set(EVENTS_FILTER_ORDER_BY, order)

/**
 * Both entries change together: any type other than INTERESTED sets the flag to false, so an
 * earlier choice cannot linger.
 */
export function storeEventType(type: string) {
  storage.set(EVENTS_FILTER_EVENT_TYPE, type)
  storage.set(EVENTS_FILTER_INTERESTED, type === EventTypeFilterValue.INTERESTED)
}
