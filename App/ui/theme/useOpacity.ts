import {useCallback, useState} from 'react'

/** The opacity of a pressed area. */
export const PRESSED_OPACITY = 0.5

/** Pressed feedback: hand the two handlers to the press events and draw at `PRESSED_OPACITY` while the flag is set. */
export function useOpacity() {
  const [opacityPressed, setOpacityPressed] = useState(false)
  const handleOpacityPressedIn = useCallback(() => setOpacityPressed(true), [])
  const handleOpacityPressedOut = useCallback(() => setOpacityPressed(false), [])
  return {opacityPressed, handleOpacityPressedIn, handleOpacityPressedOut}
}
