import {
  type ComponentType,
  type CSSProperties,
  createElement,
  Fragment,
  isValidElement,
  memo,
  type ReactElement,
  type ReactNode,
  useCallback,
  useImperativeHandle,
  useLayoutEffect,
} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {screenOf, useEndReached, useNewestEnd} from './ends'
import type {ListHandle, VirtualListProps} from './types'
import {type Rows, useRows} from './useRows'

const nameOf = (item: unknown, index: number) => {
  const {key, id} = (item ?? {}) as {key?: string; id?: string | number}
  return String(key ?? id ?? index)
}

const draw = (part?: ComponentType | ReactElement | null): ReactNode =>
  !part || isValidElement(part) ? part : createElement(part as ComponentType)

const separators = {highlight: () => {}, unhighlight: () => {}, updateProps: () => {}}

function handleOf(rows: Rows, inverted: boolean, rowOf: (place: number) => number): ListHandle {
  const how = (animated = true) => ({behavior: animated ? ('smooth' as const) : ('auto' as const)})
  const fromStart = (offset: number, animated?: boolean) => rows.scrollToOffset(offset, how(animated))
  const fromEnd = (offset: number, animated?: boolean) =>
    offset > 0 ? fromStart(rows.getTotalSize() - screenOf(rows) - offset, animated) : rows.scrollToEnd(how(animated))
  return {
    scrollToIndex: ({index, animated}) =>
      rows.scrollToIndex(rowOf(index), {align: inverted ? 'end' : 'start', ...how(animated)}),
    scrollToOffset: ({offset, animated}) => (inverted ? fromEnd : fromStart)(offset, animated),
    scrollToEnd: ({animated} = {}) => (inverted ? fromStart : fromEnd)(0, animated),
  }
}

interface RowProps {
  list: VirtualListProps<unknown>
  row: number
  count: number
  firstItem: number
  place: number
  /** Where it is known beforehand. */
  size?: number
  measure?: (row: HTMLElement | null) => void
}

/** One of the list's rows. While the list scrolls, those that stay in sight are not drawn again. */
const Row = memo(function Row({list, row, count, firstItem, place, size, measure}: RowProps) {
  const {data, renderItem, keyExtractor = nameOf, numColumns = 1, horizontal, ItemSeparatorComponent} = list
  const items = data.slice(firstItem, firstItem + numColumns).map((item, column) => {
    const index = firstItem + column
    return <Fragment key={keyExtractor(item, index)}>{renderItem({item, index, separators})}</Fragment>
  })
  const isSticky = Boolean(list.stickyFirstRow) && row === 0
  return (
    <li
      ref={measure}
      data-index={row}
      aria-posinset={row + 1}
      aria-setsize={count}
      style={styleOf(place, {horizontal: Boolean(horizontal), isSticky, size})}
    >
      {numColumns > 1 ? <View style={[styles.columns, list.columnWrapperStyle]}>{items}</View> : items}
      {row < count - 1 && draw(ItemSeparatorComponent as ComponentType | undefined)}
    </li>
  )
})

/**
 * A list that draws only the rows near the visible ones. Rows stand where they are told to, so that one that comes or
 * goes moves no other. Inverted, the first item of the data is the last row, and the list opens there.
 */
export function VirtualList<Item>(props: VirtualListProps<Item>) {
  const {data, keyExtractor = nameOf, numColumns = 1, getItemLayout, ...others} = props
  const {ref, initialScrollIndex, stickyFirstRow = false, inverted = false, ...scrollProps} = others
  const horizontal = Boolean(props.horizontal)
  const count = Math.ceil(data.length / numColumns)

  /** Rows are counted from the top, and items from the start of the data. */
  const firstItemOf = useCallback(
    (row: number) => (inverted ? count - 1 - row : row) * numColumns,
    [count, numColumns, inverted],
  )
  const keyOf = useCallback(
    (row: number) => keyExtractor(data[firstItemOf(row)] as Item, firstItemOf(row)),
    [data, keyExtractor, firstItemOf],
  )
  const list = useRows({data, getItemLayout, count, keyOf, horizontal, inverted, stickyFirstRow})
  const {rows, start, length, focused} = list
  useNewestEnd(rows, inverted, list.below)
  useEndReached(rows, props)
  useImperativeHandle(ref, () =>
    handleOf(rows, inverted, (place) => {
      const row = Math.floor(place / numColumns)
      return inverted ? count - 1 - row : row
    }),
  )
  // biome-ignore lint/correctness/useExhaustiveDependencies: it only says where the list begins.
  useLayoutEffect(() => {
    if (initialScrollIndex) rows.scrollToIndex(initialScrollIndex, {align: 'start'})
  }, [])

  const header = draw(props.ListHeaderComponent)
  const footer = draw(props.ListFooterComponent)
  return (
    <ScrollView
      {...scrollProps}
      ref={list.scroller as never}
      style={[
        inverted && styles.anchored,
        // What the keyboard comes to must not lie below the first row.
        stickyFirstRow && ({scrollPaddingTop: rows.measurementsCache[0]?.size} as object),
        props.style,
      ]}
      contentContainerStyle={[inverted && styles.inverted, props.contentContainerStyle]}
    >
      <div ref={list.above} style={COLUMN}>
        {inverted ? footer : header}
      </div>
      <ul
        ref={list.list}
        // biome-ignore lint/a11y/noRedundantRoles: Safari takes one without bullets for no list.
        role="list"
        style={horizontal ? {...ACROSS, width: length} : {...DOWN, height: length}}
        onFocus={({target}) => {
          const row = target.closest('li')?.dataset.index
          focused.current = row && keyOf(Number(row))
        }}
        onBlur={() => {
          focused.current = undefined
        }}
      >
        {rows.getVirtualItems().map(({index: row, key, start: place, size}) => (
          <Row
            key={key}
            list={props as VirtualListProps<unknown>}
            row={row}
            count={count}
            firstItem={firstItemOf(row)}
            place={place - start}
            size={getItemLayout && size}
            measure={getItemLayout ? undefined : rows.measureElement}
          />
        ))}
      </ul>
      {count === 0 && draw(props.ListEmptyComponent)}
      <div ref={list.below} style={COLUMN}>
        {inverted ? header : footer}
      </div>
    </ScrollView>
  )
}

/** What stands in it lies as in any other view: a text alone would otherwise be part of a line. */
const COLUMN: CSSProperties = {display: 'flex', flexDirection: 'column'}

const DOWN: CSSProperties = {position: 'relative', margin: 0, padding: 0, listStyle: 'none'}
/** Rows side by side share one cell, which is as high as the highest. */
const ACROSS: CSSProperties = {...DOWN, display: 'grid', justifyItems: 'start'}

interface Placing {
  horizontal: boolean
  isSticky: boolean
  /** The row's, where it is known beforehand. */
  size?: number
}

function styleOf(place: number, {horizontal, isSticky, size}: Placing): CSSProperties {
  if (horizontal) return {...COLUMN, gridArea: '1 / 1', position: 'relative', left: place, width: size}
  if (isSticky) return {...COLUMN, position: 'sticky', top: 0, zIndex: 1}
  const contain = size ? 'size layout style' : 'layout style'
  return {...COLUMN, position: 'absolute', top: place, left: 0, right: 0, height: size, contain}
}

const styles = StyleSheet.create({
  columns: {flexDirection: 'row'},
  // A short thread lies at the bottom.
  inverted: {flexGrow: 1, justifyContent: 'flex-end'},
  // The rows see to it that they stay in place. With the browser's help they would move twice.
  anchored: {overflowAnchor: 'none'} as object,
})
