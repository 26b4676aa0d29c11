/*
 * The feed screen: one list whose rows are a heading and the ids of the stories, with the events
 * above and a footer below. All data and actions come from useFeed, and each story card gets just
 * an id. The heading is a row and not part of the list header, so it can stick to the top while
 * the events scroll away. Failures, placeholders and the spinner are chosen from the same feed
 * state, in the list header and the footer.
 */
import {useNavigation} from '@react-navigation/native'
import {useQueryClient} from '@tanstack/react-query'
import {useEffect, useMemo, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {showEventsFeature} from '@/core/config/featureFlags'
import {type Translate, useTranslator} from '@/core/i18n/t'
import {hasFailedToStart} from '@/core/store/pagedList'
import {refreshEvents} from '@/events/state/queries'
import {tabOptions} from '@/navigation/headerOptions'
import {Layout} from '@/ui/Layout'
import {FlatList, type ListHandle, styles as listStyles} from '@/ui/List'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {StoryCard} from '../components/card/StoryCard'
import {EventsCarousel} from '../components/feed/EventsCarousel'
import {Bar} from '../components/feed/filter/Bar'
import {StoryFAQ} from '../components/feed/StoryFAQ'
import {StoryPlaceholders} from '../components/feed/StoryPlaceholders'
import {useFeed} from '../components/feed/useFeed'

const FeedOptions = (t: Translate) => tabOptions(t('navigation.tabs.feed'))

/** Stands for the title and the filters, which stay at the top. */
const HEADING = 0

function Heading() {
  const {t} = useTranslator()
  return (
    <View style={styles.heading}>
      <Text accessibilityRole="header" size="medium" weight="medium">
        {t('scenes.community.feedTitle')}
      </Text>
      <Bar />
    </View>
  )
}

/**
 * Index 0 is the heading, so index 1 is the first story, and the help card stands right above it.
 * With no stories there is no such row, and the help card is absent too.
 */
const drawRow = ({item, index}: {item: number; index: number}) =>
  item === HEADING ? (
    <Heading />
  ) : (
    <>
      {index === 1 && <StoryFAQ />}
      <StoryCard id={item} />
    </>
  )
/**
 * The heading gets story-0, so the keys stay unique as long as no story has the id 0; such a story
 * would also be drawn as a heading.
 */
const keyOf = (item: number) => `story-${item}`

/** Below the last story: what is still to come, or why it does not. */
function Footer({order, hasLoaded, hasFailed, isLoading, isRefreshing, reason, onRetry}: ReturnType<typeof useFeed>) {
  const isEmpty = order.length === 0
  // Also after a failed refresh: nothing more follows until it has worked.
  if (hasFailed) return <LoadFailure reason={reason} onRetry={onRetry} />
  // An empty feed that has loaded shows nothing here; before that, the placeholders fill the
  // space.
  if (isEmpty) return hasLoaded ? null : <StoryPlaceholders />
  // A refresh already has the list's own indicator, so the spinner is kept for loading further
  // pages.
  return isLoading && !isRefreshing ? <LoadingSpinner style={styles.spinner} /> : null
}

/** What the neighbours tell each other. */
export function Feed() {
  const {t} = useTranslator()
  const navigation = useNavigation()
  const client = useQueryClient()
  const feed = useFeed()
  const {order, reason, onRetry} = feed
  const list = useRef<ListHandle>(null)
  // Stories 12 and 9 give the rows [0, 12, 9]. The array is kept until order changes, so a change
  // such as isRefreshing does not hand the list new data.
  const rows = useMemo(() => [HEADING, ...order], [order])

  // Runs again when the translator changes, so the title of the tab follows the language.
  useEffect(() => navigation.setOptions(FeedOptions(t)), [navigation, t])

  // Also keeps the failure in the list header to a feed that has stories: an empty one has its
  // failure told by the footer alone, and would otherwise show it twice.
  const isEmpty = order.length === 0
  useEffect(() => {
    // Another category begins at its top.
    if (isEmpty) list.current?.scrollToOffset({offset: 0, animated: false})
  }, [isEmpty])

  return (
    <Layout.Full>
      <FlatList
        flatlistRef={list}
        data={rows}
        renderItem={drawRow}
        keyExtractor={keyOf}
        stickyFirstRow
        refreshing={feed.isRefreshing}
        onRefresh={() => {
          // Neither call is awaited. The indicator follows the stories and the unread count inside
          // handleRefresh; the events refresh on their own and do not hold it up.
          feed.handleRefresh()
          refreshEvents(client)
        }}
        onEndReached={feed.handleShowNextPage}
        onEndReachedThreshold={0.5}
        contentContainerStyle={[listStyles.web, styles.content]}
        ListHeaderComponent={
          <>
            {showEventsFeature() && <EventsCarousel />}
            {!isEmpty && hasFailedToStart(feed) && <LoadFailure reason={reason} onRetry={onRetry} />}
          </>
        }
        ListFooterComponent={<Footer {...feed} />}
      />
    </Layout.Full>
  )
}

/**
 * The padding at the sides leaves out the shadow margin of the cards. The heading has no such
 * margin, so it adds shadow.spacing on its left to line up with them, and its white background
 * covers the stories that pass beneath it.
 */
const {spacing, halfSpacing, shadow} = metrics

const styles = StyleSheet.create({
  // With the margin that cards have for their shadow, they stand at the edge of everything else.
  content: {paddingHorizontal: spacing - shadow.spacing, paddingBottom: spacing},
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: shadow.spacing,
    backgroundColor: metrics.colors.white,
  },
  spinner: {padding: metrics.doubleSpacing + halfSpacing},
})
