import {type ComponentProps, useCallback} from 'react'
import {type ListRenderItemInfo, StyleSheet, useWindowDimensions, View} from 'react-native'
import {isWeb} from '@/platform/checks'
import {FlatList, styles as listStyles} from '@/ui/List'
import {metrics} from '@/ui/theme/metrics'

type ListProps = Omit<ComponentProps<typeof FlatList<number>>, 'numColumns'>

const CARDS_AT_A_TIME = 4

/** Cards keep more room above them than beside them. In a list they are the same distance apart both ways. */
export const ROW_OVERLAP = metrics.halfSpacing

/** In browsers two cards share a row, unless the window is as narrow as a phone. */
export const useColumns = () => (useWindowDimensions().width >= metrics.widescreen.minWidth && isWeb() ? 2 : 1)

// Rows that are no listings may share a number, so their place tells them apart.
const keyOf = (id: number, index: number) => (id > 0 ? String(id) : `${id} at ${index}`)

/**
 * The list of listing cards, by their ids. With a `rowHeight` for all rows it computes where they stand; measuring
 * each new one would make browsers lay out the page again and again while it scrolls.
 */
export function RecyclerListView({rowHeight, renderItem, ...props}: ListProps & {rowHeight?: number}) {
  const columns = useColumns()
  const renderRow = useCallback(
    (info: ListRenderItemInfo<number>) => <View style={[styles.row, {height: rowHeight}]}>{renderItem(info)}</View>,
    [renderItem, rowHeight],
  )
  const getItemLayout = (_: unknown, index: number) => {
    const length = (rowHeight ?? 0) - ROW_OVERLAP
    return {length, offset: length * index, index}
  }
  return (
    <FlatList
      // The platform's list cannot change its columns.
      key={columns}
      numColumns={columns}
      keyExtractor={keyOf}
      renderItem={renderRow}
      // Few at a time, so that no frame waits for long.
      maxToRenderPerBatch={CARDS_AT_A_TIME / columns}
      getItemLayout={rowHeight ? getItemLayout : undefined}
      contentContainerStyle={[listStyles.web, styles.content]}
      {...props}
    />
  )
}

const {spacing, shadow} = metrics

const styles = StyleSheet.create({
  // An advert that has not come must not pull the next row up.
  row: {minHeight: ROW_OVERLAP, marginBottom: -ROW_OVERLAP},
  // With the margin that cards have for their shadow, they stand at the edge of everything else.
  content: {paddingHorizontal: spacing - shadow.spacing, paddingBottom: spacing},
})
