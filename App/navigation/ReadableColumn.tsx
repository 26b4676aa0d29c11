import type {ReactNode} from 'react'
import {SafeArea} from '@/ui/SafeArea'

/** Phones are narrow enough. Their own bar must not cover the last of it. */
export const ReadableColumn = ({children}: {children: ReactNode}) => <SafeArea edges={['bottom']}>{children}</SafeArea>
