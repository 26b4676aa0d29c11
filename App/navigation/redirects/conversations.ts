import {StackActions} from '@react-navigation/native'
import {navigationService} from '../navigationService'
import {ROUTE_NAMES, STACK_NAMES} from '../routeNames'
import {log, noOperation, redirect, redirectToTab} from './redirect'

type Id = number | string

export function redirectToConversations() {
  log(`Redirecting to ${ROUTE_NAMES.CONVERSATIONS}`)
  navigationService.goOnToTab(STACK_NAMES.CONVERSATIONS_STACK, ROUTE_NAMES.CONVERSATIONS)
  return noOperation
}

/** From a conversation that is over for the user, so that nothing leads back to it. */
export const redirectFromLeftConversation = () =>
  redirectToTab(STACK_NAMES.CONVERSATIONS_STACK, ROUTE_NAMES.CONVERSATIONS, {})

export const redirectToMessages = (conversationId: Id) => redirect(ROUTE_NAMES.MESSAGES, {conversationId})
/** The conversation takes the place of the offer that has begun it, and of the request from which that was made. */
export function redirectFromOffer(conversationId: Id) {
  const [request, offer] = navigationService.getCurrentStack()?.slice(-2) ?? []
  const isRequest = request?.name === ROUTE_NAMES.MESSAGES && request.params?.conversationId === undefined
  if (offer?.name === ROUTE_NAMES.ARTICLE_OFFER) navigationService.dispatch(StackActions.pop(isRequest ? 2 : 1))
  return redirectToMessages(conversationId)
}

export const redirectToConversationInformation = (id: Id) => redirect(ROUTE_NAMES.CONVERSATION_INFORMATION, {id})
export const redirectToReadStatus = (conversationId: Id, messageId: Id) =>
  redirect(ROUTE_NAMES.READ_STATUS, {
    conversationId: Number.parseInt(String(conversationId), 10),
    messageId: Number.parseInt(String(messageId), 10),
  })

/** A request has no conversation yet: the thread opens for the listing. */
export const redirectToRequestArticle = (articleId: Id) =>
  redirect(ROUTE_NAMES.MESSAGES, {articleId, conversationId: undefined})
export const redirectToRequestWithTime = (articleId: Id) =>
  redirect(ROUTE_NAMES.REQUEST_WITH_TIME, {articleId, conversationId: undefined})

export const redirectToMessagePickupDetails = (conversationId: Id) =>
  redirect(ROUTE_NAMES.PICKUP_DETAILS, {conversationId})

interface PickupPin {
  latitude: number
  longitude: number
  conversationId: Id
}

/** From the location picker back to the details that asked for it. */
export const redirectBackToPickupDetails = ({latitude, longitude, conversationId}: PickupPin) =>
  redirect(ROUTE_NAMES.PICKUP_DETAILS, {pin: {latitude, longitude}, conversationId})
