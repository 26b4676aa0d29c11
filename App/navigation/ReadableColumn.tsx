import type {ReactNode} from 'react'

/** Phones are narrow enough. */
export const ReadableColumn = ({children}: {children: ReactNode}) => children
