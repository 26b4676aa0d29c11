/*
 * Moves its children into document.body and shows them as a popover, in the browser's top layer,
 * which no z-index can reach.
 */
import {type CSSProperties, type ReactNode, useLayoutEffect, useRef} from 'react'
import {createPortal} from 'react-dom'

const BOTTOM_EDGE: CSSProperties = {
  position: 'fixed',
  inset: 'auto 0 0',
  width: '100%',
  margin: 0,
  padding: 0,
  border: 0,
  background: 'transparent',
  overflow: 'visible',
}

/** Lies at the bottom of the window, also over open dialogs. */
export function TopLayer({children}: {children: ReactNode}) {
  const element = useRef<HTMLDivElement>(null)
  // A popover stays hidden until shown; browsers without showPopover keep a plain fixed box.
  useLayoutEffect(() => element.current?.showPopover?.(), [])
  return createPortal(
    <div ref={element} popover="manual" style={BOTTOM_EDGE}>
      {children}
    </div>,
    document.body,
  )
}
