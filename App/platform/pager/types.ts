import type {Key, ReactNode, Ref} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'

export interface PagerHandle {
  moveTo: (page: number) => void
}

export interface PagerPage {
  key: Key
  content: ReactNode
}

export interface PagerProps {
  pages: readonly PagerPage[]
  initialPage?: number
  onPageChange?: (page: number) => void
  /** Off while something inside a page takes the movement of the finger. */
  scrollEnabled?: boolean
  /** The pages hold nothing to press, so the keyboard stops at the pager itself. */
  isStop?: boolean
  /** Drawn over the lower edge of the pages. */
  footer?: ReactNode
  style?: StyleProp<ViewStyle>
  ref?: Ref<PagerHandle>
}

export interface PageArrowsProps {
  page: number
  pageCount: number
  onMove: (page: number) => void
}
