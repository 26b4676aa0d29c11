import type {ReactNode} from 'react'

export type ModalAnimation = 'none' | 'slide' | 'fade'

export interface PlatformModalProps {
  visible?: boolean
  transparent?: boolean
  animationType?: ModalAnimation
  /** The system asks to close: the back button or gesture of Android, Escape and the back button in browsers. */
  onRequestClose?: () => void
  /** The modal is on screen. */
  onShow?: () => void
  /** What a screen reader says when the modal opens in a browser. */
  accessibilityLabel?: string
  /** A passing message: in browsers it leaves the keyboard to what the user is doing. */
  passive?: boolean
  testID?: string
  children?: ReactNode
}
