/*
 * Lists the user's own listings page by page, narrowed by the filter they choose. useOwnListings
 * joins the chosen filter, which is local state, with the list in the store, which remembers the
 * filter it was loaded for. Cards are shown only while the two agree. Choosing a filter changes
 * `reload`, which makes the focus effect fetch the first page again; scrolling and retrying go on
 * from there.
 */
import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {FilterBar} from '@/discovery/components/search/FilterBar'
import {Touchable} from '@/listing/components/Touchable'
import {SceneView} from '@/listing/state/kinds'
import {redirectToUserArticle} from '@/navigation/redirects/articles'
import {Layout} from '@/ui/Layout'
import {FlatList, styles as listStyles} from '@/ui/List'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {metrics} from '@/ui/theme/metrics'
import {UserArticleCard} from '../components/ownListing/UserArticleCard'
import {UserArticlesEmpty} from '../components/ownListing/UserArticlesEmpty'
import {filters} from '../state/articleFilters'
import {fetchMoreOwnArticles, getOwnArticles, reloadOwnArticles} from '../state/fetchOwnArticles'

const log = logger('app:scenes:settings-user-articles')

/**
 * Turns a rejection into a log entry, so callers may drop the promise or await it without a catch.
 * What the user sees of a failure comes from `hasFailed` in the store.
 */
const quietly = (request: Promise<unknown>) =>
  request.catch((failure) => log('Failed to load a page of listings', failure))

function useOwnListings() {
  const dispatch = useDispatch()
  const [sceneView, setSceneView] = useState<string>(SceneView.ARTICLE_FILTER_ALL)
  const [isRefreshing, setIsRefreshing] = useState(false)
  const list = useSelector(getOwnArticles)
  // What answers another filter would only mislead.
  const isAnswer = list.sceneView === sceneView
  // Its identity follows `sceneView`, and the focus effect below depends on that to load again
  // when the filter changes.
  const reload = useCallback(() => quietly(dispatch(reloadOwnArticles(sceneView))), [dispatch, sceneView])
  const loadMore = () => void quietly(dispatch(fetchMoreOwnArticles(sceneView)))
  // The inner `void` matters: an effect's return value is taken for its cleanup function, and a
  // promise is not one.
  useFocusEffect(useCallback(() => void reload(), [reload]))
  // `reload` never rejects, thanks to `quietly`, so the refresh indicator is taken away after a
  // failure as well.
  const refresh = async () => {
    setIsRefreshing(true)
    await reload()
    setIsRefreshing(false)
  }
  return {
    ...list,
    sceneView,
    setSceneView,
    shown: isAnswer ? list.order : [],
    isRefreshing,
    refresh,
    loadMore,
    // An end that could not be loaded waits for the user.
    onEndReached: () => isAnswer && !list.hasFailed && loadMore(),
    // Repeats the request that failed. If page 3 of the current filter was asked for, it loads
    // more and keeps the cards; if it was page 1, or the list belongs to another filter, it starts
    // over.
    retry: () => void (isAnswer && list.asked?.page !== 1 ? loadMore() : reload()),
  }
}

/**
 * Kept outside the component so that the list gets the same function on every render. `styles` is
 * defined further down, which works because this runs only when a card is drawn.
 */
const drawCard = ({item}: {item: number}) => (
  <Touchable onPress={() => redirectToUserArticle(item)} style={styles.card}>
    <UserArticleCard id={item} />
  </Touchable>
)
const keyOf = (id: number) => `user-article-${id}`

/** The user's own listings, each of which leads to what can be done with it. */
export function SettingsUserArticles() {
  const t = useTexts('components.search.filter')
  const list = useOwnListings()
  const {shown, hasFailed, isLoading, isRefreshing} = list
  const isEmpty = shown.length === 0
  // The footer's spinner stays away during a pull to refresh, which has its own indicator, and
  // while page 1 is fetched again beneath cards already shown. It appears when nothing is shown
  // yet or a later page is on its way. The empty message waits for a load that has finished
  // without failing.
  return (
    <Layout.Full>
      <View style={styles.filters}>
        <FilterBar
          sceneView={list.sceneView}
          onChange={list.setSceneView}
          filterOptions={filters.map(({value, name}) => ({value, label: t(name)}))}
        />
      </View>
      <FlatList
        // Another filter begins at the top.
        key={list.sceneView}
        contentContainerStyle={[listStyles.web, styles.cards]}
        data={shown}
        renderItem={drawCard}
        keyExtractor={keyOf}
        refreshing={isRefreshing}
        onRefresh={list.refresh}
        onEndReached={list.onEndReached}
        onEndReachedThreshold={1}
        ListEmptyComponent={list.hasLoaded && !hasFailed ? UserArticlesEmpty : undefined}
        ListFooterComponent={
          <View style={styles.end}>
            {hasFailed && <LoadFailure reason={list.reason} onRetry={list.retry} />}
            {isLoading && !isRefreshing && (isEmpty || list.asked?.page !== 1) && (
              <View style={styles.loading}>
                <LoadingSpinner />
              </View>
            )}
          </View>
        }
      />
    </Layout.Full>
  )
}

const {spacing, halfSpacing, shadow, oneAndAHalfSpacing, doubleSpacing, colors} = metrics

const styles = StyleSheet.create({
  filters: {paddingBottom: halfSpacing, borderBottomWidth: 1, borderBottomColor: colors.lighterGrey},
  // With the margin that cards have for their shadow, they stand at the edge of everything else.
  cards: {paddingHorizontal: spacing - shadow.spacing},
  // Cards keep more room above them than beside them.
  card: {marginBottom: -halfSpacing},
  loading: {paddingVertical: doubleSpacing},
  end: {minHeight: oneAndAHalfSpacing, justifyContent: 'center'},
})
