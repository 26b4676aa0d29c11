/*
 * Lays out the browse list from a single call of useArticleData. Its rows are plain numbers:
 * markers for the heading and the adverts, and listing ids for the rest. The same data goes to the
 * header and the footer, which choose between banners, failures, spinner and buttons, while
 * scrolling, refreshing and retrying go back through the hook's callbacks. The two overlays stand
 * beside the list, so a new list key does not mount them again.
 */
import {useCallback} from 'react'
import {StyleSheet} from 'react-native'
import {AdBanner} from '@/adverts/components/BannerAdverts'
import {type CardSize, SMALL_CARD_HEIGHT} from '@/core/store/cardSizes'
import {ArticleCard} from '@/listing/components/ArticleCard'
import {isFood} from '@/listing/state/kinds'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {metrics} from '@/ui/theme/metrics'
import {BANNER_ADVERT, FURTHER_ARTICLES} from '../../state/browseRows'
import {ExpiringSoonInformationOverlay} from '../ExpiringSoonInformationOverlay'
import {LuckyDipInformationOverlay} from '../LuckyDipInformationOverlay'
import {Banners} from './Banners'
import {CardPlaceholders} from './CardPlaceholders'
import {FurtherAwayButton, FurtherAwayText, LoadMoreButton} from './FurtherAway'
import {NoResults} from './NoResults'
import {RecyclerListView} from './RecyclerListView'
import {useArticleData} from './useArticleData'

/**
 * Follows what the hook returns, so a field renamed there becomes a type error here.
 */
type ArticleData = ReturnType<typeof useArticleData>

/**
 * A missing account also counts as a failed start, so then the failure takes the place of the
 * banners. After any other failed start it shows below them.
 */
function Header({sceneView, hasFailedToStart, reason, isNothingNear, isOpening, onRetry, ...data}: ArticleData) {
  return (
    <>
      {!data.isAccountMissing && <Banners sceneView={sceneView} isOpening={isOpening} />}
      {hasFailedToStart && <LoadFailure reason={reason} onRetry={onRetry} />}
      {isNothingNear && <NoResults />}
    </>
  )
}

/**
 * The order of these checks matters. A failed start is already shown by the header, and any other
 * failure comes before the buttons so that retrying is what the user is offered. While near pages
 * remain and none is loading there is nothing to show, because reaching the end asks for the next
 * one; further pages wait for their button.
 */
function Footer(data: ArticleData) {
  const {hasMore, moreFurther, viewFurther, isLoadingMore} = data
  if (data.hasFailedToStart) return null
  if (data.hasFailed) return <LoadFailure reason={data.reason} onRetry={data.onRetry} />
  if (!hasMore && !viewFurther) return <FurtherAwayButton viewFurtherArticles={data.viewFurtherArticles} />
  if (isLoadingMore && !data.isRefreshing) return <LoadingSpinner style={styles.spinner} />
  return viewFurther && moreFurther ? <LoadMoreButton loadMore={data.nextFurtherPage} /> : null
}

/** What the neighbours share in the section that is chosen. */
export function ArticleList() {
  const data = useArticleData()
  const {articleData, hasLoaded, sceneView, viewType} = data

  // Keeps its identity until the card size changes; the list's own row renderer depends on it and
  // would otherwise be new after each render.
  const renderItem = useCallback(
    ({item}: {item: number}) => {
      // Both markers have to be ruled out first, since whatever remains is taken for a listing id.
      if (item === FURTHER_ARTICLES) return <FurtherAwayText />
      return item === BANNER_ADVERT ? <AdBanner /> : <ArticleCard id={item} type={viewType as CardSize} />
    },
    [viewType],
  )
  return (
    <>
      <RecyclerListView
        // Another list begins at its top.
        key={data.listKey}
        data={articleData}
        renderItem={renderItem}
        // Adverts are as high as they like.
        rowHeight={articleData.includes(BANNER_ADVERT) ? undefined : SMALL_CARD_HEIGHT}
        refreshing={data.isRefreshing}
        onRefresh={data.onRefresh}
        onEndReached={data.onEndReached}
        onEndReachedThreshold={1}
        ListHeaderComponent={<Header {...data} />}
        ListEmptyComponent={hasLoaded === false ? CardPlaceholders : undefined}
        ListFooterComponent={<Footer {...data} />}
      />
      <ExpiringSoonInformationOverlay isFood={isFood(sceneView)} />
      <LuckyDipInformationOverlay />
    </>
  )
}

const styles = StyleSheet.create({spinner: {padding: metrics.doubleSpacing}})
