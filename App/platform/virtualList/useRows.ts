import {
  measureElement as measure,
  observeElementOffset as observeOffset,
  observeElementRect as observeRect,
  type Rect,
  useVirtualizer,
  type Virtualizer,
} from '@tanstack/react-virtual'
import {useCallback, useLayoutEffect, useRef, useState} from 'react'
import {rowsToDraw} from './rowsToDraw'
import type {VirtualListProps} from './types'

export type Rows = Virtualizer<HTMLElement, HTMLElement>

/** How high a row is taken to be until it has been seen. */
const USUAL_SIZE = 80
/** Nearer than this to the newest end, an inverted list stays there when something arrives. */
export const NEAR_END = 40

// A screen that another one covers has no size. Its rows keep theirs, so that it is as it was when it comes back.
const observeElementRect = (rows: Rows, tell: (rect: Rect) => void) =>
  observeRect(rows, (rect) => rect.width > 0 && tell(rect))

// Nor has it a place. News of a scroll may come when the next screen already covers it.
const observeElementOffset = (rows: Rows, tell: (offset: number, isScrolling: boolean) => void) =>
  observeOffset(rows, (offset, isScrolling) => {
    if (rows.scrollElement?.clientWidth) tell(offset, isScrolling)
  })

function measureElement(row: HTMLElement, entry: ResizeObserverEntry | undefined, rows: Rows) {
  const size = measure(row, entry, rows)
  if (size > 0 || row.offsetParent) return size
  const index = rows.indexFromElement(row)
  return rows.itemSizeCache.get(rows.options.getItemKey(index)) ?? rows.options.estimateSize(index)
}

/** React Native's scroll view puts a method of its own in the place of the element's. */
const scrollTo: (this: Element, place: ScrollToOptions) => void = globalThis.Element?.prototype.scrollTo

function scrollToFn(offset: number, how: {adjustments?: number; behavior?: ScrollBehavior}, rows: Rows) {
  const {adjustments = 0, behavior} = how
  const place = {[rows.options.horizontal ? 'left' : 'top']: offset + adjustments, behavior}
  if (rows.scrollElement) scrollTo.call(rows.scrollElement, place)
}

/** How far down the scrolled content the list begins. */
function startOf(list: HTMLElement, scroller: HTMLElement, horizontal: boolean) {
  const inner = list.getBoundingClientRect()
  const outer = scroller.getBoundingClientRect()
  const distance = horizontal
    ? inner.left - outer.left + scroller.scrollLeft
    : inner.top - outer.top + scroller.scrollTop
  return Math.round(distance)
}

interface Options<Item> extends Pick<VirtualListProps<Item>, 'data' | 'getItemLayout'> {
  count: number
  keyOf: (row: number) => string
  horizontal: boolean
  inverted: boolean
  stickyFirstRow: boolean
}

/** Which rows are there, and where they stand. */
export function useRows<Item>(options: Options<Item>) {
  const {data, getItemLayout, count, keyOf, horizontal, inverted, stickyFirstRow} = options
  const scroller = useRef<HTMLElement>(null)
  const above = useRef<HTMLDivElement>(null)
  const list = useRef<HTMLUListElement>(null)
  const below = useRef<HTMLDivElement>(null)
  const focused = useRef<string>(undefined)
  const [start, setStart] = useState(0)

  const stayingRows = () => {
    const rows = stickyFirstRow ? [0] : []
    if (focused.current === undefined) return rows
    for (let row = 0; row < count; row += 1) if (keyOf(row) === focused.current) return [...rows, row]
    return rows
  }
  const rows: Rows = useVirtualizer<HTMLElement, HTMLElement>({
    count,
    horizontal,
    getItemKey: keyOf,
    getScrollElement: () => scroller.current,
    estimateSize: (row) => getItemLayout?.(data as never, row).length ?? USUAL_SIZE,
    rangeExtractor: (range) => rowsToDraw(range, stayingRows()),
    paddingStart: start,
    anchorTo: inverted ? 'end' : 'start',
    followOnAppend: inverted,
    scrollEndThreshold: NEAR_END,
    measureElement,
    observeElementRect,
    observeElementOffset,
    scrollToFn,
  })
  // What has just come in above grows upwards, even when some of it is in sight already.
  if (inverted) {
    rows.shouldAdjustScrollPositionOnItemSizeChange = ({start: place}) =>
      place < (rows.scrollOffset ?? 0) + (rows.scrollRect?.height ?? 0)
  }

  const length = rows.getTotalSize() - start
  const measureStart = useCallback(() => {
    if (scroller.current?.clientWidth && list.current) setStart(startOf(list.current, scroller.current, horizontal))
  }, [horizontal])
  // biome-ignore lint/correctness/useExhaustiveDependencies: a short thread begins further down than a long one.
  useLayoutEffect(measureStart, [measureStart, length])
  useLayoutEffect(() => {
    const observer = new ResizeObserver(measureStart)
    // A short thread lies at the bottom, so what comes in below moves it as well.
    for (const {current} of [above, below]) if (current) observer.observe(current)
    return () => observer.disconnect()
  }, [measureStart])

  return {rows, start, length, scroller, above, list, below, focused}
}
