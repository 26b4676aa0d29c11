import {memo, type ReactNode, type Ref, useCallback} from 'react'
import {type ListRenderItemInfo, View} from 'react-native'
import {PAGINATION} from '@/core/api/pagination'
import {RefreshControl} from '@/platform/refresh'
import {VirtualList} from '@/platform/virtualList'
import type {ListHandle, VirtualListProps} from '@/platform/virtualList/types'
import {createStyles} from './theme/createStyles'
import {metrics} from './theme/metrics'

/** The padding and width of a list's content, for every list that should look like the others. */
export const styles = createStyles({
  padded: {padding: metrics.spacing},
  web: {maxWidth: metrics.widescreen.maxWidth, width: '100%', marginLeft: 'auto', marginRight: 'auto'},
  noTopPadding: {
    paddingTop: metrics.quarterSpacing,
    paddingRight: metrics.spacing,
    paddingBottom: metrics.spacing,
    paddingLeft: metrics.spacing,
  },
})

export type {ListHandle}

interface ListProps<Item> extends Omit<VirtualListProps<Item>, 'data' | 'ref'> {
  /** Anything but a list shows as an empty one. */
  data?: readonly Item[] | null
  onRefresh?: () => void
  refreshing?: boolean
  padded?: boolean
  /** A readable column on wide windows. */
  web?: boolean
  noTopPadding?: boolean
  flatlistRef?: Ref<ListHandle>
}

interface RowProps {
  info: ListRenderItemInfo<unknown>
  renderItem: (info: ListRenderItemInfo<never>) => ReactNode
  extraData: unknown
}

/** The platform's list draws all its rows again whenever it adds one. Only rows that changed need it. */
const Row = memo(
  ({info, renderItem}: RowProps) => renderItem(info as ListRenderItemInfo<never>),
  (before, after) =>
    before.info.item === after.info.item &&
    before.info.index === after.info.index &&
    before.renderItem === after.renderItem &&
    before.extraData === after.extraData,
)

/** The list of every screen. It draws only the rows near the visible ones. */
export function FlatList<Item>(props: ListProps<Item>) {
  const {data, renderItem, padded, web, noTopPadding, flatlistRef, onRefresh, refreshing, ...rest} = props
  const {extraData, progressViewOffset, numColumns = 1} = rest
  const drawRow = useCallback(
    (info: ListRenderItemInfo<Item>) => {
      const row = <Row info={info} renderItem={renderItem} extraData={extraData} />
      // A lone last item keeps the width of its column.
      return numColumns > 1 ? <View style={{width: `${100 / numColumns}%`}}>{row}</View> : row
    },
    [renderItem, extraData, numColumns],
  )
  const refreshControl = onRefresh ? (
    <RefreshControl refreshing={refreshing ?? false} onRefresh={onRefresh} progressViewOffset={progressViewOffset} />
  ) : undefined
  return (
    <VirtualList
      testID="flatlist"
      initialNumToRender={PAGINATION.INITIAL_RENDER_RESULTS}
      removeClippedSubviews={false}
      contentContainerStyle={[padded && styles.padded, web && styles.web, noTopPadding && styles.noTopPadding]}
      refreshControl={refreshControl}
      {...rest}
      ref={flatlistRef}
      data={Array.isArray(data) ? (data as readonly Item[]) : []}
      renderItem={drawRow}
    />
  )
}
