/*
 * Moves the user to the challenges tab or to a single challenge. The two tab functions navigate at
 * once but only return the action that sets the section, so the section changes when the caller
 * dispatches the result.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {ROUTE_NAMES, STACK_NAMES} from '../routeNames'
import {dispatching, redirect, redirectToTab} from './redirect'

type Id = number | string

const showSection = (section: 'stack' | 'lists') =>
  dispatching({type: ACTION_TYPES.CHALLENGE_SET_SECTION, payload: section})

export function redirectToChallengesStack() {
  redirectToTab(STACK_NAMES.CHALLENGES_STACK, ROUTE_NAMES.CHALLENGES, {})
  return showSection('stack')
}

/**
 * `listSection` goes to the screen as a param, while the store is told only `'lists'`.
 */
export function redirectToChallengesLists(listSection?: string) {
  redirectToTab(STACK_NAMES.CHALLENGES_STACK, ROUTE_NAMES.CHALLENGES, {listSection})
  return showSection('lists')
}

export const redirectToChallengeConfirm = (id: Id) => redirect(ROUTE_NAMES.CHALLENGE_CONFIRM, {id})
export const redirectToChallengeDetail = (id: Id) => redirect(ROUTE_NAMES.CHALLENGE_DETAIL, {id})
