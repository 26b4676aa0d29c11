/*
 * Describes the requests that open, cancel or settle a handover and leaves sending them to
 * manageHandover. Each call names an action type, a method and a path, and passes the whole
 * handover along beside the body.
 */
import {type Arranged, type Handover, manageHandover} from './manageHandover'

const bodyOf = ({userId, conversationId}: Handover) => ({user_id: userId, conversation_id: conversationId})

/** The requester gets the listing. */
export const create = (handover: Arranged) =>
  manageHandover({type: 'PICKUP_CREATED', method: 'POST', path: 'pickup', body: bodyOf(handover)}, handover)

/**
 * Shares the path 'pickup' with create, so only the method tells them apart.
 */
export const cancel = (handover: Handover) =>
  manageHandover({type: 'PICKUP_DELETED', method: 'DELETE', path: 'pickup', body: bodyOf(handover)}, handover)

/** The requester does not get the listing. */
export const reject = (handover: Handover) =>
  manageHandover({type: 'PICKUP_REJECTED', method: 'PUT', path: 'reject-request', body: bodyOf(handover)}, handover)

export const didNotAttend = (handover: Handover) =>
  manageHandover(
    {type: 'PICKUP_DID_NOT_ATTEND', method: 'PUT', path: 'did-not-attend', body: bodyOf(handover)},
    handover,
  )
