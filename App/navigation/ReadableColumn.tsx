import type {ReactNode} from 'react'
import {SafeArea} from '@/ui/SafeArea'

/** Phones are narrow enough. Their own bars must not cover its ends, nor, on their side, the notch its lines. */
export const ReadableColumn = ({children}: {children: ReactNode}) => <SafeArea>{children}</SafeArea>
