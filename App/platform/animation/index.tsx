/*
 * Plays animations with the Lottie view, which gets the props unchanged, while the caller's ref
 * offers only play and reset.
 */
import LottieView from 'lottie-react-native'
import {useImperativeHandle, useRef} from 'react'
import type {AnimationProps} from './types'

export type {AnimationDocument, AnimationHandle, AnimationProps} from './types'

/** Plays a vector animation. Loops unless told otherwise. */
export function Animation({ref, ...props}: AnimationProps) {
  const player = useRef<LottieView>(null)
  useImperativeHandle(ref, () => ({
    // The player is looked up at each call, so without a mounted one nothing happens.
    play: () => player.current?.play(),
    reset: () => player.current?.reset(),
  }))
  return <LottieView {...props} ref={player} />
}
