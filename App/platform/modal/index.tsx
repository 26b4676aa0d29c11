import {Modal} from 'react-native'
import type {PlatformModalProps} from './types'

/** Covers the whole screen, over everything that is open. */
export function PlatformModal({accessibilityLabel: _label, passive: _passive, ...props}: PlatformModalProps) {
  return <Modal statusBarTranslucent navigationBarTranslucent {...props} />
}
