import type {AnimationObject} from 'lottie-react-native'
import type {Ref} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

export type AnimationDocument = AnimationObject

export interface AnimationHandle {
  /** Plays from the first frame. */
  play: () => void
  /** Stops and returns to the first frame. */
  reset: () => void
}

export interface AnimationProps {
  ref?: Ref<AnimationHandle>
  source: AnimationDocument
  /** Starts when it is shown. */
  autoPlay?: boolean
  loop?: boolean
  /** 1 is the document's own rate. */
  speed?: number
  resizeMode?: 'cover' | 'contain' | 'center'
  /** A run has ended, by itself or because something stopped it. */
  onAnimationFinish?: (isCancelled: boolean) => void
  accessibilityLabel?: string
  testID?: string
  style?: StyleProp<ViewStyle>
}
