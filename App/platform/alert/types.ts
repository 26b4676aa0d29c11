/**
 * Describes alerts once, so that the system's and the browser's are called alike.
 */
export interface AlertButton {
  text?: string
  onPress?: () => void
  style?: 'default' | 'cancel' | 'destructive'
}

export type ShowAlert = (title: string, message?: string, buttons?: readonly AlertButton[]) => void
