import {type ComponentRef, useEffect, useRef, useState} from 'react'
import {Animated, type LayoutChangeEvent, type NativeScrollEvent, type ScrollView} from 'react-native'
import {prefersReducedMotion} from '@/platform/reducedMotion'

const SETTLE_MILLISECONDS = 180
/** Pixels for each frame while something is held at an end of the visible part. */
const SCROLL_STEP = 9

const within = (value: number, most: number) => Math.min(Math.max(value, 0), Math.max(most, 0))

/** The list with one of its items in another place. */
export const moved = <Item>(items: readonly Item[], from: number, to: number): readonly Item[] =>
  items.toSpliced(from, 1).toSpliced(to, 0, ...items.slice(from, from + 1))

interface Lifted {
  key: string
  from: number
  to: number
}

/** Where the items of a row are drawn. They slide to their places, but for the one that is dragged. */
function usePositions(shown: readonly string[], step: number, lifted?: string) {
  const positions = useRef(new Map<string, {x: Animated.Value; place?: number}>()).current
  const order = shown.join('\n')
  useEffect(() => {
    const keys = order.split('\n')
    for (const [key, position] of positions) {
      const place = key === lifted ? undefined : keys.indexOf(key)
      if (place === -1) positions.delete(key)
      else if (place !== undefined && place !== position.place) {
        const duration = prefersReducedMotion() ? 0 : SETTLE_MILLISECONDS
        Animated.timing(position.x, {toValue: place * step, duration, useNativeDriver: false}).start()
      }
      position.place = place
    }
  }, [order, positions, step, lifted])
  return (key: string) => {
    const place = shown.indexOf(key)
    const position = positions.get(key) ?? {x: new Animated.Value(place * step), place}
    positions.set(key, position)
    return position.x
  }
}

/** Lets the items of a row be dragged to other places; the row scrolls along when one is held at its end. */
export function useReorder(keys: readonly string[], step: number, onMove: (from: number, to: number) => void) {
  const [lifted, setLifted] = useState<Lifted>()
  const positionOf = usePositions(lifted ? moved(keys, lifted.from, lifted.to) : keys, step, lifted?.key)
  const row = useRef<ComponentRef<typeof ScrollView>>(null)
  const pointer = useRef({scroll: 0, scrollAtStart: 0, width: 0, distance: 0, frame: 0}).current
  const held = useRef<Lifted>(undefined)
  useEffect(() => () => cancelAnimationFrame(pointer.frame), [pointer])

  const lift = (next?: Lifted) => {
    held.current = next
    setLifted(next)
  }
  const follow = () => {
    if (!held.current) return 0
    const {key, from, to: before} = held.current
    const x = from * step + pointer.distance + pointer.scroll - pointer.scrollAtStart
    positionOf(key).setValue(x)
    const to = within(Math.round(x / step), keys.length - 1)
    if (to !== before) lift({key, from, to})
    return x
  }
  const scrollAlong = () => {
    const left = follow() - pointer.scroll
    const by = left < 0 ? -SCROLL_STEP : left + step > pointer.width ? SCROLL_STEP : 0
    const scroll = within(pointer.scroll + by, (keys.length + 1) * step - pointer.width)
    if (scroll !== pointer.scroll) row.current?.scrollTo({x: scroll, animated: false})
    pointer.scroll = scroll
    pointer.frame = requestAnimationFrame(() => latest.current.scrollAlong())
  }
  // The next frame and the next movement count with the items of that time.
  const latest = useRef({follow, scrollAlong})
  latest.current = {follow, scrollAlong}

  return {
    lifted: lifted?.key,
    positionOf,
    /** Scrolls just so far that the place shows, with a part of its neighbour. */
    reveal(place: number) {
      const {scroll, width} = pointer
      const x = Math.min(Math.max(scroll, (place + 1.5) * step - width), Math.max(place - 0.5, 0) * step)
      if (x !== scroll) row.current?.scrollTo({x, animated: !prefersReducedMotion()})
    },
    revealEnd: () => row.current?.scrollToEnd({animated: !prefersReducedMotion()}),
    start(key: string) {
      const from = keys.indexOf(key)
      Object.assign(pointer, {scrollAtStart: pointer.scroll, distance: 0})
      lift({key, from, to: from})
      pointer.frame = requestAnimationFrame(() => latest.current.scrollAlong())
    },
    drag(distance: number) {
      pointer.distance = distance
      latest.current.follow()
    },
    drop() {
      cancelAnimationFrame(pointer.frame)
      const last = held.current
      lift(undefined)
      if (last && last.to !== last.from) onMove(last.from, last.to)
    },
    scrollProps: {
      ref: row,
      scrollEventThrottle: 16,
      onScroll: ({nativeEvent}: {nativeEvent: NativeScrollEvent}) => {
        pointer.scroll = nativeEvent.contentOffset.x
      },
      onLayout: ({nativeEvent}: LayoutChangeEvent) => {
        pointer.width = nativeEvent.layout.width
      },
    },
  }
}
