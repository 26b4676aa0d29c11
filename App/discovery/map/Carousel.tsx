import {useEffect, useRef} from 'react'
import styled from 'styled-components/native'
import {logger} from '@/core/log'
import {CARD_SIZES} from '@/core/store/cardSizes'
import {ArticleCard} from '@/listing/components/ArticleCard'
import {FlatList, type ListHandle} from '@/ui/List'
import {metrics} from '@/ui/theme/metrics'

const log = logger('app:components:articles-map:carousel')

const Holder = styled.View`
  position: absolute;
  bottom: 40px;
  width: 100%;
  z-index: 2;
  pointer-events: box-none;
`

const drawCard = ({item}: {item: number}) => <ArticleCard id={item} type={CARD_SIZES.MINI} inCarousel />
const keyOf = (id: number) => `map-carousel-article-${id}`

/** The cards of the chosen listings, side by side over the map. */
export function Carousel({articleIds}: {articleIds: readonly number[]}) {
  const list = useRef<ListHandle<number>>(null)
  useEffect(() => {
    if (articleIds.length === 0) return
    try {
      list.current?.scrollToIndex({index: 0, animated: true})
    } catch (failure) {
      log('Failed scrolling to the first card', failure)
    }
  }, [articleIds])
  return (
    <Holder>
      <FlatList
        flatlistRef={list}
        data={articleIds}
        renderItem={drawCard}
        keyExtractor={keyOf}
        horizontal
        contentContainerStyle={{paddingHorizontal: metrics.spacing - metrics.shadow.spacing}}
        showsHorizontalScrollIndicator={false}
      />
    </Holder>
  )
}
