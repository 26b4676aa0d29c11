import type {ReactNode} from 'react'

/** Phones draw each dialog in a window of its own, which nothing else can lie over. */
export const TopLayer = ({children}: {children: ReactNode}) => children
