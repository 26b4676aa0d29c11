/*
 * Maps an action string to a navigation thunk and dispatches it. followInternalLink first looks up
 * the whole string among the fixed names in openers, then tries the patterns in openersById, which
 * take a numeric id out of the action; a string that fits neither is logged and the user stays
 * put. The keys and patterns come from ACTION_BUTTON_PROTOCOL, so a new link needs an entry there
 * and in one of the two tables.
 */
import {hasAgreedToCharter, STORY_CREATE_CHARTER_V1} from '@/core/config/charter'
import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'
import {toggleItemCreate} from '@/creation/state/toggleItemCreate'
import {getAccountId, readAccount} from '@/profiles/state/account'
import {
  redirectToArticle,
  redirectToBorrow,
  redirectToBrowseStack,
  redirectToUserArticle,
  redirectToWanted,
} from '../redirects/articles'
import {redirectToChallengesLists, redirectToChallengesStack} from '../redirects/challenges'
import {redirectToStories, redirectToStoryCreate, redirectToStoryCreateCharter} from '../redirects/community'
import {redirectToConversations} from '../redirects/conversations'
import {redirectToLevels, redirectToUserBadges, redirectToUserImpact, redirectToUserProfile} from '../redirects/profile'
import {
  redirectToGuide,
  redirectToNotificationPreferences,
  redirectToSettingsLocation,
  redirectToSettingsProfile,
} from '../redirects/settings'
import {ACTION_BUTTON_PROTOCOL} from './specs'

const log = logger('app:hooks:action-button')

const links = ACTION_BUTTON_PROTOCOL.internalLink

/** The first post is preceded by the forum's charter. */
export const createStory: Thunk = (dispatch, getState) => {
  // An account without events counts as one that has not agreed. The events are read at each
  // press, so an agreement stored meanwhile takes effect at the next one.
  const events = readAccount(getState(), 'events') ?? []
  const hasAgreed = hasAgreedToCharter(events, STORY_CREATE_CHARTER_V1)
  dispatch(hasAgreed ? redirectToStoryCreate() : redirectToStoryCreateCharter())
}

const showOwnProfile: Thunk = (dispatch, getState) => {
  // The id is read when the thunk runs, not when the table below is built, so it belongs to
  // whoever is signed in at that moment. The cast presumes that an account is present.
  dispatch(redirectToUserProfile(getAccountId(getState()) as number))
}

/**
 * The entries are functions, so a redirect is created at the press and not on import. createStory
 * and showOwnProfile are thunks already and are returned without being called.
 */
const openers: Record<string, (origin?: string) => Thunk<unknown>> = {
  [links.BROWSE]: () => redirectToBrowseStack(),
  [links.CHALLENGES]: () => redirectToChallengesStack(),
  [links.CHALLENGES_INCOMPLETE]: () => redirectToChallengesLists('challenge-incomplete-list'),
  [links.CHALLENGES_COMPLETED]: () => redirectToChallengesLists('challenge-completed-list'),
  [links.CREATE_STORY]: () => createStory,
  [links.GUIDE]: () => redirectToGuide(),
  [links.NEW_ARTICLE]: () => toggleItemCreate(),
  [links.SET_LOCATION]: () => redirectToSettingsLocation(),
  [links.NOTIFICATION_SETTINGS]: () => redirectToNotificationPreferences(),
  [links.UPDATE_PROFILE]: () => redirectToSettingsProfile(),
  [links.USER_IMPACT]: () => redirectToUserImpact(),
  [links.USER_PROFILE]: () => showOwnProfile,
  [links.USER_BADGES]: () => redirectToUserBadges(),
  [links.FEED]: () => redirectToStories(),
  [links.CONVERSATIONS]: () => redirectToConversations(),
  [links.WANTED_ALL]: () => redirectToWanted(),
  [links.BORROW_ALL]: () => redirectToBorrow(),
  [links.USER_LEVELS]: (origin) => redirectToLevels(origin),
}

/**
 * These patterns are anchored at both ends, so "article/12/x" fits none of them, "user-article/7"
 * is not taken for "article/7", and the order of the rows is free.
 */
const openersById: [pattern: RegExp, open: (id: number) => Thunk][] = [
  [links.VIEW_ARTICLE, redirectToArticle],
  [links.USER_ARTICLE, redirectToUserArticle],
  [links.PUBLIC_PROFILE, redirectToUserProfile],
]

/** The id in an action, if the pattern matches and the id is one. */
export const idIn = (action: string, pattern: RegExp) => Number(action.match(pattern)?.[1]) || undefined

/** Moves the user to a screen that the service names. */
export const followInternalLink =
  (action: string, origin?: string): Thunk =>
  (dispatch) => {
    // hasOwn keeps inherited names out: a plain lookup of "toString" would find the method of
    // Object.prototype and call it as an opener.
    if (Object.hasOwn(openers, action)) {
      dispatch(openers[action]?.(origin) as Thunk)
      return
    }
    for (const [pattern, open] of openersById) {
      // "article/0" matches its pattern, but Number("0") is falsy, so the id is undefined, the
      // loop goes on and the action ends in the log.
      const id = idIn(action, pattern)
      if (id) return dispatch(open(id))
    }
    log('Unmatched internal link action', action)
  }
