import {useLayoutEffect, useRef, useState} from 'react'
import {Animated, Easing} from 'react-native'
import {isWeb} from '@/platform/checks'
import {prefersReducedMotion} from '@/platform/reducedMotion'

export const CARDS_DRAWN = 3

export const SKIP = -1
export const TAKE_ON = 1
export type Direction = typeof SKIP | typeof TAKE_ON

/** Shares of the deck's width: how far a card is dragged to leave, and how far it flies. */
const FAR_ENOUGH = 0.3
const FLIGHT = 1.4
/** In pixels for each millisecond. */
const FAST_ENOUGH = 0.4
const SAMPLE_MILLISECONDS = 80
const [SHORTEST_FLIGHT, LONGEST_FLIGHT] = [180, 420]

const useNativeDriver = !isWeb()

/** Where a card is drawn: how far to the side, and how deep in the pile. */
export interface Motion {
  x: Animated.Value
  depth: Animated.Value
}

const settle = (value: Animated.Value, toValue: number, velocity = 0) => {
  if (prefersReducedMotion()) return value.setValue(toValue)
  Animated.spring(value, {toValue, velocity, tension: 70, friction: 9, useNativeDriver}).start()
}

/** Keeps the speed that the hand gave to the card. */
function fly({x}: Motion, {from, to, speed}: {from: number; to: number; speed: number}, onEnd: () => void) {
  const duration = Math.min(Math.max((2 * Math.abs(to - from)) / Math.abs(speed || 1), SHORTEST_FLIGHT), LONGEST_FLIGHT)
  Animated.timing(x, {toValue: to, duration, easing: Easing.out(Easing.quad), useNativeDriver}).start(onEnd)
}

interface Hold {
  id: number
  from: number
  path: {x: number; at: number}[]
}

/** In pixels for each millisecond, at the end of the path. */
function speedOf(path: Hold['path']) {
  const now = Date.now()
  const recent = path.filter(({at}) => now - at <= SAMPLE_MILLISECONDS)
  const [first, last] = [recent[0], recent.at(-1)]
  return first && last && last.at > first.at ? (last.x - first.x) / (last.at - first.at) : 0
}

interface Deck {
  ids: readonly number[]
  top?: number
  width: number
  onSwipe: (id: number, direction: Direction) => void
}

/** Moves the cards. A card that has been let go flies on by itself, while the next one can already be taken. */
export function useDeck({ids, top, width, onSwipe}: Deck) {
  const motions = useRef(new Map<number, Motion>()).current
  const [flying, setFlying] = useState<readonly number[]>([])
  const start = Math.max(ids.indexOf(top ?? 0), 0)
  const pile = [...ids.slice(start), ...ids.slice(0, start)].filter((id) => !flying.includes(id)).slice(0, CARDS_DRAWN)

  const motionOf = (id: number) => {
    const known = motions.get(id)
    if (known) return known
    const depth = motions.size < CARDS_DRAWN ? pile.indexOf(id) : CARDS_DRAWN
    const motion = {x: new Animated.Value(0), depth: new Animated.Value(depth)}
    motions.set(id, motion)
    return motion
  }

  const drawn = useRef<readonly number[]>(pile)
  const order = pile.join()
  // biome-ignore lint/correctness/useExhaustiveDependencies: cards move when their order changes.
  useLayoutEffect(() => {
    for (const [place, id] of pile.entries()) {
      const {x, depth} = motionOf(id)
      const isBack = !drawn.current.includes(id)
      // A card that was refused comes back to the top the way it went; any other one comes round from below.
      if (isBack && place === 0) depth.setValue(0)
      else if (isBack) {
        x.setValue(0)
        depth.setValue(CARDS_DRAWN)
      }
      if (id !== hold.current?.id) settle(x, 0)
      settle(depth, place)
    }
    drawn.current = pile
  }, [order])

  const swipe = (id: number, direction: Direction, from = 0, speed = 0) => {
    const motion = motionOf(id)
    // It lies below the others at once; the only card there is stays where it is.
    if (prefersReducedMotion()) motion.x.setValue(0)
    else {
      setFlying((others) => [...others, id])
      fly(motion, {from, to: direction * width * FLIGHT, speed}, () =>
        setFlying((others) => others.filter((one) => one !== id)),
      )
    }
    onSwipe(id, direction)
  }

  const hold = useRef<Hold>(undefined)
  const take = () => {
    const [id] = pile
    if (id === undefined) return
    const held: Hold = {id, from: 0, path: []}
    // It may still have been on its way back.
    motionOf(id).x.stopAnimation((x) => {
      held.from = x
    })
    hold.current = held
  }
  const drag = (distance: number) => {
    if (!hold.current) return
    const {id, from, path} = hold.current
    const x = from + distance
    path.push({x, at: Date.now()})
    motionOf(id).x.setValue(x)
    const risen = Math.min(Math.abs(x) / (width * FAR_ENOUGH * 2), 1)
    for (const [place, below] of pile.entries()) if (below !== id) motionOf(below).depth.setValue(place - risen)
  }
  const letGo = () => {
    if (!hold.current) return
    const {id, path} = hold.current
    hold.current = undefined
    const x = path.at(-1)?.x ?? 0
    const speed = speedOf(path)
    const isThrown = Math.abs(speed) > FAST_ENOUGH ? speed * x > 0 : Math.abs(x) > width * FAR_ENOUGH
    if (isThrown && ids.includes(id)) return swipe(id, x > 0 ? TAKE_ON : SKIP, x, speed)
    settle(motionOf(id).x, 0, speed * 1000)
    for (const [place, below] of pile.entries()) settle(motionOf(below).depth, place)
  }

  return {
    /** From the first that left to the last in the pile, so that a card never changes its place in the page. */
    cards: [...flying, ...pile],
    pile,
    motionOf,
    drag: {onStart: take, onMove: drag, onEnd: letGo},
    swipeTop: (direction: Direction) => pile[0] !== undefined && swipe(pile[0], direction),
  }
}
