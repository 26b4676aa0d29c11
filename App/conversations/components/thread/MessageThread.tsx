/*
 * Puts together the screen of an open conversation: the listing's header, the list of messages and
 * the field for writing. The list is inverted, so its data runs from newest to oldest, its header
 * component lies at the bottom and its footer at the top. That is why Newest is passed as the
 * header and Oldest as the footer, and why reaching the end loads older messages. useThread
 * supplies the entries and the loading state, and useNewestEnd holds the list's handle to scroll
 * it.
 */
import {useEffect, useMemo, useRef} from 'react'
import {Keyboard, StyleSheet, View} from 'react-native'
import {getConversation, readConversations} from '@/conversations/state/conversations'
import {getUnsent} from '@/conversations/state/outbox'
import type {ThreadEntry} from '@/conversations/state/thread'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {NOT_FOUND} from '@/core/store/loadStatus'
import {getArticle} from '@/listing/state/article'
import {isSell} from '@/listing/state/kinds'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import {ArticleHeaderCard} from '@/pickups/components/header/ArticleHeaderCard'
import {BuyersOffer} from '@/pickups/components/header/OfferButton'
import {ArrangePickup} from '@/pickups/components/panel/ArrangePickup'
import {Button} from '@/ui/Button'
import {FlatList, type ListHandle} from '@/ui/List'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {metrics} from '@/ui/theme/metrics'
import {showKeyboardEvent} from '../composer/ComposerBar'
import {NewMessage} from '../composer/NewMessage'
import {GoneConversation} from '../GoneConversation'
import {MessagesArticleInformation} from '../information/MessagesArticleInformation'
import {PickupTips} from '../information/PickupTips'
import {MessageCard} from '../message/MessageCard'
import {ChatStateNotifications} from './ChatStateNotifications'
import {Previews} from './Previews'
import {UnsentMessages} from './UnsentMessages'
import {useThread} from './useThread'

/** How many screens of messages phones keep drawn. */
const MESSAGE_WINDOW_SIZE = 11

/**
 * Keys come from the message id and not the position, since a new message moves the index of all
 * the others.
 */
const keyOf = ({messageId}: ThreadEntry) => `message-${messageId}`

/**
 * Both the listing and its subcategory may be absent until they are loaded. The parts that depend
 * on them are left out until then, while unsent messages and photo previews need only the
 * conversation.
 */
interface PartProps {
  conversationId: number
  articleId?: number
  subcategory?: string
}

/** Below the newest message: what is on its way, and what the listing's handover needs. */
const Newest = ({conversationId, articleId, subcategory}: PartProps) => (
  <View>
    {articleId ? <ChatStateNotifications conversationId={conversationId} /> : null}
    <UnsentMessages conversationId={conversationId} />
    <Previews conversationId={conversationId} />
    {articleId ? <ArrangePickup conversationId={conversationId} articleId={articleId} /> : null}
    {articleId ? <BuyersOffer conversationId={conversationId} articleId={articleId} /> : null}
    {articleId && subcategory ? (
      <PickupTips conversationId={conversationId} articleId={articleId} subcategory={subcategory} />
    ) : null}
  </View>
)

/**
 * hasMore has three values: undefined before the first page, true when older messages remain, and
 * false when the beginning has been reached.
 */
interface OldestProps extends PartProps {
  hasMore?: boolean
  isLoading: boolean
  onLoadMore: () => void
}

/** Above the oldest message that has been loaded. */
function Oldest({conversationId, articleId, hasMore, isLoading, onLoadMore}: OldestProps) {
  const t = useTexts('scenes.messages')
  // Until the first page is there, what stands above the latest message is not known.
  if (hasMore === undefined) return <LoadingSpinner />
  // The button calls the same function as scrolling to the end does, which gives the user a way on
  // when the scroll did not set off a load. It is disabled while a page is loading.
  return (
    <View>
      <MessagesArticleInformation id={articleId} conversationId={conversationId} />
      {hasMore && (
        <View style={styles.more}>
          <Button variant="secondary" size="small" alignSelf="center" disabled={isLoading} onPress={onLoadMore}>
            {t('loadMore')}
          </Button>
        </View>
      )}
    </View>
  )
}

