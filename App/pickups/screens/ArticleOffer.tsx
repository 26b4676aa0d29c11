/*
 * Lets a buyer offer a price for a listing and, on first contact, requires a note to the seller.
 * Form reads the listing, takes the currency from useCurrency and the conversation from
 * useRequest, and checks the input before dispatching articleOffer. A successful offer leads on to
 * the conversation screen; a failed one leaves the form filled in with a notice.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {TrackingSection} from '@/analytics/vocabulary'
import {getConversation} from '@/conversations/state/conversations'
import {pickupStates} from '@/conversations/state/values'
import {conversionOf, GBP, getCurrencies} from '@/core/format/money'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {AboutArticle} from '@/listing/components/details/AboutArticle'
import type {ArticleItem} from '@/listing/state/article'
import {getRequestId} from '@/listing/state/requestDecision'
import {useArticle} from '@/listing/state/useArticle'
import {redirectFromOffer} from '@/navigation/redirects/conversations'
import {useParams} from '@/navigation/routeParams'
import {useOnceInFront} from '@/navigation/useOnceInFront'
import {Button} from '@/ui/Button'
import {EXCLAMATION_CIRCLE_RED} from '@/ui/images'
import {AboveKeyboard} from '@/ui/KeyboardSafeView'
import {Layout} from '@/ui/Layout'
import {NoticeMessage} from '@/ui/NoticeMessage'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {ArticleHeaderCard} from '../components/header/ArticleHeaderCard'
import {ArticleCollectionNotes, ArticleOfferPrice} from '../components/offer/OfferInputs'
import {articleOffer} from '../state/articleOffer'
import {formatPrice, formatPriceToString, isPriceValid} from '../state/offerPrice'

/** The listing's currency; pounds where the app does not know it. */
function useCurrency(value: ArticleItem['value']) {
  const {t} = useTranslator()
  const currencies = getCurrencies(t)
  return value?.currency && value.currency in currencies
    ? currencies[value.currency as keyof typeof currencies]
    : currencies[GBP]
}

/** The buyer's conversation about a listing. Without one, or with nothing arranged in it, an offer is a first contact. */
function useRequest(listing?: ArticleItem) {
  const requestId = getRequestId(listing)
  const pickupState = listing?.conversations?.pickupState
  // The conversation in the store wins over the copy inside the listing, which serves until the
  // conversation is loaded.
  const latest = useSelector((state) => getConversation(state, requestId)?.pickupState) ?? pickupState
  // With no request id the offer is a first contact. With an id, only PICKUP_NONE makes it one; an
  // id whose state is still unknown does not.
  return {conversationId: requestId ?? null, isFirstContact: !requestId || latest === pickupStates.PICKUP_NONE}
}

function Form({id}: {id: number}) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const listing = useArticle(id)
  const {conversationId, isFirstContact} = useRequest(listing)
  const {code, symbol} = useCurrency(listing?.value)
  // Until the buyer types something, the field holds what the seller asks for.
  const [typed, setTyped] = useState<string>()
  const asked = listing?.value?.price
  // Only undefined falls back to the asking price. A buyer who clears the field has typed an empty
  // string, which stays empty instead of bringing the asking price back. The field is also empty
  // while the listing has no price.
  const price = typed ?? (asked === undefined ? '' : formatPriceToString(asked, conversionOf(code)))
  const [note, setNote] = useState('')
  const [errors, setErrors] = useState({price: false, note: false})
  const [isLoading, setLoading] = useState(false)
  const [hasFailed, setFailed] = useState(false)

  const onceInFront = useOnceInFront()
  const handleArticleOffer = useOneAtATime(async () => {
    // The note is checked only on first contact, where its field is shown. Trimming makes a note
    // of spaces count as missing.
    const found = {price: !isPriceValid(price, code), note: isFirstContact && !note.trim()}
    // Both results are stored before returning, so a bad price and a missing note are marked
    // together, and a correct entry clears its old mark.
    setErrors(found)
    if (found.price || found.note) return
    setLoading(true)
    // Removes the notice of an earlier failure before the next attempt.
    setFailed(false)
    const offer = {
      articleId: id,
      conversationId,
      offeredPrice: formatPrice(price, code),
      currency: listing?.value?.currency,
    }
    // Outside first contact the note is passed as undefined, even if something was typed earlier.
    // A falsy result moves nowhere. The second handler takes the rejection, so the await does not
    // throw and the loading flag below is reset after a failure too.
    await dispatch(articleOffer(offer, isFirstContact ? note : undefined)).then(
      (offeredIn) => offeredIn && onceInFront(() => redirectFromOffer(offeredIn)),
      () => setFailed(true),
    )
    setLoading(false)
  })
  return (
    <AboveKeyboard>
      <ArticleHeaderCard id={id} showPrice isOfferScreen />
      <Layout.Scroll
        style={styles.scroll}
        contentContainerStyle={styles.form}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <ArticleOfferPrice
          symbol={symbol}
          value={price}
          onChangeText={(text) => {
            setTyped(text)
            // Editing clears the mark on this field alone; the note keeps its own until it is
            // edited or the form is submitted again.
            setErrors({...errors, price: false})
          }}
          hasError={errors.price}
        />
        {isFirstContact && (
          <ArticleCollectionNotes
            sellerId={listing?.userId ?? undefined}
            times={listing?.collectionNotes}
            value={note}
            onChangeText={(text) => {
              setNote(text)
              setErrors({...errors, note: false})
            }}
            hasError={errors.note}
          />
        )}
        <NoticeMessage
          icon={EXCLAMATION_CIRCLE_RED}
          text={t('global.error.article.cannotSubmit')}
          color={metrics.colors.darkErrorRed}
          backgroundColor={colors.system.errorForeground}
          isVisible={hasFailed}
        />
        <Button
          disabled={isLoading}
          event={ANALYTICS_EVENTS.PRESS_REQUEST_TO_BUY}
          eventParams={{
            article_id: id,
            article_section: TrackingSection.SELL_PRODUCT,
            offer_price: price,
            offer_currency: listing?.value?.currency,
          }}
          onPress={handleArticleOffer}
        >
          {t('scenes.articleOffer.button')}
        </Button>
      </Layout.Scroll>
    </AboveKeyboard>
  )
}

/** Lets a buyer name a price for a listing. */
export function ArticleOffer() {
  // AboutArticle wraps the form and gets the same id, which Form also uses for reading the listing
  // and for the offer.
  const {id} = useParams('ArticleOffer')
  return (
    <AboutArticle id={id}>
      <Form id={id} />
    </AboutArticle>
  )
}

const styles = StyleSheet.create({scroll: {flex: 1}, form: {padding: metrics.spacing}})
