/*
 * Builds the menu for a message and asks for confirmation before `deleteMessage` is dispatched.
 * Choosing the option only opens the alert; the request starts from its destructive button.
 */
import type {Translate} from '@/core/i18n/t'
import {tellFailure} from '@/core/tellFailure'
import {alert} from '@/platform/alert'
import type {ActionContext, RouteTable} from '@/reporting/menus/menu'
import {deleteMessage} from './deleteMessage'

export const MessageMenuRoute = {MESSAGE_DELETE: 'message-delete'} as const

const confirmDeletion =
  (t: Translate) =>
  ({meta, dispatch}: ActionContext) => {
    // The cast checks nothing at run time, so whoever opens the menu must put both ids in `meta`.
    const {conversationId, messageId} = meta as {conversationId: number; messageId: number}
    alert(t('components.messageCard.delete.title'), t('components.messageCard.delete.body'), [
      {text: t('components.messageCard.delete.cancel'), style: 'cancel'},
      {
        text: t('components.messageCard.delete.delete'),
        style: 'destructive',
        // Nothing awaits a button press, so a rejected deletion has to be caught here to reach the
        // user.
        onPress: () => void dispatch(deleteMessage(conversationId, messageId)).catch(tellFailure),
      },
    ])
  }

/** The menu of the user's own messages. Those of others have one of reasons to report them. */
export const messageHelper: RouteTable = {
  [MessageMenuRoute.MESSAGE_DELETE]: (t) => ({
    options: [{title: t('components.messageCard.delete.delete'), destructiveButton: true, action: confirmDeletion(t)}],
  }),
}
