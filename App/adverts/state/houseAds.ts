import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:account:fetch-house-ads')

/** A short video advert of the service itself. */
export interface HouseAd {
  /** How likely it is chosen, next to the others; 0 is never. */
  weight: number
  video: {url: string}
  /** What a press on the playing video does. */
  action?: {type?: string; action?: string}
  /** Its name in analytics. */
  tracking_tag: string
}

/** Loads the adverts into the account's `houseAds`. */
export const fetchHouseAds = (): Thunk<Promise<readonly HouseAd[]>> => async (dispatch) => {
  log('Fetching house ads')
  try {
    const payload = await dispatch(callService<readonly HouseAd[]>('GET', '/api/v2/advertisements'))
    log('Successfully fetched house ads', payload.length)
    dispatch({type: ACTION_TYPES.HOUSE_ADS_FETCH_SUCCESS, payload})
    return payload
  } catch (failure) {
    log('Failed fetching house ads', failure)
    throw failure
  }
}

/** One of the items, each as likely as its share of the whole weight; nothing when there is no weight. */
export function randomWeightedChoice<Item extends {weight: number}>(items: readonly Item[] = []): Item | undefined {
  let sum = 0
  const sums = items.map(({weight}) => {
    sum += weight
    return sum
  })
  const drawn = Math.random() * sum
  return items[sums.findIndex((upTo) => upTo > drawn)]
}
