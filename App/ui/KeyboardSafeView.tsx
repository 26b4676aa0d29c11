import {HeaderHeightContext} from '@react-navigation/elements'
import {type ReactNode, useContext} from 'react'
import {EndAtKeyboard, FormArea} from '@/platform/keyboard'
import {SafeArea} from './SafeArea'

interface ScreenProps {
  children: ReactNode
}

/**
 * A screen with fields in a `Layout.Scroll`, which brings the one in use into sight. What stands in a `KeyboardFoot`
 * below rises with the keyboard.
 */
export const AboveKeyboard = ({children}: ScreenProps) => (
  <SafeArea>
    <FormArea>{children}</FormArea>
  </SafeArea>
)

/** A screen that ends where the keyboard begins, so that the end of a list stays in sight above the field below it. */
export const EndingAtKeyboard = ({children}: ScreenProps) => (
  <SafeArea>
    <EndAtKeyboard headerHeight={useContext(HeaderHeightContext)}>{children}</EndAtKeyboard>
  </SafeArea>
)
