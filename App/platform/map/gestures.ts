/*
 * Turns pointer, wheel, double-click and key events on an element into calls on the camera. Drags
 * and pinches place the view directly with show, while wheels, double clicks and keys move the
 * goal with head, so that quick repeats add up. When the last finger lifts, the movement ends in
 * slide after a swipe and in rest otherwise. canPan is asked again at each event, so a map can be
 * stilled while its listeners stay.
 */
import type {Camera} from './camera'
import {moved, type WorldPoint, zoomed} from './mercator'

/** A pointer that moves less is a press. */
const SLOP = 4
/**
 * In milliseconds: how far back the speed of a swipe is measured, and how long a finger may pause
 * before lifting without losing the swipe.
 */
const SWIPE_MEMORY = 80
const KEY_STEP = 120
const WHEEL_PER_LEVEL = 240
/** Two fingers on a track pad arrive as a wheel with the control key, in finer steps. */
const PINCH_PER_LEVEL = 70
const PIXELS_PER_LINE = 16

/**
 * The signs are those of a drag: ArrowLeft acts like a finger that moves 120 pixels to the right.
 */
const ARROWS: Record<string, [across: number, down: number]> = {
  ArrowLeft: [KEY_STEP, 0],
  ArrowRight: [-KEY_STEP, 0],
  ArrowUp: [0, KEY_STEP],
  ArrowDown: [0, -KEY_STEP],
}
const ZOOM_KEYS: Record<string, number> = {'+': 1, '=': 1, '-': -1, _: -1}

interface Options {
  /** A map that cannot be panned leaves the wheel and single fingers to the page. */
  canPan: () => boolean
}

interface Grip extends WorldPoint {
  /** The distance between the fingers, if there are two. */
  spread: number
}

/** The middle of the fingers on the map. */
function gripOf(fingers: Map<number, WorldPoint>): Grip {
  // With one finger, second falls back to first, so the middle is the finger itself and the spread
  // is 0, which drag takes as no zoom.
  const [first = {x: 0, y: 0}, second = first] = fingers.values()
  return {
    x: (first.x + second.x) / 2,
    y: (first.y + second.y) / 2,
    spread: Math.hypot(first.x - second.x, first.y - second.y),
  }
}

