import type {ReactNode} from 'react'

export interface RefreshControlProps {
  refreshing: boolean
  onRefresh: () => void
  /** On phones, moves the indicator down below what lies over the list. */
  progressViewOffset?: number
  /** The scroll view gives itself to its control. */
  children?: ReactNode
}
