/*
 * Carries a press from the button's type to its finished work. Links are dispatched and left to
 * themselves, whereas internal actions and requests are awaited, so the promise that the hook
 * hands to useOneAtATime lasts as long as they do.
 */
import {fetchMessages} from '@/conversations/state/fetchMessages'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import type {Thunk} from '@/core/store/types'
import {tellFailure} from '@/core/tellFailure'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {redirectToExternalUrl} from '../redirects/external'
import {runInternalAction} from './internalActions'
import {followInternalLink} from './internalLinks'
import {customApiCall} from './requests'
import {ACTION_BUTTON_PROTOCOL, type ActionButtonPress, withoutOneTimeCodes} from './specs'

const log = logger('app:hooks:action-button')

const handleApiRequest =
  ({endpoint, method, conversationId}: ActionButtonPress): Thunk<Promise<void>> =>
  async (dispatch) => {
    // Without an endpoint or a method there is no request to build, so the press ends silently and
    // no messages are loaded.
    if (!endpoint || !method) return
    try {
      await dispatch(customApiCall(endpoint, method))
    } catch (failure) {
      log('Error making custom api call', failure)
      tellFailure(failure)
    }
    if (!conversationId) return
    // The call may have changed the conversation, even one that was reported as failed.
    await dispatch(fetchMessages(conversationId)).catch((failure) => log('Failed fetching messages', failure))
  }

/** What a press of a server-driven button does. Completes when its work is done; never rejects. */
export const pressActionButton =
  (press: ActionButtonPress): Thunk<Promise<void>> =>
  async (dispatch) => {
    const {type, action = '', origin} = press
    // An action can contain a sign-in token or an invitation code, so it is shortened first:
    // "conversation-invite/k3j" is logged as "conversation-invite".
    log('Pressed', type, withoutOneTimeCodes(action))
    switch (type) {
      case ACTION_BUTTON_PROTOCOL.URL:
        // The press counts as done once the redirect is dispatched; the link itself may open
        // later.
        dispatch(redirectToExternalUrl(action))
        break
      case ACTION_BUTTON_PROTOCOL.INTERNAL_NAVIGATE:
        dispatch(followInternalLink(action, origin))
        break
      case ACTION_BUTTON_PROTOCOL.INTERNAL_ACTION:
        // Takes the whole press, since a rating needs its value and conversation, and an
        // invitation its badge.
        await dispatch(runInternalAction(press))
        break
      case ACTION_BUTTON_PROTOCOL.API_REQUEST:
        await dispatch(handleApiRequest(press))
        break
      default:
        log('Action type not handled', type)
    }
  }

/** For whatever draws a server-driven button itself. */
export function useActionButton(press: ActionButtonPress) {
  const dispatch = useDispatch()
  return {handlePress: useOneAtATime(() => dispatch(pressActionButton(press)))}
}
