import {Fragment, type ReactNode} from 'react'
import {ScrollView} from 'react-native'

// Browsers end the page above the keyboard, and bring the field in use into sight.

export const FormArea = Fragment
export const KeyboardFoot = Fragment
export const KeyboardScroll = ScrollView

export const EndAtKeyboard = ({children}: {headerHeight?: number; children: ReactNode}) => children
