import {Fragment} from 'react'

/** Phones keep what lies behind out of reach by themselves. */
export const OnlyInFront = Fragment
