import {type RefObject, useEffect, useLayoutEffect, useRef} from 'react'
import type {VirtualListProps} from './types'
import {NEAR_END, type Rows} from './useRows'

const END_REACHED_SCREENS = 2

export const screenOf = ({scrollRect, options}: Rows) => scrollRect?.[options.horizontal ? 'width' : 'height'] ?? 0

/** Tells once for each length of the list that its end has come near. */
export function useEndReached<Item>(rows: Rows, props: VirtualListProps<Item>) {
  const {data, inverted, onEndReached, onEndReachedThreshold = END_REACHED_SCREENS} = props
  const told = useRef(-1)
  useEffect(() => {
    const screen = screenOf(rows)
    if (!screen || data.length === 0) return
    const before = rows.scrollOffset ?? 0
    const distance = inverted ? before : rows.getTotalSize() - before - screen
    if (distance > screen * (onEndReachedThreshold ?? END_REACHED_SCREENS)) {
      told.current = -1
    } else if (told.current !== data.length) {
      told.current = data.length
      onEndReached?.({distanceFromEnd: distance})
    }
  })
}

/** Opens an inverted list at its newest end, and stays there while the screen or what lies below changes its size. */
export function useNewestEnd(rows: Rows, inverted: boolean, below: RefObject<HTMLElement | null>) {
  useLayoutEffect(() => {
    const scroller = rows.scrollElement
    if (!inverted || !scroller || !below.current) return
    rows.scrollToEnd()
    let isNear = true
    const look = () => {
      isNear = scroller.scrollHeight - scroller.clientHeight - scroller.scrollTop < NEAR_END
    }
    const observer = new ResizeObserver(() => isNear && scroller.clientWidth && rows.scrollToEnd())
    observer.observe(scroller)
    observer.observe(below.current)
    scroller.addEventListener('scroll', look, {passive: true})
    return () => {
      observer.disconnect()
      scroller.removeEventListener('scroll', look)
    }
  }, [rows, inverted, below])
}
