/*
 * Works out from the store whether a listing's picture needs a band, and draws it with a text or a
 * countdown. The values are gathered once by getBadgeValues and then feed the label, the colour
 * and the two requests for data not loaded yet. The requests come before the early return, because
 * hooks must run on every render.
 */
import {StyleSheet, View} from 'react-native'
import {shallowEqual} from 'react-redux'
import {useFetchConversation} from '@/conversations/state/useFetchConversation'
import {useTranslator} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {navigationService} from '@/navigation/navigationService'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {Text} from '@/ui/Text'
import {Time} from '@/ui/Time'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {getBadgeLabel, getBadgeStatus, getBadgeValues, isCollected} from '../state/articleBadge'
import {useFetchArticle} from '../state/useArticle'

const {yellow, grey, blue} = metrics.colors

/**
 * A status without an entry here has no colour of its own and falls through to the check for
 * collected listings.
 */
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
  // Compared field by field, so a new object with equal fields does not draw the band again.
  const values = useSelector((state) => getBadgeValues(state, id, conversationId), shallowEqual)

  useFetchArticle(id, !values.isArticleLoaded)
  useFetchConversation(conversationId, !values.isConversationLoaded)

  const isBrowsing = navigationService.isCurrentRoute(ROUTE_NAMES.MAIN_BROWSE)
  // The label is a text, an object whose liveAt feeds the countdown, or nothing, in which case no
  // band is drawn.
  const label = getBadgeLabel(values, {isBrowsing, pickupStatusVisible}, t)
  if (!label) return null
  // The status colour wins over the collected one: a collected listing with status offer_pending
  // gets the primary colour, not yellow.
  const background = BACKGROUNDS[getBadgeStatus(values) ?? ''] ?? (isCollected(values) ? yellow : undefined)
  return (
    <View style={[styles.band, {backgroundColor: background}]}>
      {typeof label === 'string' ? (
        // White on yellow would be hard to read.
        <Text
          color={background === yellow ? 'dark' : 'white'}
          weight="medium"
          size="xsmall"
          align="center"
          style={styles.label}
        >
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
  label: {lineHeight: 14},
  countdown: {color: metrics.colors.white, textAlign: 'center'},
})
