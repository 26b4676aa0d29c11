import type {ReactNode} from 'react'

export interface DraggableProps {
  /** A finger takes it up by moving it sideways, where nothing else moves that way. Otherwise it has to hold it first. */
  atOnce?: boolean
  /** Something has been taken up. */
  onStart: () => void
  /** How far it has been moved sideways since then. */
  onMove: (distance: number) => void
  onEnd: () => void
  children: ReactNode
}
