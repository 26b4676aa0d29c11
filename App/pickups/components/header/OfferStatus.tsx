/*
 * Puts the pickup state of a conversation into a short label, or renders nothing when there is
 * none to show. Acceptance is told to both sides, whereas a pending or declined offer is labelled
 * for the seller.
 */
import {readConversations} from '@/conversations/state/conversations'
import {pickupStates} from '@/conversations/state/values'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {Text} from '@/ui/Text'

const {OFFER_PENDING, OFFER_DECLINED, PICKUP_CREATED} = pickupStates

/** How the offer in a conversation stands. Buyers see the rest from their button. */
export function OfferStatus({conversationId, isSeller}: {conversationId: number; isSeller: boolean}) {
  const t = useTexts('components.messageThread.offerStatus')
  const pickupState = useSelector((state) => readConversations(state, 'items', conversationId, 'pickupState'))
  // Acceptance is checked first because it does not depend on the side. A buyer with a pending
  // offer falls through to undefined.
  const label = () => {
    if (pickupState === PICKUP_CREATED) return t('offerAccepted')
    if (isSeller && pickupState === OFFER_PENDING) return t('offerPending')
    return isSeller && pickupState === OFFER_DECLINED ? t('offerDeclined') : undefined
  }
  const text = label()
  return text ? (
    <Text size="xsmall" weight="medium">
      {text}
    </Text>
  ) : null
}