/** The list comes to its newest end when the keyboard comes up, and when the user writes. */
function useNewestEnd(conversationId: number) {
  const list = useRef<ListHandle>(null)
  useEffect(() => {
    // Offset 0 is the bottom of the screen here, because the list is inverted.
    const subscription = Keyboard.addListener(showKeyboardEvent, () => list.current?.scrollToOffset({offset: 0}))
    return () => subscription.remove()
  }, [])
  // Unsent texts and photo previews are counted together, as either is something the user has just
  // added. The selector returns a number, so changes that leave the count alone cause no new draw.
  const waiting = useSelector(
    (state) =>
      getUnsent(state, conversationId).length +
      (readConversations(state, 'items', conversationId, 'photo', 'preview')?.length ?? 0),
  )
  // Starts at the present count, so opening a thread that already has things waiting does not
  // count as a rise.
  const before = useRef(waiting)
  useEffect(() => {
    // Only a rise scrolls. Going from 1 to 2 means that something was written; going from 2 to 1
    // means that something was sent or dropped, and the user's place in the list is left alone.
    if (waiting > before.current) list.current?.scrollToOffset({offset: 0, animated: false})
    // Falls must be recorded too. In the run 2, 1, 2 the last step is a rise only because the 1
    // was kept.
    before.current = waiting
  }, [waiting])
  return list
}

/** An open conversation: its messages, newest at the bottom, and the field for the next one. */
export function MessageThread({conversationId}: {conversationId: number}) {
  const thread = useThread(conversationId)
  const list = useNewestEnd(conversationId)
  const conversation = useSelector((state) => getConversation(state, conversationId))
  const articleId = conversation?.articleId
  const listing = useSelector((state) => getArticle(state, articleId))
  const subcategory = listing && subcategoryFromArticle(listing)
  // The function stays the same until the conversation or subcategory changes, so the clock,
  // loading states and new entries give the list no reason to draw its rows again.
  const renderItem = useMemo(
    () =>
      ({item: {messageId, showAvatar}}: {item: ThreadEntry}) => (
        <MessageCard
          conversationId={conversationId}
          messageId={messageId}
          showAvatar={showAvatar}
          showName={showAvatar}
          subcategory={subcategory}
        />
      ),
    [conversationId, subcategory],
  )
  // These returns come after the hooks, which must run on each draw whatever the outcome.
  if (conversation?.loadStatus === NOT_FOUND) return <GoneConversation id={conversationId} />
  // A failure fills the screen only while no page has arrived. If a later page fails, the messages
  // already loaded stay in view.
  if (thread.failure && thread.hasMore === undefined) {
    return (
      <View style={styles.notice}>
        <LoadFailure reason={thread.failure} onRetry={thread.refresh} />
      </View>
    )
  }
  const parts = {conversationId, articleId, subcategory}
  return (
    <>
      <ArticleHeaderCard id={articleId} conversationId={conversationId} showPrice={isSell(subcategory)} />
      <FlatList
        testID="thread"
        flatlistRef={list}
        inverted
        padded
        data={thread.messages}
        keyExtractor={keyOf}
        renderItem={renderItem}
        windowSize={MESSAGE_WINDOW_SIZE}
        keyboardShouldPersistTaps="handled"
        onEndReached={thread.loadMore}
        onEndReachedThreshold={1}
        ListHeaderComponent={<Newest {...parts} />}
        ListFooterComponent={
          <Oldest {...parts} hasMore={thread.hasMore} isLoading={thread.isLoadingMore} onLoadMore={thread.loadMore} />
        }
      />
      <NewMessage conversationId={conversationId} />
    </>
  )
}

const styles = StyleSheet.create({
  more: {marginVertical: metrics.spacing},
  notice: {flex: 1, justifyContent: 'center', padding: metrics.doubleSpacing},
})
