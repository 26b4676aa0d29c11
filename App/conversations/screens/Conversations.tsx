/*
 * Draws the inbox: a filter bar, the paged list of conversation cards, an advert banner and the
 * filter dialog. `useInbox` joins the list's state in the store with the requests that change it,
 * and the screen only decides which notice stands where. The list is updated whenever the screen
 * or the window gains focus, reloaded by pulling down and extended on reaching the end. Failures
 * of paging are not thrown at the screen but shown from the list's state.
 */
import {useFocusEffect, useNavigation} from '@react-navigation/native'
import {useCallback, useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {shallowEqual} from 'react-redux'
import {ConversationsAdBanner} from '@/adverts/components/BannerAdverts'
import {type Translate, useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {hasFailedToStart, retry} from '@/core/store/pagedList'
import {tabOptions} from '@/navigation/headerOptions'
import {watchWindowFocus} from '@/platform/windowFocus'
import {Image} from '@/ui/Image'
import {CONVERSATION} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {FlatList, styles as listStyles} from '@/ui/List'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {ArchiveMessageHint} from '../components/ArchiveMessageHint'
import {ConversationCard} from '../components/ConversationCard'
import {ConversationPlaceholders} from '../components/ConversationPlaceholders'
import {ActiveFilter} from '../components/filter/ActiveFilter'
import {FilterBar} from '../components/filter/FilterBar'
import {FilterModal} from '../components/filter/FilterModal'
import {getConversationList, isFilterArriving, readConversations} from '../state/conversations'
import {fetchConversations} from '../state/fetchConversations'
import {fetchArticleIds} from '../state/filters'
import {fetchMoreConversations, reloadConversations, updateConversations} from '../state/reloadConversations'

const log = logger('app:scenes:conversations')

const ConversationsOptions = (t: Translate) => tabOptions(t('navigation.tabs.conversations'))

/**
 * Lets `retry` ask for whichever page it names, through the ordinary fetch.
 */
const askPage = ({page}: {page: number}) => fetchConversations(page)

const drawCard = ({item}: {item: number}) => (
  <View style={styles.card}>
    <ConversationCard id={item} />
  </View>
)
const keyOf = (id: number) => `conversation-${id}`
/**
 * One shared array, so the list gets the same `data` on every render while a filter is arriving.
 */
const NONE: readonly number[] = []

function useInbox() {
  const dispatch = useDispatch()
  // Compared field by field: a newly built object with the same fields causes no new render.
  const list = useSelector(getConversationList, shallowEqual)
  const isArriving = useSelector(isFilterArriving)
  const [isRefreshing, setIsRefreshing] = useState(false)

  useFocusEffect(
    useCallback(() => {
      // Runs once on each focus of the screen, and again when the window gains focus while the
      // screen has it. The stop function returned below ends the watching on blur.
      const update = () => dispatch(updateConversations())
      update()
      return watchWindowFocus(update)
    }, [dispatch]),
  )
  const onRefresh = async () => {
    setIsRefreshing(true)
    try {
      // The ids of listings are asked for only after the reload has succeeded. The `finally` takes
      // the refresh indicator away in either case.
      await dispatch(reloadConversations())
      await dispatch(fetchArticleIds())
    } catch (failure) {
      log('Failed to refresh', failure)
    } finally {
      setIsRefreshing(false)
    }
  }
  // Swallows the rejection after logging it, as the list's callbacks have nobody to catch it.
  const quietly = (request: Promise<unknown>) => void request.catch((failure) => log('Failed to load a page', failure))
  return {
    ...list,
    // What answers another question than the one being asked would only mislead.
    shown: isArriving ? NONE : list.order,
    isRefreshing,
    onRefresh,
    onEndReached: () => quietly(dispatch(fetchMoreConversations())),
    onRetry: () => quietly(dispatch(retry(getConversationList, askPage))),
  }
}

function Nothing() {
  const {t} = useTranslator()
  // Either filter, a listing or a user, is enough to say that the filter found nothing instead of
  // that there are no conversations.
  const {articleId, userId} = useSelector((state) => readConversations(state, 'parameters', 'current'))
  return (
    <Layout.Center padded style={styles.nothing}>
      <Image source={CONVERSATION} resizeMode="contain" style={styles.picture} />
      <Text align="center">{t(`scenes.conversations.${articleId || userId ? 'noFilterResults' : 'noResults'}`)}</Text>
    </Layout.Center>
  )
}

/** The inbox. */
export function Conversations() {
  const {t} = useTranslator()
  const navigation = useNavigation()
  const inbox = useInbox()
  const [modalVisible, setModalVisible] = useState(false)

  useEffect(() => navigation.setOptions(ConversationsOptions(t)), [navigation, t])

  const {shown, hasLoaded, hasFailed, reason, isLoading, isRefreshing, onRetry} = inbox
  const failure = <LoadFailure reason={reason} onRetry={onRetry} />
  // Decides the place of the one failure notice. If the list failed to start it stands in the
  // header, and the empty list adds nothing of its own; a later failure stands at the foot, below
  // the cards already loaded. Before anything has loaded, placeholders fill the empty list. The
  // spinner at the foot is for further pages only, so it stays away while page 1 is asked for or
  // the user is refreshing.
  const isMissing = hasFailedToStart(inbox)
  return (
    <Layout.Full>
      <FilterBar openFilters={() => setModalVisible(true)} />
      <FlatList
        contentContainerStyle={[listStyles.web, styles.content]}
        data={shown}
        renderItem={drawCard}
        keyExtractor={keyOf}
        refreshing={isRefreshing}
        onRefresh={inbox.onRefresh}
        onEndReached={inbox.onEndReached}
        onEndReachedThreshold={0.1}
        ListHeaderComponent={
          <View>
            <ArchiveMessageHint />
            <ActiveFilter />
            {isMissing && failure}
          </View>
        }
        ListEmptyComponent={hasLoaded ? (isMissing ? undefined : Nothing) : ConversationPlaceholders}
        ListFooterComponent={
          <View style={styles.end}>
            {hasFailed && !isMissing && failure}
            {isLoading && !isRefreshing && shown.length > 0 && inbox.asked?.page !== 1 && <LoadingSpinner />}
          </View>
        }
      />
      <ConversationsAdBanner />
      <FilterModal visible={modalVisible} close={() => setModalVisible(false)} />
    </Layout.Full>
  )
}

const {spacing, halfSpacing, shadow} = metrics

const styles = StyleSheet.create({
  // With the margin that cards have for their shadow, they stand at the edge of everything else.
  content: {paddingHorizontal: spacing - shadow.spacing},
  // Cards keep more room above them than beside them.
  card: {marginBottom: -halfSpacing},

  nothing: {gap: metrics.spacing, paddingVertical: metrics.quadrupleSpacing},
  picture: {width: 48, height: 48, opacity: 0.4},
  end: {minHeight: metrics.oneAndAHalfSpacing, justifyContent: 'center'},
})
