import type {ReactNode} from 'react'

/** Browsers recognise gestures by themselves. */
export const GestureRoot = ({children}: {children: ReactNode}) => children
