import {useState} from 'react'
import type {LayoutChangeEvent, NativeScrollEvent} from 'react-native'

/** Where a row of equally wide cards stands, for the arrows that move it a card at a time. */
export function useCardRow(count: number) {
  const [first, setFirst] = useState(0)
  const [width, setWidth] = useState({cards: 0, shown: 0})
  const cardWidth = width.cards / count
  const cardsBefore = (offset: number) => Math.ceil(offset / cardWidth - 0.1)
  return {
    cardWidth,
    /** Nothing while all cards are in sight. */
    pages: width.cards > width.shown && {page: first, pageCount: cardsBefore(width.cards - width.shown) + 1},
    row: {
      onScroll: ({nativeEvent}: {nativeEvent: NativeScrollEvent}) => setFirst(cardsBefore(nativeEvent.contentOffset.x)),
      onLayout: ({nativeEvent}: LayoutChangeEvent) =>
        setWidth((known) => ({...known, shown: nativeEvent.layout.width})),
      onContentSizeChange: (cards: number) => setWidth((known) => ({...known, cards})),
    },
  }
}
