/*
 * Turns an action string from the service into a piece of work and runs it. runInternalAction
 * passes the press to workOf, which compares the action with the protocol's patterns and returns
 * the matching thunk, or undefined, which is just logged. Each handler deals with a failed request
 * itself, by a log line, a message to the user or silence, so whoever awaits the work gets no
 * rejection from it.
 */
import {acceptConversationInvite} from '@/conversations/state/acceptConversationInvite'
import {t} from '@/core/i18n/t'
import {logger} from '@/core/log'
import type {RootState, Thunk} from '@/core/store/types'
import {tellFailure} from '@/core/tellFailure'
import {alert} from '@/platform/alert'
import {share} from '@/platform/share'
import {rateUser} from '@/profiles/state/rateUser'
import {readBadges} from '@/progress/state/badges'
import {redirectToExternalUrl} from '../redirects/external'
import {redirectToUserBadges} from '../redirects/profile'
import {idIn} from './internalLinks'
import {inviteAFriend, magicAccessTokenFetch, sendCustomUserEvent} from './requests'
import {ACTION_BUTTON_PROTOCOL, type ActionButtonPress} from './specs'

const log = logger('app:hooks:action-button')

const actions = ACTION_BUTTON_PROTOCOL.internalAction
const texts = 'components.conversations.actionButton'

export const CUSTOM_USER_EVENT_TRACKERS = ['airship', 'mixpanel'] as const

type Work = Thunk<Promise<void>>

/** Takes the user, signed in, to an outside web application. The token stands in nothing but the opened link. */
const handleApplicationAccessToken =
  (name: string, path: string): Work =>
  async (dispatch) => {
    try {
      const {base_uri, token} = await dispatch(magicAccessTokenFetch(name))
      // The path may bring its own query: "jobs/list?kind=van" continues with "&lmtfi=", while
      // "jobs" starts a query with "?lmtfi=". The token is encoded so that a "&" or "+" in it
      // stays part of its value.
      const joint = path.includes('?') ? '&' : '?'
      dispatch(redirectToExternalUrl(`${base_uri}/${path}${joint}lmtfi=${encodeURIComponent(token)}`))
    } catch (failure) {
      log('Error redirecting to application', name, failure)
      tellFailure(failure)
    }
  }

function invitation(state: RootState, badgeId?: number | string) {
  // A badge that is unknown, not earned or without share content falls through to the general
  // invitation, as does a press without a badge.
  const ownWords = badgeId && readBadges(state, 'items', badgeId)?.earned?.socialShareContent
  if (ownWords) return {title: '', message: ownWords}
  return {title: t(`${texts}.inviteFriend.header`), message: t(`${texts}.inviteFriend.message`)}
}

const handleInviteFriend =
  (badgeId?: number | string): Work =>
  async (dispatch, getState) => {
    try {
      // A dismissed share sheet ends the work here, so no invitation is recorded. The move to the
      // badges comes before the request, so it neither waits for the service nor depends on its
      // answer.
      if ((await share(invitation(getState(), badgeId))) !== 'shared') return
      if (badgeId) dispatch(redirectToUserBadges())
      await dispatch(inviteAFriend())
    } catch (failure) {
      log('Failed inviting a friend', failure)
    }
  }

const handleUserRate =
  (userId: number, {value, conversationId}: ActionButtonPress): Work =>
  async (dispatch) => {
    // A failed rating takes its banner away by itself.
    await dispatch(rateUser(userId, Number(value), conversationId)).catch(() => undefined)
  }

const handleConversationInvite =
  (uid: string): Work =>
  async (dispatch) => {
    log('Accepting conversation invite')
    try {
      await dispatch(acceptConversationInvite(uid))
    } catch (failure) {
      log('Failed accepting conversation invite', failure)
      alert(t(`${texts}.conversationInvite.error`))
    }
  }

const handleCustomEvent =
  (event: string): Work =>
  async (dispatch) => {
    try {
      await dispatch(sendCustomUserEvent(event, CUSTOM_USER_EVENT_TRACKERS))
      alert(t('global.actionButton.genericSuccess'))
    } catch (failure) {
      log('Failed sending custom event', failure)
      alert(t('global.actionButton.genericError'))
    }
  }

/**
 * The patterns start at the beginning of the action and begin differently, so at most one fits and
 * their order does not decide the result.
 */
function workOf(press: ActionButtonPress): Work | undefined {
  const {action = ''} = press
  // "lmtfi-token/hub/jobs/list" gives the application "hub" and the path "jobs/list", as only the
  // name must be free of slashes.
  const [, application, path = ''] = action.match(actions.APPLICATION_ACCESS) ?? []
  if (application) return handleApplicationAccessToken(application, path)
  if (action === actions.INVITE_FRIEND) return handleInviteFriend(press.badgeId)
  const ratedUser = idIn(action, actions.USER_RATE)
  // idIn treats zero as no id, so "user-rate/0" matches nothing further down either and is logged
  // as not handled.
  if (ratedUser) return handleUserRate(ratedUser, press)
  const invite = action.match(actions.CONVERSATION_INVITE)
  // The match is tested, not the captured code, because the pattern also accepts an empty one:
  // "conversation-invite/" still reaches the handler and can end in its alert.
  if (invite) return handleConversationInvite(invite[1] ?? '')
  const event = action.match(actions.CUSTOM_USER_EVENT)?.[1]
  return event ? handleCustomEvent(event) : undefined
}

/** Does what the service asks for inside the app. */
export const runInternalAction =
  (press: ActionButtonPress): Work =>
  async (dispatch) => {
    const work = workOf(press)
    if (work) await dispatch(work)
    else log('Internal action not handled', press.action)
  }
