import type {ReactNode, Ref} from 'react'
import type {FlatListProps, ListRenderItemInfo} from 'react-native'

export interface ListHandle {
  scrollToIndex: (to: {index: number; animated?: boolean}) => void
  /** From the start of the data: in an inverted list 0 is the newest end, at the bottom. */
  scrollToOffset: (to: {offset: number; animated?: boolean}) => void
  scrollToEnd: (options?: {animated?: boolean}) => void
}

/** What only one of the platforms could do. */
type OneSided =
  | 'CellRendererComponent'
  | 'debug'
  | 'onRefresh'
  | 'onStartReached'
  | 'onViewableItemsChanged'
  | 'refreshing'
  | 'stickyHeaderIndices'
  | 'viewabilityConfig'
  | 'viewabilityConfigCallbackPairs'

export interface VirtualListProps<Item> extends Omit<FlatListProps<Item>, 'data' | 'renderItem' | OneSided> {
  ref?: Ref<ListHandle>
  data: readonly Item[]
  renderItem: (info: ListRenderItemInfo<Item>) => ReactNode
  /** The first row stays at the top while the others scroll below it. */
  stickyFirstRow?: boolean
}
