/*
 * Offers two ways forward on a listing for sale: writing to the seller and making an offer. What
 * they do depends on the conversation stored with the listing, so the buttons keep no state of
 * their own.
 */
import {StyleSheet, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {origin, TrackingSection} from '@/analytics/vocabulary'
import {useTexts} from '@/core/i18n/t'
import {redirectToArticleOffer} from '@/navigation/redirects/articles'
import {redirectToMessages, redirectToRequestArticle} from '@/navigation/redirects/conversations'
import {Button} from '@/ui/Button'
import {metrics} from '@/ui/theme/metrics'
import type {ArticleItem} from '../../state/article'
import {getRequestId} from '../../state/requestDecision'
import {RequestBar} from './RequestBar'

/** Leads a buyer to an offer, or to a word with the seller. */
export function OfferButtons({article: {id, conversations}}: {article: ArticleItem}) {
  const t = useTexts('components.requestArticle.offerButtons')
  // Whether there is a request decides both label and target of the first button, which must
  // change together: with an id it opens the existing messages, without one it starts a request.
  const requestId = getRequestId({conversations})
  // No second offer can be made while one is pending or once a pickup is arranged. Without a
  // conversation the state matches neither, so the button stays enabled.
  const hasOffered = ['offer_pending', 'pickup_created'].includes(conversations?.pickupState ?? '')
  return (
    <RequestBar>
      <View style={styles.row}>
        <Button
          variant="tertiary"
          style={styles.message}
          onPress={() => (requestId ? redirectToMessages(requestId) : redirectToRequestArticle(id))}
        >
          {t(requestId ? 'viewMessages' : 'sendMessage')}
        </Button>
        <Button
          disabled={hasOffered}
          event={ANALYTICS_EVENTS.PRESS_REQUEST_ARTICLE}
          eventParams={{article_id: id, article_section: TrackingSection.SELL_PRODUCT, origin: origin.ARTICLE_DETAILS}}
          onPress={() => redirectToArticleOffer(id)}
          style={styles.offer}
        >
          {t('request')}
        </Button>
      </View>
    </RequestBar>
  )
}

/**
 * With `wrap-reverse`, when the row is too narrow, the second button moves above the first, so the
 * offer ends up on top.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap-reverse',
    justifyContent: 'center',
    alignItems: 'center',
    gap: metrics.halfSpacing,
  },
  message: {paddingHorizontal: metrics.halfSpacing},
  offer: {flexGrow: 1, paddingHorizontal: metrics.spacing},
})
