/*
 * Centres its children in a column of limited width and passes on wheel turns made in the margins
 * beside it.
 */
import type {ReactNode, WheelEvent} from 'react'

const WIDTH = 760

/**
 * Overflowing content alone does not suffice: an element whose overflow is visible or hidden can
 * also be taller inside than outside.
 */
const canScroll = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY)

/** The wheel also scrolls while the pointer is beside the column, as people expect of a page. */
function scrollColumn({target, currentTarget, clientY, deltaY}: WheelEvent) {
  // Turns made over the column bubble up to here as well, but the browser handles those itself.
  if (target !== currentTarget) return
  const {left, width} = currentTarget.getBoundingClientRect()
  // Looks in the middle of the column at the pointer's height: with a left edge of 0 and a width
  // of 1200, at 600. From there it climbs to the nearest element that scrolls.
  let element = document.elementFromPoint(left + width / 2, clientY)
  while (element && element !== currentTarget && !canScroll(element)) element = element.parentElement
  if (element && element !== currentTarget) element.scrollBy({top: deltaY})
}

/**
 * Without `minHeight: 0` a flex child refuses to become smaller than its content, and the lists
 * inside would grow instead of scrolling.
 */
const side = {display: 'flex', flex: 1, minHeight: 0, justifyContent: 'center'} as const
const column = {display: 'flex', flexDirection: 'column', flex: 1, minWidth: 0, maxWidth: WIDTH} as const

export const ReadableColumn = ({children}: {children: ReactNode}) => (
  <div style={side} onWheel={scrollColumn}>
    <div style={column}>{children}</div>
  </div>
)
