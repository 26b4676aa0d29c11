import {Fragment} from 'react'

/** Phones take the tabs that are not in front off the screen. */
export const TabScene = Fragment
