import {StackActions} from '@react-navigation/native'
import {browseDefaultSection} from '@/core/config/featureFlags'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {isBrowse, isMap, SceneView} from '@/listing/state/kinds'
import {navigationService} from '../navigationService'
import {DRAWER_ROUTE_NAMES, ROUTE_NAMES, STACK_NAMES} from '../routeNames'
import {dispatching, log, noOperation, redirect, redirectToTab} from './redirect'

type Id = number | string

const showView = (sceneView: string) =>
  dispatching({type: ACTION_TYPES.ARTICLES_SET_SECTIONS_VIEW, payload: {sceneView}})

export function redirectToSceneView({sceneView = browseDefaultSection()}: {sceneView?: string} = {}) {
  if (isMap(sceneView)) redirect(ROUTE_NAMES.ARTICLES_MAP, {})
  if (isBrowse(sceneView)) redirect(ROUTE_NAMES.BROWSE_TAB, {screen: ROUTE_NAMES.MAIN_BROWSE})
  return showView(sceneView)
}

export const redirectToBrowse = ({sceneView}: {sceneView?: string} = {}) => redirectToSceneView({sceneView})
export const redirectToWanted = () => redirectToBrowse({sceneView: SceneView.BROWSE_WANTED_PRODUCT})
export const redirectToBorrow = () => redirectToBrowse({sceneView: SceneView.BROWSE_BORROW})
export const redirectToMapAll = () => redirectToSceneView({sceneView: SceneView.MAP_ALL})

/** Opens the browse tab whatever the view, unlike `redirectToBrowse`. */
export function redirectToBrowseStack({sceneView = browseDefaultSection()}: {sceneView?: string} = {}) {
  redirectToTab(STACK_NAMES.BROWSE_STACK, ROUTE_NAMES.MAIN_BROWSE, {})
  return showView(sceneView)
}

export const redirectToArticle = (id: Id, fromNotification = false) =>
  redirect(ROUTE_NAMES.ARTICLE_DETAILS, {id, fromNotification})
export const redirectToArticleOffer = (id: Id, fromNotification = false) =>
  redirect(ROUTE_NAMES.ARTICLE_OFFER, {id, fromNotification})
export const redirectToArticlePickupMap = (id: Id) => redirect(ROUTE_NAMES.ARTICLE_PICKUP_LOCATION, {id})
export const redirectToArticleSearch = () => redirect(ROUTE_NAMES.ARTICLE_SEARCH, {})
/** The owner's view of a listing of their own. */
export const redirectToUserArticle = (id: Id) => redirect(ROUTE_NAMES.USER_ARTICLE, {id})

interface NewListing {
  category?: string
  clearData?: boolean
  type?: string
}

export function redirectToArticleCreate({category = 'free_food', clearData = false, type}: NewListing = {}) {
  redirect(ROUTE_NAMES.ARTICLE_CREATE, {})
  return dispatching({type: ACTION_TYPES.ARTICLE_CREATE_OPEN, payload: {category, clearData, type}})
}

export const redirectToArticleCreateType = ({articleCategory = 'free'}: {articleCategory?: string} = {}) =>
  redirect(ROUTE_NAMES.ARTICLE_CREATE_TYPE, {articleCategory})
export const redirectToArticleChooseCollection = () => redirect(ROUTE_NAMES.ARTICLE_CHOOSE_COLLECTION, {})
/** From the form. The form may lie above a first visit to the slots, to which a plain redirect would go back. */
export function redirectToChangeCollection() {
  log(`Opening ${ROUTE_NAMES.ARTICLE_CHOOSE_COLLECTION}`)
  navigationService.dispatch(StackActions.push(ROUTE_NAMES.ARTICLE_CHOOSE_COLLECTION, {allowBackNavigation: true}))
  return noOperation
}
export const redirectToArticleCreateDisclaimer = () => redirect(ROUTE_NAMES.ARTICLE_CREATE_DISCLAIMER, {})
/** From the form, which holds a stored listing if there is an id. */
export const redirectToArticleCreateLocation = (id?: number | string) =>
  redirect(ROUTE_NAMES.ARTICLE_CREATE_LOCATION, {id})
/** The form slice must hold the listing already. */
export const redirectToArticleEdit = (id: Id) => redirect(ROUTE_NAMES.ARTICLE_EDIT, {id})
export const redirectToArticleFoodType = () => redirect(ROUTE_NAMES.ARTICLE_FOOD_TYPE, {})
export const redirectToClaimCollection = () => redirect(ROUTE_NAMES.CLAIM_COLLECTION, {})

/**
 * From an item of the menu the tabs come first, so that going back does not end there, unless something would be lost.
 */
export function redirectToBusinessInformation() {
  const isCovered = !navigationService.isPageInFront(ROUTE_NAMES.MAIN)
  if (!isCovered && !navigationService.hasHeldPage()) redirect(DRAWER_ROUTE_NAMES.TABS, {})
  return redirect(ROUTE_NAMES.BUSINESS_INFORMATION, {})
}
