/*
 * Offers buyers the way to the page where they name a price, from the header card or from the
 * thread. The listing's status and the conversation's pickup state together decide whether the
 * button is there, whether it can be pressed and what it says. The header checks ownership and
 * kind before it renders the button, and BuyersOffer does the same for the thread.
 */
import {StyleSheet} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {origin, TrackingSection} from '@/analytics/vocabulary'
import {readConversations} from '@/conversations/state/conversations'
import {type PickupState, pickupStates} from '@/conversations/state/values'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {getArticle, readArticles} from '@/listing/state/article'
import {isSell} from '@/listing/state/kinds'
import {EXPIRED, INACTIVE, PICKUP_ARRANGED} from '@/listing/state/status'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import {redirectToArticleOffer} from '@/navigation/redirects/articles'
import {Button} from '@/ui/Button'
import {metrics} from '@/ui/theme/metrics'

/**
 * Typed as unknown so that includes accepts a status that is undefined, which matches none of
 * these and leaves the button visible.
 */
const GONE: readonly unknown[] = [INACTIVE, EXPIRED, PICKUP_ARRANGED]
const {OFFER_PENDING, PICKUP_CREATED, OFFER_DECLINED, PICKUP_DELETED} = pickupStates
/**
 * After a declined offer or a deleted pickup, the button speaks of a new offer.
 */
const AGAIN: readonly unknown[] = [OFFER_DECLINED, PICKUP_DELETED]

/**
 * Without a conversationId there is no thread to take a pickup state from.
 */
interface InThread {
  articleId: number
  conversationId?: number
}

interface OfferButtonProps extends InThread {
  /** It stands in the listing's card above the thread, and not in the thread itself. */
  isHeader: boolean
}

/** While an offer waits for its answer, only the header still shows the button. */
const isHidden = (state: PickupState | undefined, isHeader: boolean) =>
  state === PICKUP_CREATED || (state === OFFER_PENDING && !isHeader)

/** Lets buyers name their price. */
export function OfferButton({articleId, conversationId, isHeader}: OfferButtonProps) {
  const t = useTexts('components.messageThread.offerButton')
  const status = useSelector((state) => readArticles(state, 'items', articleId, 'status'))
  // A hook cannot be skipped, so without a conversation the lookup is made with 0.
  const pickupState = useSelector((state) => readConversations(state, 'items', conversationId ?? 0, 'pickupState'))
  // An accepted offer hides the button in both places. A pending one hides it in the thread, while
  // the header keeps it but disabled.
  if (GONE.includes(status) || isHidden(pickupState, isHeader)) return null
  return (
    <Button
      size="small"
      disabled={pickupState === OFFER_PENDING}
      event={ANALYTICS_EVENTS.PRESS_REQUEST_ARTICLE}
      eventParams={{
        article_id: articleId,
        article_section: TrackingSection.SELL_PRODUCT,
        origin: isHeader ? origin.CONVERSATION_HEADER : origin.CONVERSATION,
      }}
      onPress={() => redirectToArticleOffer(articleId)}
      style={!isHeader && styles.inThread}
    >
      {t(AGAIN.includes(pickupState) ? 'makeNewOffer' : 'request')}
    </Button>
  )
}

/** The button in the thread itself, for whoever does not own a listing for sale. */
export function BuyersOffer(props: InThread) {
  // The selector returns a boolean, so changes to the listing that leave the answer the same cause
  // no new render. A listing that is not loaded has no isOwner, and the comparison with false then
  // keeps the button away.
  const isShown = useSelector((state) => {
    const listing = getArticle(state, props.articleId)
    return listing?.isOwner === false && isSell(subcategoryFromArticle(listing))
  })
  return isShown ? <OfferButton {...props} isHeader={false} /> : null
}

const styles = StyleSheet.create({inThread: {alignSelf: 'center', marginTop: metrics.oneAndAHalfSpacing}})
