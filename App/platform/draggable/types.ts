import type {ReactNode} from 'react'

export interface DraggableProps {
  /** Something has been taken up: with a finger after a moment's hold, so that the row can still be scrolled. */
  onStart: () => void
  /** How far it has been moved sideways since then. */
  onMove: (distance: number) => void
  onEnd: () => void
  children: ReactNode
}
