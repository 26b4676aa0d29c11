import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {origin} from '@/analytics/vocabulary'
import {fetchConversations} from '@/conversations/state/fetchConversations'
import {setArticle} from '@/conversations/state/filters'
import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'
import {cloneArticle} from '@/creation/state/cloneArticle'
import {setEditable} from '@/creation/state/setEditable'
import {getArticle} from '@/listing/state/article'
import {paymentTypes} from '@/listing/state/paymentTypes'
import {Section} from '@/listing/state/sections'
import type {ArticleStatus} from '@/listing/state/status'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import {navigationService} from '@/navigation/navigationService'
import {redirectToArticleEdit} from '@/navigation/redirects/articles'
import {redirectToConversations} from '@/navigation/redirects/conversations'
import {redirectToFlipToFreeBanner} from '@/navigation/redirects/modals'
import {updateArticle} from '@/pickups/state/updateArticle'
import {declinePendingOffers} from './declinePendingOffers'

const log = logger('app:scenes:user-articles:hooks')

/** Opens the form with a listing, which is listed again when it is saved. */
export const editListing =
  (id: number): Thunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(setEditable(id))
    redirectToArticleEdit(id)
  }

/** Copies a listing and opens the form with the copy. */
export const copyListing =
  (id: number): Thunk<Promise<void>> =>
  async (dispatch) => {
    // Whoever has gone elsewhere meanwhile is not called back.
    const isStillThere = navigationService.watchFront()
    const newId = await dispatch(cloneArticle(id))
    if (!isStillThere()) return
    await dispatch(setEditable(newId, true))
    redirectToArticleEdit(newId)
  }

export const changeStatus =
  (id: number, status: ArticleStatus): Thunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const listing = getArticle(getState(), id)
    const paymentType = listing?.value?.paymentType
    return dispatch(
      updateArticle(id, {
        status,
        section: listing?.section,
        // A section without a payment type would make the listing free.
        ...(paymentType && paymentType !== paymentTypes.NO_PAYMENT_TYPE && {payment_type: paymentType}),
        subcategory: subcategoryFromArticle(listing),
        tracking: {origin: origin.USER_ARTICLES},
        showBanner: true,
      }),
    )
  }

/** Gives away what was for sale. As long as offers are pending, it stays for sale. */
export const flipToFree =
  (id: number): Thunk<Promise<void>> =>
  async (dispatch) => {
    const isStillThere = navigationService.watchFront()
    await dispatch(declinePendingOffers(id))
    const free = {section: Section.PRODUCT, payment_type: paymentTypes.NO_PAYMENT_TYPE, price: 0}
    await dispatch(updateArticle(id, {...free, last_listed: new Date().toISOString()}))
    if (isStillThere()) redirectToFlipToFreeBanner()
    MixPanel.trackWithProperties(ANALYTICS_EVENTS.PRESS_CONFIRM_FLIP_TO_FREE, {article_id: id})
  }

/** Opens the inbox with the conversations about a listing. */
export const showConversations =
  (id: number): Thunk =>
  (dispatch) => {
    dispatch(setArticle(id))
    dispatch(fetchConversations()).catch((failure) => log('Failed to load the conversations', failure))
    redirectToConversations()
  }
