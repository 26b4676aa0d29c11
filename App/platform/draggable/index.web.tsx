import {useEffect, useRef} from 'react'
import type {DraggableProps} from './types'

const HOLD_MILLISECONDS = 250
/** A mouse drags from here on; a finger that has moved so far before the hold is over scrolls. */
const SLACK = 6

type Callbacks = Omit<DraggableProps, 'children'>

const prevent = (event: Event) => event.preventDefault()

/** Follows one pointer from its press to its release. Gives what stops it early. */
function follow({clientX: start, clientY: top, pointerType}: PointerEvent, callbacks: {current: Callbacks}) {
  const isMouse = pointerType === 'mouse'
  const life = new AbortController()
  const {signal} = life
  let isDragging = false
  const begin = () => {
    isDragging = true
    // Without these the browser scrolls, opens its menu for pictures or presses what lies under the pointer.
    window.addEventListener('touchmove', prevent, {signal, passive: false})
    window.addEventListener('contextmenu', prevent, {signal})
    callbacks.current.onStart()
  }
  const mustHold = !isMouse && !callbacks.current.atOnce
  const hold = mustHold ? setTimeout(begin, HOLD_MILLISECONDS) : undefined
  const end = () => {
    clearTimeout(hold)
    life.abort()
    if (!isDragging) return
    isDragging = false
    const afterwards = new AbortController()
    const swallow = (event: Event) => event.stopPropagation()
    window.addEventListener('click', swallow, {capture: true, signal: afterwards.signal})
    setTimeout(() => afterwards.abort())
    callbacks.current.onEnd()
  }
  const move = ({clientX, clientY}: PointerEvent) => {
    const [across, down] = [Math.abs(clientX - start), Math.abs(clientY - top)]
    if (!isDragging && Math.hypot(across, down) > SLACK) {
      if (mustHold || (!isMouse && down > across)) return end()
      begin()
    }
    if (isDragging) callbacks.current.onMove(clientX - start)
  }
  window.addEventListener('pointermove', move, {signal})
  for (const last of ['pointerup', 'pointercancel', 'blur']) window.addEventListener(last, end, {signal})
  return end
}

/** Something that can be dragged sideways. */
export function Draggable({children, ...props}: DraggableProps) {
  const callbacks = useRef<Callbacks>(props)
  callbacks.current = props
  const stop = useRef<() => void>(undefined)
  useEffect(() => () => stop.current?.(), [])
  return (
    <div
      onPointerDown={({nativeEvent}) => {
        if (nativeEvent.isPrimary && nativeEvent.button === 0) stop.current = follow(nativeEvent, callbacks)
      }}
      style={{userSelect: 'none', WebkitTouchCallout: 'none', touchAction: props.atOnce ? 'pan-y' : undefined}}
    >
      {children}
    </div>
  )
}
