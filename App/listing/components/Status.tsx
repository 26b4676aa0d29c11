import {useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {shallowEqual} from 'react-redux'
import {fetchConversation} from '@/conversations/state/fetchConversation'
import {useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {RootState} from '@/core/store/types'
import {navigationService} from '@/navigation/navigationService'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {Text} from '@/ui/Text'
import {Time} from '@/ui/Time'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {getBadgeLabel, getBadgeStatus, getBadgeValues, isCollected} from '../state/articleBadge'
import {useFetchArticle} from '../state/useArticle'

const log = logger('app:components:article-image:status')

const {yellow, grey, blue} = metrics.colors

const BACKGROUNDS: Partial<Record<string, string>> = {
  pickup_arranged: yellow,
  inactive: grey,
  offer_pending: colors.core.primary,
  offer_declined: grey,
  expired: grey,
  pending: blue,
}

interface StatusProps {
  id: number
  /** Whose offer or pickup the badge tells. */
  conversationId?: number
  /** Also tells of pickups arranged outside this conversation. */
  pickupStatusVisible?: boolean
}

/** A band across a listing's picture when it is not simply to be had: gone, unlisted, live soon, an offer made… */
export function Status({id, conversationId, pickupStatusVisible}: StatusProps) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const values = useSelector((state: RootState) => getBadgeValues(state, id, conversationId), shallowEqual)

  useFetchArticle(id, !values.isArticleLoaded)
  const isConversationMissing = !values.isConversationLoaded
  useEffect(() => {
    if (!isConversationMissing || !conversationId) return
    dispatch(fetchConversation(conversationId)).catch((failure: unknown) => log('Failed to load a handover', failure))
  }, [dispatch, conversationId, isConversationMissing])

  const isBrowsing = navigationService.isCurrentRoute(ROUTE_NAMES.MAIN_BROWSE)
  const label = getBadgeLabel(values, {isBrowsing, pickupStatusVisible}, t)
  if (!label) return null
  const background = BACKGROUNDS[getBadgeStatus(values) ?? ''] ?? (isCollected(values) ? yellow : undefined)
  return (
    <View style={[styles.band, {backgroundColor: background}]}>
      {typeof label === 'string' ? (
        <Text color="white" weight="medium" size="xsmall" align="center" style={styles.label}>
          {label}
        </Text>
      ) : (
        <Time liveIn style={styles.countdown}>
          {label.liveAt}
        </Time>
      )}
    </View>
  )
}

const {halfSpacing, quarterSpacing, borderRadius} = metrics

const styles = StyleSheet.create({
  band: {
    alignSelf: 'stretch',
    margin: halfSpacing,
    paddingVertical: quarterSpacing,
    paddingHorizontal: quarterSpacing,
    borderRadius: borderRadius.small,
  },
  // White on yellow needs the help of a shadow.
  label: {
    lineHeight: 14,
    textShadowColor: 'rgba(0,0,0,0.35)',
    textShadowRadius: 2,
    textShadowOffset: {width: 0, height: 1},
  },
  countdown: {color: metrics.colors.white, textAlign: 'center'},
})
