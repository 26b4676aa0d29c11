/*
 * Turns the code of a refused request into what the user gets to see: nothing, an alert made for
 * that code, or the general failure message. `requestListing.ts` dispatches this thunk from its
 * catch block, so whatever was thrown arrives here as `code`; hence its type is `unknown`. The
 * alerts that offer a way on lead to the listing or to the user's own profile.
 */
import {ERROR_CODES} from '@/core/api/errorCodes'
import {t} from '@/core/i18n/t'
import type {Thunk} from '@/core/store/types'
import {tellFailure} from '@/core/tellFailure'
import {fetchArticle} from '@/listing/state/fetchArticlesById'
import {redirectToArticle} from '@/navigation/redirects/articles'
import {redirectToUserProfile} from '@/navigation/redirects/profile'
import {alert} from '@/platform/alert'
import {getAccountId} from '@/profiles/state/account'

const {article, message, user} = ERROR_CODES

/** Says why a listing could not be asked for, by the code with which that was refused. */
export const tellRequestFailure =
  (articleId: number, code: unknown): Thunk =>
  (dispatch, getState) => {
    const tellAboutListing = (name: 'articleNotActive' | 'requestedOwnArticle') => {
      // Not awaited: the alert opens at once while the listing is loaded anew, since the refusal
      // may tell more than the stored copy does.
      dispatch(fetchArticle(articleId))
      alert(t(`components.messageThread.${name}.title`), undefined, [
        {text: t(`components.messageThread.${name}.button`), onPress: () => void redirectToArticle(articleId)},
      ])
    }
    switch (code) {
      // The screen that verifies the phone number has opened.
      case user.NOT_VERIFIED:
        return
      case user.SUSPENDED:
        return alert('', t('components.messageThread.userSuspended'))
      case article.NOT_ACTIVE:
        return tellAboutListing('articleNotActive')
      case article.REQUESTED_OWN_ARTICLE:
        return tellAboutListing('requestedOwnArticle')
      case message.PRECONDITIONS:
        return alert(
          t('components.messageThread.preconditionsError.title'),
          t('components.messageThread.preconditionsError.body'),
          [
            {
              text: t('components.messageThread.preconditionsError.button.profile'),
              // The account is read when the button is pressed, not when the alert opens.
              onPress: () => void redirectToUserProfile(getAccountId(getState()) ?? ''),
            },
            {text: t('components.messageThread.preconditionsError.button.close'), style: 'cancel'},
          ],
        )
      default:
        // The cases match by strict equality, so a thrown `Error` object ends up here just like an
        // unlisted code.
        return tellFailure()
    }
  }
