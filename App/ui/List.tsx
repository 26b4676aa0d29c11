import type {Ref} from 'react'
import {type FlatListProps, FlatList as VirtualList} from 'react-native'
import {PAGINATION} from '@/core/api/pagination'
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

interface ListProps<Item> extends Omit<FlatListProps<Item>, 'data'> {
  /** Anything but a list shows as an empty one. */
  data?: readonly Item[] | null
  padded?: boolean
  /** A readable column on wide windows. */
  web?: boolean
  noTopPadding?: boolean
  flatlistRef?: Ref<VirtualList<Item>>
}

/** The list of every screen: draws only the rows near the visible ones. */
export function FlatList<Item>({
  data,
  padded,
  web,
  noTopPadding,
  flatlistRef,
  onRefresh,
  refreshing,
  ...props
}: ListProps<Item>) {
  const refreshControl = onRefresh ? (
    <RefreshControl
      refreshing={refreshing ?? false}
      onRefresh={onRefresh}
      progressViewOffset={props.progressViewOffset}
    />
  ) : undefined
  return (
    <VirtualList
      testID="flatlist"
      initialNumToRender={PAGINATION.INITIAL_RENDER_RESULTS}
      removeClippedSubviews={false}
      contentContainerStyle={[padded && styles.padded, web && styles.web, noTopPadding && styles.noTopPadding]}
      refreshControl={refreshControl}
      {...props}
      ref={flatlistRef}
      data={Array.isArray(data) ? (data as readonly Item[]) : []}
    />
  )
}
