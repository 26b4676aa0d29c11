/*
 * Opens the feed and its stories, the pages of events, the activity stream and the community
 * impact. Navigation happens at the call; only `redirectToStoryCreate` returns an action with an
 * effect, which must be dispatched for the store to learn of the new story.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {navigationService} from '../navigationService'
import {ROUTE_NAMES, STACK_NAMES} from '../routeNames'
import type {Given, RouteParams} from '../routeParams'
import {dispatching, redirect, redirectToTab} from './redirect'

type Id = number | string

export const redirectToActivityStream = () => redirect(ROUTE_NAMES.ACTIVITY_STREAM, {})
export const redirectToCommunityImpact = () => redirect(ROUTE_NAMES.COMMUNITY_IMPACT, {})

export const redirectToStories = () => redirectToTab(STACK_NAMES.FEED_STACK, ROUTE_NAMES.FEED, {})
export const redirectToStory = (id: Id) => redirect(ROUTE_NAMES.STORY_DETAIL, {id})
export const redirectToStoryCreateCharter = () => redirect(ROUTE_NAMES.STORY_CREATE_CHARTER, {})

export function redirectToStoryCreate() {
  redirect(ROUTE_NAMES.STORY_CREATE, {})
  return dispatching({type: ACTION_TYPES.STORY_CREATE_STARTED})
}

export const redirectToEventBrowseScreen = (origin?: string) => redirect(ROUTE_NAMES.EVENT_BROWSE, {origin})
export const redirectToEventCreate = () => redirect(ROUTE_NAMES.EVENT_CREATE, {})
/**
 * Only the two ids are passed on, so a wider object leaves none of its other fields in the params.
 */
export const redirectToEventDetails = ({articleId, occurrenceId}: Given<'EventDetails'>) =>
  redirect(ROUTE_NAMES.EVENT_DETAILS, {articleId, occurrenceId})
export const redirectToEventDetailsMap = (location: RouteParams['EventDetailsMap']['location']) =>
  redirect(ROUTE_NAMES.EVENT_DETAILS_MAP, {location})
export const redirectToEventEdit = ({articleId, occurrenceId}: Given<'EventDetails'>) =>
  redirect(ROUTE_NAMES.EVENT_EDIT, {articleId, occurrenceId})
/** From the map, which lies right above the form, back to it. */
export function redirectBackToEventForm(place: RouteParams['EventCreate']['place']) {
  // The second route from the top: in a stack of tabs, form and map it is the form. With fewer
  // than two routes, or no stack, nothing happens.
  const form = navigationService.getCurrentStack()?.at(-2)
  // The form may be for a new event or a stored one, so its own name is used. Its old params come
  // first, so that `place` replaces an earlier one while `articleId` and `occurrenceId` are handed
  // over again.
  if (form) navigationService.navigate(form.name, {...form.params, place})
}
export const redirectToManageEvent = ({articleId, occurrenceId}: Given<'EventDetails'>) =>
  redirect(ROUTE_NAMES.MANAGE_EVENT, {articleId, occurrenceId})
