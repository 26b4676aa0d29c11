import {memo, type ReactNode, type Ref, useCallback} from 'react'
import {type FlatListProps, type ListRenderItemInfo, View, FlatList as VirtualList} from 'react-native'
import {PAGINATION} from '@/core/api/pagination'
import {isWeb} from '@/platform/checks'
import {RefreshControl} from '@/platform/refresh'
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

export type ListHandle<Item> = VirtualList<Item>

interface ListProps<Item> extends Omit<FlatListProps<Item>, 'data' | 'renderItem'> {
  /** Anything but a list shows as an empty one. */
  data?: readonly Item[] | null
  renderItem: (info: ListRenderItemInfo<Item>) => ReactNode
  padded?: boolean
  /** A readable column on wide windows. */
  web?: boolean
  noTopPadding?: boolean
  flatlistRef?: Ref<ListHandle<Item>>
}

/** Browsers lay out every row that is there, so they keep two screens of rows on either side instead of ten. */
const windowSize = isWeb() ? 5 : undefined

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
      windowSize={windowSize}
      contentContainerStyle={[padded && styles.padded, web && styles.web, noTopPadding && styles.noTopPadding]}
      refreshControl={refreshControl}
      {...rest}
      ref={flatlistRef}
      data={Array.isArray(data) ? (data as readonly Item[]) : []}
      renderItem={drawRow}
    />
  )
}
