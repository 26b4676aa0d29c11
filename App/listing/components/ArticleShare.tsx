/*
 * Shows a share control for a listing whose status allows it, and on a press logs, sends an
 * analytics event and opens the share modal. The display type chooses both the look drawn by Share
 * and the origin reported.
 */
import {useNavigation} from '@react-navigation/native'
import type {StackNavigationProp} from '@react-navigation/stack'
import {sendEvent} from '@/analytics/facade'
import {logger} from '@/core/log'
import {useSelector} from '@/core/store/hooks'
import {LOADED} from '@/core/store/loadStatus'
import type {RootState} from '@/core/store/types'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import type {ParamList} from '@/navigation/routeParams'
import {getArticle} from '../state/article'
import {ARTICLE_STATUS} from '../state/status'
import {type DisplayType, Share} from './Share'

const log = logger('components:activity-share')

export const allowedStates: readonly string[] = [ARTICLE_STATUS.ACTIVE, ARTICLE_STATUS.PICKUP_ARRANGED]

const origins: Record<DisplayType, string> = {
  button: 'add-article-success-modal',
  link: 'article-details',
  menu: 'user-article',
}

/**
 * Anything not fully loaded counts as deleted, also a listing the store lacks, so the control
 * stays hidden meanwhile. A loaded listing without a status becomes UNKNOWN, which allowedStates
 * does not list.
 */
function listingStatus(state: RootState, id: number) {
  const {loadStatus, status = ARTICLE_STATUS.UNKNOWN} = getArticle(state, id) ?? {}
  return loadStatus === LOADED ? status : ARTICLE_STATUS.DELETED
}

/** Leads to the ways of sharing a listing, as long as there is something to share. */
export function ArticleShare({id, type}: {id: number; type: DisplayType}) {
  const navigation = useNavigation<StackNavigationProp<ParamList>>()
  const status = useSelector((state) => listingStatus(state, id))
  if (!allowedStates.includes(status)) return null

  const share = () => {
    const origin = origins[type]
    log('PRESS_SHARE_ARTICLE', {origin})
    sendEvent('PRESS_SHARE_ARTICLE', {origin})
    navigation.push(ROUTE_NAMES.MODAL_SHARE_ARTICLE, {articleId: id})
  }
  return <Share type={type} share={share} />
}
