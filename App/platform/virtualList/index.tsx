import type {Ref} from 'react'
import {FlatList, type FlatListProps} from 'react-native'
import type {VirtualListProps} from './types'

/** Near the newest message, the next one comes into sight; further up nothing moves. */
const stayInPlace = {minIndexForVisible: 0, autoscrollToTopThreshold: 40}

/** A list that draws only the rows near the visible ones. */
export function VirtualList<Item>({ref, stickyFirstRow, ...props}: VirtualListProps<Item>) {
  return (
    <FlatList
      maintainVisibleContentPosition={props.inverted ? stayInPlace : undefined}
      // Here the header counts as a row.
      stickyHeaderIndices={stickyFirstRow ? [props.ListHeaderComponent ? 1 : 0] : undefined}
      {...(props as FlatListProps<Item>)}
      ref={ref as Ref<FlatList<Item>>}
    />
  )
}
