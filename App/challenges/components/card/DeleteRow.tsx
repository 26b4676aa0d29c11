import type {ReactNode} from 'react'
import {REMOVE} from '@/ui/images'
import {SwipeRow} from '@/ui/SwipeRow'
import {metrics} from '@/ui/theme/metrics'

export interface DeletionProps {
  label: string
  onPress: () => Promise<void>
}

/** Swiping a card to the left uncovers the button that gives its challenge up. */
export const DeleteRow = ({children, ...deletion}: DeletionProps & {children: ReactNode}) => (
  <SwipeRow icon={REMOVE} color={metrics.colors.errorRed} {...deletion}>
    {children}
  </SwipeRow>
)

/** For browsers: a mouse does not swipe. */
export const DeleteButton = (_: DeletionProps) => null