/** Dragging, swiping and pinching. */
function listenToPointers(element: HTMLElement, camera: Camera, {canPan}: Options, signal: AbortSignal) {
  const fingers = new Map<number, WorldPoint>()
  let start: WorldPoint = {x: 0, y: 0}
  let isDragging = false
  let trail: {x: number; y: number; time: number}[] = []

  const fromMiddle = (point: WorldPoint) => {
    const box = element.getBoundingClientRect()
    return {x: point.x - box.left - box.width / 2, y: point.y - box.top - box.height / 2}
  }

  function drag(before: Grip, after: Grip, time: number) {
    // Spreading the fingers from 100 to 200 pixels gives log2(2), one level closer.
    const levels = before.spread && after.spread ? Math.log2(after.spread / before.spread) : 0
    const panned = canPan() ? moved(camera.view, after.x - before.x, after.y - before.y) : camera.view
    camera.show(zoomed(panned, levels, canPan() ? fromMiddle(after) : undefined))
    trail = [...trail.filter((past) => time - past.time < SWIPE_MEMORY), {x: after.x, y: after.y, time}]
  }

  // A trail from 0 to 100 pixels across in 50 ms slides on at 2 pixels per millisecond. A single
  // entry has no speed, and rest then reports the end of the move.
  function release(time: number) {
    const [first] = trail
    const last = trail.at(-1)
    const isSwipe = first && last && last !== first && time - last.time < SWIPE_MEMORY && canPan()
    if (!isSwipe) return camera.rest()
    const duration = last.time - first.time
    camera.slide((last.x - first.x) / duration, (last.y - first.y) / duration)
  }

  const on = <Kind extends 'pointerdown' | 'pointermove' | 'pointerup' | 'pointercancel'>(
    kind: Kind,
    listener: (event: PointerEvent) => void,
  ) => element.addEventListener(kind, listener, {signal})

  on('pointerdown', (event) => {
    if (event.button !== 0 || fingers.size === 2) return
    if (fingers.size === 0) {
      // Reset at the next press and not on release, because the click that follows a release must
      // still find it true to be swallowed.
      isDragging = false
      start = {x: event.clientX, y: event.clientY}
      // Stops without reporting a rest. The camera remembers that it has moved, so the release
      // reports it.
      camera.stop()
    }
    // A further finger makes the middle jump, which would count as speed if older entries stayed.
    trail = []
    fingers.set(event.pointerId, {x: event.clientX, y: event.clientY})
  })
  on('pointermove', (event) => {
    if (!fingers.has(event.pointerId)) return
    const point = {x: event.clientX, y: event.clientY}
    if (!isDragging) {
      // Only a lone finger can be a press; with two, the first movement already drags.
      const isPress = fingers.size === 1 && Math.hypot(point.x - start.x, point.y - start.y) < SLOP
      if (isPress || (fingers.size === 1 && !canPan())) return
      isDragging = true
    }
    // From here on the pointer is the map's, so that a marker under it does not take it for a press.
    if (!element.hasPointerCapture(event.pointerId)) element.setPointerCapture(event.pointerId)
    // Taken before the new point is stored, so that the two grips differ by just this event's
    // movement.
    const before = gripOf(fingers)
    fingers.set(event.pointerId, point)
    drag(before, gripOf(fingers), event.timeStamp)
  })
  const end = (event: PointerEvent) => {
    if (!fingers.delete(event.pointerId)) return
    if (fingers.size === 0) release(event.timeStamp)
    else trail = []
  }
  on('pointerup', end)
  on('pointercancel', end)
  // The press that ends a drag is none.
  element.addEventListener('click', (event) => isDragging && event.stopPropagation(), {capture: true, signal})
  element.addEventListener(
    'dblclick',
    (event) => {
      const at = canPan() ? fromMiddle({x: event.clientX, y: event.clientY}) : undefined
      // Works on the goal and not on the view, so a second double click during the zoom adds a
      // whole level.
      camera.head((goal) => zoomed(goal, event.shiftKey ? -1 : 1, at))
    },
    {signal},
  )
  element.addEventListener(
    'wheel',
    (event) => {
      if (!canPan() && !event.ctrlKey) return
      event.preventDefault()
      // Three lines count as 48 pixels, which at 240 per level zooms out by 0.2.
      const pixels = event.deltaY * (event.deltaMode === WheelEvent.DOM_DELTA_LINE ? PIXELS_PER_LINE : 1)
      const levels = -pixels / (event.ctrlKey ? PINCH_PER_LEVEL : WHEEL_PER_LEVEL)
      const at = canPan() ? fromMiddle({x: event.clientX, y: event.clientY}) : undefined
      camera.head((goal) => zoomed(goal, Math.max(-1, Math.min(1, levels)), at))
    },
    {passive: false, signal},
  )
}

function listenToKeys(element: HTMLElement, camera: Camera, {canPan}: Options, signal: AbortSignal) {
  element.addEventListener(
    'keydown',
    (event) => {
      if (event.ctrlKey || event.metaKey || event.altKey) return
      const arrow = canPan() ? ARROWS[event.key] : undefined
      const levels = ZOOM_KEYS[event.key]
      // Keys without a use here keep their effect on the page.
      if (!arrow && !levels) return
      event.preventDefault()
      camera.head((goal) => (arrow ? moved(goal, ...arrow) : zoomed(goal, levels ?? 0)))
    },
    {signal},
  )
}

/** Lets people move the map. Returns what ends it. */
export function listenToGestures(element: HTMLElement, camera: Camera, options: Options) {
  const listening = new AbortController()
  listenToPointers(element, camera, options, listening.signal)
  listenToKeys(element, camera, options, listening.signal)
  return () => listening.abort()
}
