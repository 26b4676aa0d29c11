import type {ReactElement, ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

export interface RefreshControlProps {
  refreshing: boolean
  onRefresh: () => void
  /** Moves the indicator down, below what lies over the list. */
  progressViewOffset?: number
  /** Given by the scroll view that the control belongs to. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** Goes into the `refreshControl` of a list or a scroll view. */
export type RefreshControl = (props: RefreshControlProps) => ReactElement
