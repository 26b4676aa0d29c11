import {Modal} from 'react-native'
import {WholeWindow} from '@/ui/SafeArea'
import type {PlatformModalProps} from './types'

/** Covers the whole screen, over everything that is open. */
export function PlatformModal({accessibilityLabel: _label, passive: _passive, children, ...props}: PlatformModalProps) {
  return (
    <Modal statusBarTranslucent navigationBarTranslucent {...props}>
      <WholeWindow>{children}</WholeWindow>
    </Modal>
  )
}
