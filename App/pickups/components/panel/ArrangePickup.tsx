/*
 * Shows the owner of a listing what can be done about a handover in one conversation.
 * ArrangePickup decides whether there is a panel at all, and Panel picks its content from the
 * pickup state and the progress of the handover. Confirming, declining and cancelling are left to
 * the dialogs, while the handover state in the store tells whether steps are running or have
 * stopped. A handover with a step left keeps the panel visible even if the listing would no longer
 * qualify.
 */
import {StyleSheet, View} from 'react-native'
import {getConversation} from '@/conversations/state/conversations'
import type {Conversation} from '@/conversations/state/records'
import {ConversationType, type PickupState, pickupStates} from '@/conversations/state/values'
import {useTranslator} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {type ArticleItem, getArticle} from '@/listing/state/article'
import {isSell} from '@/listing/state/kinds'
import {ACTIVE, INACTIVE, PICKUP_ARRANGED} from '@/listing/state/status'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import {getNextStep, isHandingOver, isOfferReplaced} from '@/pickups/state/handOver'
import {headerText} from '@/pickups/state/panelTexts'
import {getAccountId} from '@/profiles/state/account'
import {useUser} from '@/profiles/state/useUser'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {Cancel} from './Cancel'
import {Confirm} from './Confirm'
import {Decline} from './Decline'
import {ReportNoShow} from './ReportNoShow'
import {Stopped} from './Stopped'

const {OFFER_PENDING, PICKUP_CREATED, PICKUP_REJECTED, PICKUP_DELETED} = pickupStates
/**
 * Typed as unknown so that any status can be looked up. A listing with a status outside this list
 * gets no panel, unless a handover is unfinished.
 */
const STATUSES: readonly unknown[] = [ACTIVE, INACTIVE, PICKUP_ARRANGED]
/** Sellers answer offers: without one there is nothing to arrange, but maybe something to report. */
const isSaleOn = (pickupState?: PickupState) => pickupState === OFFER_PENDING || pickupState === PICKUP_CREATED

/**
 * For a sale the pickup state must be pending, created or deleted. Deleted counts although nothing
 * can be arranged then, because the owner may still have a no-show to report. Other kinds need no
 * offer first.
 */
const canArrange = ({type, pickupState}: Conversation, listing: ArticleItem) =>
  type === ConversationType.STANDARD &&
  STATUSES.includes(listing.status) &&
  (!isSell(subcategoryFromArticle(listing)) || isSaleOn(pickupState) || pickupState === PICKUP_DELETED)

/**
 * The conversation and the listing have been checked by the time these are passed, so the panel
 * need not deal with missing ones.
 */
interface PanelProps {
  conversationId: number
  conversation: Conversation
  articleId: number
  subcategory: string
}

function Panel({conversationId, conversation, articleId, subcategory}: PanelProps) {
  const {t} = useTranslator()
  const {pickupState, participants = []} = conversation
  // The first participant is taken as the other person. Without participants the name is
  // undefined.
  const name = useUser(participants[0])?.firstName
  const isRunning = useSelector((state) => isHandingOver(state, conversationId))
  // While steps run there is a next one too, so the running check has to come first below. A next
  // step with nothing running means that the handover stopped there.
  const stoppedAt = useSelector((state) => getNextStep(state, conversationId)?.name)
  const hasNewPrice = useSelector((state) => isOfferReplaced(state, conversationId))
  const dialog = {articleId, conversationId, subcategory, name}
  // False for a sale whose pickup was deleted: the heading and the answers go, and the report
  // remains.
  const isArrangeable = !isSell(subcategory) || isSaleOn(pickupState)

  // An arranged pickup can just be cancelled. Before that the owner confirms or declines, and
  // after a rejection confirming is still possible but declining again is not. These dialogs are
  // unmounted while a handover runs, so they start with fresh state afterwards.
  const answers =
    pickupState === PICKUP_CREATED ? (
      <Cancel {...dialog} />
    ) : (
      <View style={styles.buttons}>
        <Confirm {...dialog} pickupState={pickupState} />
        {pickupState !== PICKUP_REJECTED && <Decline {...dialog} />}
      </View>
    )
  return (
    <View style={styles.panel}>
      {isArrangeable && (
        <Text size="medium" weight="medium" align="center" hexColor={colors.core.primary}>
          {headerText({pickupState, subcategory, name, t})}
        </Text>
      )}
      {isRunning ? (
        <LoadingSpinner />
      ) : stoppedAt ? (
        <Stopped conversationId={conversationId} step={stoppedAt} name={name} />
      ) : (
        <>
          {hasNewPrice && (
            <Text accessibilityRole="alert" align="center">
              {t('components.arrangePickup.newPrice', {name})}
            </Text>
          )}
          {isArrangeable && answers}
          <ReportNoShow articleId={articleId} conversationId={conversationId} subcategory={subcategory} />
        </>
      )}
    </View>
  )
}

interface ArrangePickupProps {
  articleId: number
  conversationId: number
}

/** With it the owner of a listing settles the handover to the person in a conversation. */
export function ArrangePickup({articleId, conversationId}: ArrangePickupProps) {
  const ownId = useSelector(getAccountId)
  const listing = useSelector((state) => getArticle(state, articleId))
  const conversation = useSelector((state) => getConversation(state, conversationId))
  // Compared inside the selector, so the component renders again when the answer changes and not
  // for each new step.
  const isUnfinished = useSelector((state) => getNextStep(state, conversationId) !== undefined)
  // The store may lack either record, and a listing without a matching owner belongs to somebody
  // else, who gets no panel.
  if (!conversation || !listing || listing.userId !== ownId) return null
  if (!isUnfinished && !canArrange(conversation, listing)) return null
  const subcategory = subcategoryFromArticle(listing)
  return <Panel {...{conversationId, conversation, articleId, subcategory}} />
}

const styles = StyleSheet.create({
  panel: {
    gap: metrics.spacing,
    marginTop: metrics.oneAndAHalfSpacing,
    padding: metrics.spacing,
    borderRadius: metrics.borderRadius.large,
    backgroundColor: colors.tonal.paleLilac_50,
  },
  buttons: {flexDirection: 'row', justifyContent: 'center', gap: metrics.spacing},
})
