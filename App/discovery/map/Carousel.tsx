/*
 * Shows a horizontal row of small cards for the ids it is given, with arrows where `useCardRow`
 * supplies pages. The effect and the arrows both move the row through `scrollTo`. Whoever passes
 * the ids decides when the row starts over, since a new array sends it back to the first card.
 */
import {useEffect, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {logger} from '@/core/log'
import {CARD_SIZES} from '@/core/store/cardSizes'
import {ArticleCard} from '@/listing/components/ArticleCard'
import {PageArrows} from '@/platform/pager/PageArrows'
import {prefersReducedMotion} from '@/platform/reducedMotion'
import {FlatList, type ListHandle} from '@/ui/List'
import {useInsets} from '@/ui/SafeArea'
import {metrics} from '@/ui/theme/metrics'
import {useCardRow} from '@/ui/useCardRow'

const log = logger('app:components:articles-map:carousel')

/**
 * Defined outside the component so that the list gets the same function on each render.
 */
const drawCard = ({item}: {item: number}) => <ArticleCard id={item} type={CARD_SIZES.MINI} inCarousel />
const keyOf = (id: number) => `map-carousel-article-${id}`

/** The cards of the chosen listings, side by side over the map. */
export function Carousel({articleIds}: {articleIds: readonly number[]}) {
  const list = useRef<ListHandle>(null)
  // The row stands at least 40 above the bottom edge: where spacing and inset add up to 34 it
  // stays at 40, where they make 50 it rises to 50.
  const {bottom} = useInsets()
  const {pages, row} = useCardRow(articleIds.length)

  // Scrolling to an index can throw, for one when the list has not measured that far. The row then
  // stays where it is and the failure is just logged.
  function scrollTo(index: number) {
    try {
      list.current?.scrollToIndex({index, animated: !prefersReducedMotion()})
    } catch (failure) {
      log('Failed scrolling to a card', failure)
    }
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: other cards start with the first one.
  useEffect(() => {
    // An empty list has no card at index 0 to scroll to.
    if (articleIds.length > 0) scrollTo(0)
  }, [articleIds])

  return (
    <View style={[styles.holder, {bottom: Math.max(40, metrics.spacing + bottom)}]}>
      <FlatList
        flatlistRef={list}
        data={articleIds}
        renderItem={drawCard}
        keyExtractor={keyOf}
        horizontal
        style={styles.list}
        contentContainerStyle={styles.cards}
        showsHorizontalScrollIndicator={false}
        {...row}
      />
      {pages && <PageArrows {...pages} onMove={scrollTo} />}
    </View>
  )
}

const styles = StyleSheet.create({
  holder: {position: 'absolute', width: '100%', zIndex: 2, pointerEvents: 'box-none'},
  // No wider than its cards: beside them, presses are for the map.
  list: {flexGrow: 0, alignSelf: 'flex-start', maxWidth: '100%'},
  cards: {paddingHorizontal: metrics.spacing - metrics.shadow.spacing},
})
