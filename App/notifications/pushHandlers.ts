import {t} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {store} from '@/core/store/store'
import type {Thunk} from '@/core/store/types'
import {browseSceneView} from '@/discovery/state/activeView'
import {reload} from '@/discovery/state/articleLists'
import {fetchComments} from '@/forum/state/fetchComments'
import {fetchStory} from '@/forum/state/fetchStory'
import {getSceneViewFromNewArticleNotification} from '@/listing/state/kinds'
import {redirectToArticle, redirectToBrowse} from '@/navigation/redirects/articles'
import {redirectToEventDetails, redirectToStory} from '@/navigation/redirects/community'
import {redirectToBadgesSuccessModal} from '@/navigation/redirects/modals'
import {alert} from '@/platform/alert'
import {isIOS} from '@/platform/checks'
import type {PushData} from '@/platform/pushMessaging/types'
import {celebrateBadges} from '@/progress/state/celebrate'
import {fetchAchievableBadges} from '@/progress/state/fetchBadges'
import {Toast} from '@/ui/Toast'

const log = logger('app:services:push-notifications:handlers')

/** What a push told of. `isOpened` says that the user has tapped it, and wants to see that. */
export interface Push {
  data: PushData
  isOpened: boolean
}

/** Nobody waits for these, and one that fails changes nothing on screen. */
const load = (request: Thunk<Promise<unknown>>) =>
  void store.dispatch(request).catch((failure: unknown) => log('Failed to load what a push told of', failure))

/** Values arrive as texts, lists as JSON. */
const listIn = (value: unknown): unknown => (typeof value === 'string' ? JSON.parse(value) : value)

/** Opens the one new listing, or the section that has several. */
export function handleNewArticles({data: {filter, article_id}, isOpened}: Push) {
  if (!filter || !isOpened) return
  log('Handling new articles', filter)
  const sceneView = getSceneViewFromNewArticleNotification(listIn(filter) as string[])
  // Another section loads as it comes into view.
  const isShown = browseSceneView(store.getState()) === sceneView
  if (article_id) redirectToArticle(String(article_id), true)
  else store.dispatch(redirectToBrowse({sceneView}))
  if (isShown) load(reload(sceneView))
}

/** Opens the post that somebody has commented on, or quietly brings it up to date. */
export function handleStories({data: {story_id}, isOpened}: Push) {
  const id = Number.parseInt(String(story_id), 10)
  log('Handling new stories', id)
  if (isOpened) {
    redirectToStory(id)
    return
  }
  load(fetchStory(id))
  load(fetchComments(id))
}

/** Whoever has tapped it wants to see the new badges now; anybody else is not disturbed. */
export function handleNewBadges({data: {ids}, isOpened}: Push) {
  log('Handling new badges', ids)
  const badgeIds = listIn(ids)
  if (isOpened) redirectToBadgesSuccessModal({badgeIds})
  else if (Array.isArray(badgeIds)) load(celebrateBadges(badgeIds.map(Number)))
  load(fetchAchievableBadges())
}

export function handleEvents({data: {article_id, occurrence_id}, isOpened}: Push) {
  log('Handling event notification', article_id, occurrence_id)
  if (!isOpened || !article_id || !occurrence_id) return
  redirectToEventDetails({articleId: String(article_id), occurrenceId: String(occurrence_id)})
}

export const handleTestNotification = () => alert(t('services.pushNotifications.testNotification'))

/** Other systems show the notification themselves while the app is in front. */
export function sendToastNotification(text?: string) {
  if (text && isIOS()) Toast.show({type: 'successToast', text1: text, isAtTop: true})
}
