/*
 * Plays Lottie animations in a browser with a player module that is loaded on demand. An effect
 * creates one player for each source and destroys it when the source changes or the component
 * goes. The caller's handle and the current settings both pass through refs, so a render with new
 * props does not restart the animation. Flags inside the player remember what was asked for while
 * the module was loading.
 */
import type {AnimationItem} from 'lottie-web'
import {type ComponentRef, useEffect, useImperativeHandle, useRef} from 'react'
import {View} from 'react-native'
import {prefersReducedMotion} from '../reducedMotion'
import type {AnimationHandle, AnimationProps} from './types'

export type {AnimationDocument, AnimationHandle, AnimationProps} from './types'

/**
 * Stands in until the effect has run, so the handle can be called without a null check.
 */
const STILL: AnimationHandle = {play: () => undefined, reset: () => undefined}

/** Plays a vector animation. Loops unless told otherwise. The player is fetched when the first one is shown. */
export function Animation({ref, source, style, accessibilityLabel, testID, ...settings}: AnimationProps) {
  const box = useRef<ComponentRef<typeof View>>(null)
  const handle = useRef(STILL)
  // Loop, speed and resize mode are read once, when the module arrives; the finish callback is
  // read when a run ends, so it is the one from the latest render.
  const latest = useRef(settings)
  latest.current = settings
  useImperativeHandle(ref, () => ({play: () => handle.current.play(), reset: () => handle.current.reset()}), [])

  useEffect(() => {
    const player = createPlayer(box.current as unknown as Element, source, () => latest.current)
    handle.current = player
    return player.destroy
  }, [source])

  return (
    <View
      ref={box}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityLabel ? 'image' : undefined}
      aria-hidden={!accessibilityLabel}
      style={[{overflow: 'hidden', aspectRatio: source.w / source.h}, style]}
    />
  )
}

type Settings = Pick<AnimationProps, 'autoPlay' | 'loop' | 'speed' | 'resizeMode' | 'onAnimationFinish'>

/** What is asked for before the player has arrived happens as soon as it is there. */
function createPlayer(container: Element, source: AnimationProps['source'], settings: () => Settings) {
  let item: AnimationItem | undefined
  let destroyed = false
  let isMissing = false
  // The wish to play, kept apart from the player itself: a reset before the module arrives clears
  // it, and the animation then loads without starting.
  let playing = Boolean(settings().autoPlay)

  // Clearing the flag before the callback makes each run report its end once, and lets the
  // callback call play again. After a reset or a destroy nothing is reported.
  const finish = () => {
    if (destroyed || !playing) return
    playing = false
    settings().onAnimationFinish?.(false)
  }
  const start = () => {
    // What waits for the end of the animation must go on without the picture, too.
    if (isMissing) setTimeout(finish)
    if (!item) return
    if (!prefersReducedMotion()) {
      item.goToAndPlay(0, true)
    } else if (!item.loop) {
      // With reduced motion a single run shows its result at once: of 60 frames, counted from 0,
      // that is frame 59. A looping animation has no end to show, so it stays still and reports
      // nothing.
      item.goToAndStop(item.totalFrames - 1, true)
      setTimeout(finish)
    }
  }

  import('lottie-web/build/player/lottie_light.min.js').then(
    ({default: lottie}) => {
      // The component may have gone while the module was loading; a player created now would never
      // be destroyed.
      if (destroyed) return
      const {loop = true, speed = 1, resizeMode} = settings()
      item = lottie.loadAnimation({
        container,
        loop,
        autoplay: false,
        // The player writes into the document it is given.
        animationData: structuredClone(source),
        rendererSettings: {preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet'},
      })
      item.setSpeed(speed)
      item.addEventListener('complete', finish)
      if (playing) start()
    },
    () => {
      // Remembered, so that a later call to play also reports an end.
      isMissing = true
      if (playing) start()
    },
  )

  return {
    play: () => {
      playing = true
      start()
    },
    reset: () => {
      playing = false
      item?.goToAndStop(0, true)
    },
    destroy: () => {
      destroyed = true
      item?.destroy()
    },
  }
}
