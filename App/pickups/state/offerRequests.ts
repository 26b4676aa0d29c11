import {type Arranged, type Handover, manageHandover} from './manageHandover'

interface ToOffer {
  offerId: number
}

/** The buyer gets the thing for the price they have offered. */
export const create = ({offerId, ...handover}: Arranged & ToOffer) =>
  manageHandover({type: 'PICKUP_CREATED', method: 'PATCH', path: `offers/${offerId}/accept`}, handover)

export const reject = ({offerId, ...handover}: Handover & ToOffer) =>
  manageHandover({type: 'OFFER_REJECTED', method: 'PATCH', path: `offers/${offerId}/decline`}, handover)
