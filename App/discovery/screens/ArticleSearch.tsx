/*
 * Shows the search by words: the field sits in the navigation header, the filter and the results
 * below it. Field, results and retry share no props; they meet in the search list of the store,
 * which `getSearch` reads. The screen chooses between a failure that fills it, when the search
 * could not even start, and the cards with their own footer, when a later load failed. Both offer
 * the same retry.
 */
import {useNavigation} from '@react-navigation/native'
import type {StackNavigationOptions} from '@react-navigation/stack'
import {useEffect, useLayoutEffect} from 'react'
import {Dimensions, StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {SMALL_CARD_HEIGHT} from '@/core/store/cardSizes'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {fetchNextPage, hasFailedToStart, isOutdated, retry} from '@/core/store/pagedList'
import {ArticleCard} from '@/listing/components/ArticleCard'
import {isAndroid, isWeb} from '@/platform/checks'
import {pausePreviousNextButtons} from '@/platform/keyboardToolbar'
import {Layout} from '@/ui/Layout'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {SafeArea} from '@/ui/SafeArea'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {RecyclerListView} from '../components/list/RecyclerListView'
import {NoResults} from '../components/search/NoResults'
import {SearchFilter} from '../components/search/SearchFilter'
import {SearchInput} from '../components/search/SearchInput'
import {getSearch} from '../state/articleLists'
import {fetchArticles} from '../state/fetchArticles'
import {isLongEnough} from '../state/searchActions'

const log = logger('scenes:article-search')
/**
 * Used where a promise is not awaited, so that a rejected load ends in the log and not as an
 * unhandled rejection. What the user sees of a failure comes from the list's state instead.
 */
const logFailure = (failure: unknown) => log('Failed loading results', failure)

export const ArticlesSearchOptions: StackNavigationOptions = {
  headerTitleAlign: 'left',
  // `styles` is declared further down. That works because this function runs only when the header
  // is drawn, after the whole module has been evaluated; reading `styles` directly in the object
  // would throw on import.
  headerTitle: () => (
    <View style={styles.searchWrapper}>
      <SearchInput autoFocus />
    </View>
  ),
  // Browsers have no header otherwise. With nothing beside it, the field can have its whole width.
  ...(isWeb() && {
    headerShown: true,
    headerTitleContainerStyle: {flexGrow: 1, maxWidth: '100%'},
    headerRightContainerStyle: {flexGrow: 0, flexBasis: 'auto'},
  }),
}

/**
 * Stands outside the component so that the list gets the same function on each render. The list
 * holds only ids; each card is given its own and nothing else.
 */
const renderItem = ({item}: {item: number}) => <ArticleCard id={item} />

/** What was found. While another search runs the cards stay, but step back. */
function Results({onRetry}: {onRetry: () => void}) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const search = useSelector(getSearch)
  // `order` can be missing from the list's state, and then counts as empty. The second check
  // matters as well: cards of an earlier search may still be in the store when the terms have
  // become too short, and must not show then.
  const {order = [], terms, hasFailed} = search
  if (order.length === 0 || !isLongEnough(terms)) return null

  const loadMore = () => {
    // Reaching the end asks for the next page only while nothing has failed. After a failure,
    // scrolling would otherwise repeat the request over and over; the footer's retry takes its
    // place.
    if (!hasFailed) dispatch(fetchNextPage(getSearch, fetchArticles)).catch(logFailure)
  }
  const footer = (
    <Text size="small" color="grey" align="center" style={styles.footer}>
      {t('scenes.articleSearch.footer')}
    </Text>
  )
  // The key is the request and not the terms, so a new request mounts a new list and its scroll
  // position starts afresh. Taps are let through to the cards while the keyboard is open, and
  // dragging closes it.
  return (
    <RecyclerListView
      // Each search begins at the top.
      key={search.request}
      data={order}
      renderItem={renderItem}
      rowHeight={SMALL_CARD_HEIGHT}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      onEndReached={loadMore}
      ListFooterComponent={hasFailed ? <LoadFailure reason={search.reason} onRetry={onRetry} /> : footer}
      style={isOutdated(search) && styles.outdated}
    />
  )
}

/** Listings found by their words. */
export function ArticleSearch() {
  const navigation = useNavigation()
  // A layout effect sets the header before the screen is painted, so the field is there from the
  // first frame.
  useLayoutEffect(() => navigation.setOptions(ArticlesSearchOptions), [navigation])
  useEffect(pausePreviousNextButtons, [])

  const search = useSelector(getSearch)
  const dispatch = useDispatch()
  const onRetry = () => void dispatch(retry(getSearch, fetchArticles)).catch(logFailure)
  // The spinner compares with `false` on purpose: while `hasLoaded` is undefined there is nothing
  // to wait for, and no spinner shows.
  return (
    <SafeArea>
      <Layout.MaxWidth>
        <SearchFilter />
      </Layout.MaxWidth>
      {search.hasLoaded === false && <LoadingSpinner style={styles.loader} />}
      {hasFailedToStart(search) ? (
        <LoadFailure reason={search.reason} onRetry={onRetry} />
      ) : (
        <>
          <Results onRetry={onRetry} />
          <NoResults />
        </>
      )}
    </SafeArea>
  )
}

const shift = isAndroid() ? metrics.threeQuarterSpacing : -metrics.spacing
/**
 * The width is taken once, when the module loads, and leaves room in the header for what stands
 * beside the field.
 */
const besideBackButton = {width: Dimensions.get('window').width - metrics.quadrupleSpacing}
/**
 * `as const` keeps 'center' and '100%' as literal types, which the style types demand; a plain
 * object would widen them to `string`.
 */
const aboveChips = {
  alignSelf: 'center',
  width: '100%',
  maxWidth: metrics.widescreen.maxWidth - metrics.doubleSpacing,
} as const

const styles = StyleSheet.create({
  searchWrapper: isWeb() ? aboveChips : {...besideBackButton, marginLeft: shift},
  loader: {width: '100%', height: metrics.loader.height, backgroundColor: metrics.loader.backgroundColor},
  footer: {padding: metrics.spacing},
  outdated: {opacity: 0.5},
})
