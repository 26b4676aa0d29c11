import {type ComponentRef, useRef} from 'react'
import type {LayoutChangeEvent, ScrollView} from 'react-native'

/** Brings parts of a scroll view into sight. `place` goes into the `onLayout` of each; `list` is the view's `ref`. */
export function useScrollTo<Part>() {
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  const places = useRef(new Map<Part, number>()).current
  const place = (part: Part) => (event: LayoutChangeEvent) => void places.set(part, event.nativeEvent.layout.y)
  const show = (part: Part) => list.current?.scrollTo({y: places.get(part) ?? 0})
  return {list, place, show}
}
