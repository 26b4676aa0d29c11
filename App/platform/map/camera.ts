import {prefersReducedMotion} from '../reducedMotion'
import {between, clampView, moved, type Size, type View, worldSize} from './mercator'

/** How long a map takes for most of a zoom or a step, and for most of a slide after a swipe. */
const FOLLOWING = 70
const SLIDING = 260
/** Closer than this to its goal, a movement has arrived. */
const ZOOM_TOLERANCE = 0.002
const POINT_TOLERANCE = 0.5
const SLOWEST_SLIDE = 0.02

interface Listeners {
  onMove: () => void
  /** Once after every move, however many ways of moving took part in it. */
  onRest: () => void
}

const eased = (share: number) => (share < 0.5 ? 4 * share ** 3 : 1 - (2 - 2 * share) ** 3 / 2)

/** Keeps what a map in the browser looks at, and moves it. */
export function createCamera({onMove, onRest}: Listeners) {
  let view: View = {x: 0.5, y: 0.5, zoom: 0}
  let size: Size = {width: 0, height: 0}
  let maxZoom: number | undefined
  let goal: View | undefined
  let frame = 0
  let hasMoved = false
  let isGesture = false

  const clamped = (next: View) => clampView(next, size, maxZoom)

  function show(next: View) {
    view = clamped(next)
    hasMoved = true
    onMove()
  }

  function stop() {
    cancelAnimationFrame(frame)
    goal = undefined
  }

  function rest() {
    stop()
    if (!hasMoved) return
    hasMoved = false
    onRest()
  }

  /** Calls `step` for each frame, with the milliseconds since the last one, until it returns false. */
  function run(step: (elapsed: number) => boolean) {
    let last = performance.now()
    const next = (now: number) => {
      const elapsed = Math.max(0, now - last)
      last = now
      if (step(elapsed)) frame = requestAnimationFrame(next)
      else rest()
    }
    cancelAnimationFrame(frame)
    frame = requestAnimationFrame(next)
  }

  const hasArrived = (at: View, to: View) =>
    Math.abs(to.zoom - at.zoom) < ZOOM_TOLERANCE &&
    Math.hypot(to.x - at.x, to.y - at.y) * worldSize(to.zoom) < POINT_TOLERANCE

  return {
    stop,
    rest,
    get view() {
      return view
    },
    get size() {
      return size
    },
    /** Whether the last move was the user's. */
    get isGesture() {
      return isGesture
    },

    /** Starts over with a size and a view. That is no move. */
    reset(next: Size, start: View, highest?: number) {
      stop()
      size = next
      maxZoom = highest
      view = clamped(start)
    },

    /** Follows a finger. */
    show(next: View) {
      stop()
      isGesture = true
      show(next)
    },

    /** Changes where the map is heading, and goes there. Wheels and held keys do so many times a second. */
    head(change: (goal: View) => View) {
      const to = clamped(change(goal ?? view))
      goal = to
      isGesture = true
      run((elapsed) => {
        const share = prefersReducedMotion() ? 1 : 1 - Math.exp(-elapsed / FOLLOWING)
        const next = between(view, to, share)
        const isThere = hasArrived(next, to)
        show(isThere ? to : next)
        return !isThere
      })
    },

    animateTo(target: View, milliseconds: number) {
      stop()
      isGesture = false
      const from = view
      const to = clamped(target)
      let passed = prefersReducedMotion() ? milliseconds : 0
      run((elapsed) => {
        passed += elapsed
        const share = Math.min(1, passed / milliseconds)
        show(between(from, to, eased(share)))
        return share < 1
      })
    },

    /** Slides on after a swipe, whose speed is in layout points per millisecond. */
    slide(across: number, down: number) {
      let speed = prefersReducedMotion() ? 0 : 1
      run((elapsed) => {
        speed *= Math.exp(-elapsed / SLIDING)
        if (Math.hypot(across, down) * speed < SLOWEST_SLIDE) return false
        show(moved(view, across * speed * elapsed, down * speed * elapsed))
        return true
      })
    },
  }
}

export type Camera = ReturnType<typeof createCamera>
