import {type ComponentRef, type ReactNode, useEffect, useLayoutEffect, useRef} from 'react'
import {Animated, type KeyDownEvent, ScrollView, StyleSheet, View} from 'react-native'
import {isWeb} from '@/platform/checks'
import {Draggable} from '@/platform/draggable'
import {metrics} from './theme/metrics'
import {moved, useReorder} from './useReorder'

const LIFTED_SCALE = 1.08

interface Labels {
  /** What an item is called. */
  item: (place: number) => string
  /** For screen readers of phones, which offer the two moves. */
  left: string
  right: string
  /** Says in browsers that the arrow keys move an item. */
  keys: string
}

interface ReorderRowProps<Item> {
  items: readonly Item[]
  keyOf: (item: Item) => string
  /** The room for each item along the row, and the height of the row. */
  step: number
  renderItem: (item: Item, place: number) => ReactNode
  labels: Labels
  onReorder: (items: readonly Item[]) => void
  /** Stands after the last item. */
  children?: ReactNode
}

/** A row that scrolls sideways. People change its order by dragging, or with the arrow keys. */
export function ReorderRow<Item>(props: ReorderRowProps<Item>) {
  const {items, keyOf, step, renderItem, labels, onReorder, children} = props
  const keys = items.map(keyOf)
  const row = useReorder(keys, step, (from, to) => onReorder(moved(items, from, to)))
  const focused = useRef<ComponentRef<typeof View>>(null)
  const movedByKey = useRef<string>(undefined)
  // A browser takes the focus from what changes its place in the page.
  useLayoutEffect(() => {
    if (!movedByKey.current) return
    focused.current?.focus()
    row.reveal(keys.indexOf(movedByKey.current))
    movedByKey.current = undefined
  })
  const count = useRef(keys.length)
  useEffect(() => {
    // What is new stands at the end, and so does the way to add more.
    if (keys.length > count.current) row.revealEnd()
    count.current = keys.length
  })
  const move = (place: number, by: number) => {
    const to = place + by
    if (to < 0 || to >= items.length) return
    movedByKey.current = keys[place]
    onReorder(moved(items, place, to))
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      {...row.scrollProps}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {items.map((item, place) => {
        const key = keyOf(item)
        const isLifted = key === row.lifted
        const transform = [{translateX: row.positionOf(key)}, {scale: isLifted ? LIFTED_SCALE : 1}]
        return (
          <Animated.View key={key} style={[styles.slot, isLifted && styles.lifted, {transform}]}>
            <View
              ref={key === movedByKey.current ? focused : undefined}
              {...moveProps(labels, place, (by) => move(place, by))}
            >
              <Draggable onStart={() => row.start(key)} onMove={row.drag} onEnd={row.drop}>
                {renderItem(item, place)}
              </Draggable>
            </View>
          </Animated.View>
        )
      })}
      <View style={{marginLeft: items.length * step, minHeight: step}}>{children}</View>
    </ScrollView>
  )
}

const STEPS: Partial<Record<string, number>> = {ArrowLeft: -1, ArrowRight: 1, left: -1, right: 1}

/** How an item is moved without dragging. */
function moveProps({item, left, right, keys}: Labels, place: number, move: (by: number) => void) {
  const moveBy = (name: string) => STEPS[name] && move(STEPS[name])
  if (!isWeb())
    return {
      accessibilityLabel: item(place),
      accessibilityActions: [
        {name: 'left', label: left},
        {name: 'right', label: right},
      ],
      onAccessibilityAction: ({nativeEvent}: {nativeEvent: {actionName: string}}) => moveBy(nativeEvent.actionName),
    }
  return {
    role: 'group' as const,
    tabIndex: 0 as const,
    'aria-label': `${item(place)}. ${keys}`,
    onKeyDown: (event: KeyDownEvent) => {
      const {key} = event.nativeEvent
      if (!STEPS[key]) return
      event.preventDefault()
      moveBy(key)
    },
  }
}

// Whatever scrolls cuts off what lies outside, such as focus rings and what is lifted.
const ROOM = metrics.spacing
const styles = StyleSheet.create({
  row: {margin: -ROOM},
  content: {padding: ROOM},
  slot: {position: 'absolute', left: ROOM, top: ROOM},
  lifted: {zIndex: 1},
})
