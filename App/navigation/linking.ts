/*
 * Connects React Navigation to the app's sources of links: the launch address, campaign links,
 * pushes and addresses that arrive while it runs. Each address ends up in getStateFromPath, which
 * first offers it to actOn, then keeps it for a visitor who is not signed in and tries the
 * redirects. Paths in the link table become a navigation state; the others give undefined, so a
 * redirect is not doubled.
 */
import {getStateFromPath, type LinkingOptions, type ParamListBase} from '@react-navigation/native'
import {Linking} from 'react-native'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import type {Dispatch} from '@/core/store/types'
import {getInitialNotification, listenToPushes} from '@/notifications/pushListeners'
import {dynamicLinks} from '@/platform/dynamicLinks'
import * as inAppBrowser from '@/platform/inAppBrowser'
import {DYNAMIC_LINK_OPEN_TYPE, trackDynamicLink} from './dynamicLinks'
import {getInitialUrl} from './getInitialUrl'
import {keepLink} from './keptLink'
import {getNumber, LINK_PATHS, linkConfig} from './linkPaths'
import {redirectToArticle, redirectToArticleSearch} from './redirects/articles'
import {redirectToMessages} from './redirects/conversations'
import {redirectToLevels, redirectToUserProfile} from './redirects/profile'
import {actOn, soon} from './specialLinks'

const {PRODUCTION_WEB_HOST, STAGING_WEB_HOST} = EnvironmentConfig

export const prefixes = [
  `tavolab://${PRODUCTION_WEB_HOST}/`,
  'tavo:',
  `https://${PRODUCTION_WEB_HOST}/`,
  `https://${STAGING_WEB_HOST}/`,
]

const opensById: [prefix: string, open: (id: number) => unknown][] = [
  [LINK_PATHS.ARTICLES, redirectToArticle],
  [LINK_PATHS.USERS, redirectToUserProfile],
  [LINK_PATHS.CONVERSATIONS, redirectToMessages],
]

const opensByName: Record<string, () => unknown> = {
  [LINK_PATHS.LEVELS]: () => redirectToLevels('deeplink'),
  [LINK_PATHS.SEARCH]: () => redirectToArticleSearch(),
}

/** These screens open by redirect, so they lie above whatever the user has in front. */
function openSpecial(path: string) {
  for (const [prefix, open] of opensById) {
    // "articles/123" gives 123. Another prefix gives false, a missing number undefined and
    // "articles/0" zero, and none of these opens anything.
    const id = path.startsWith(`${prefix}/`) && getNumber(path, prefix)
    if (id) soon(() => open(id))
  }
  // The whole path must equal a key, including its case.
  const open = opensByName[path]
  if (open) soon(open)
}

/**
 * A campaign's link goes before the plain launch address, which is asked for only when there is
 * none.
 */
async function findInitialUrl(dispatch: Dispatch) {
  soon(getInitialNotification)
  const link = await dynamicLinks.getInitialLink()
  if (!link) return getInitialUrl()
  trackDynamicLink(DYNAMIC_LINK_OPEN_TYPE.FIRST, link, dispatch)
  return link.url
}

function subscribe(listener: (url: string) => void, dispatch: Dispatch) {
  const stopDynamicLinks = dynamicLinks.onLink((link) => {
    trackDynamicLink(DYNAMIC_LINK_OPEN_TYPE.REOPEN, link, dispatch)
    listener(link.url)
  })
  listenToPushes(listener)
  const subscription = Linking.addEventListener('url', async ({url}) => {
    // The listener waits for this, so that the page inside the app is gone before the link's
    // screen opens.
    await inAppBrowser.close()
    listener(url)
  })
  return () => {
    stopDynamicLinks()
    subscription.remove()
  }
}

const config = linkConfig()

/** Opens links from e-mails, web pages, campaigns and pushes. */
export const linking = (dispatch: Dispatch): LinkingOptions<ParamListBase> => ({
  prefixes,
  config,
  getInitialURL: () => findInitialUrl(dispatch),
  subscribe: (listener) => subscribe(listener, dispatch),
  getStateFromPath(path, options) {
    if (!actOn(path, dispatch)) {
      dispatch(keepLink(path))
      openSpecial(path)
    }
    // The query is cut off, or React Navigation would turn it into params of the screen:
    // "user-badges?utm=x" is looked up as "user-badges".
    return getStateFromPath(path.split('?')[0] ?? '', options)
  },
})
