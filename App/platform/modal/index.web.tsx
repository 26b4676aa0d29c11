import {type CSSProperties, type SyntheticEvent, useEffect, useLayoutEffect, useRef, useState} from 'react'
import {createPortal} from 'react-dom'
import {onBackPress} from '../backHandler'
import {prefersReducedMotion} from '../reducedMotion'
import type {ModalAnimation, PlatformModalProps} from './types'

const COVER: CSSProperties = {
  position: 'fixed',
  inset: 0,
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  boxSizing: 'border-box',
  margin: 0,
  padding: 0,
  border: 0,
  display: 'flex',
  flexDirection: 'column',
  // Unlike `hidden`, not scrolled when the focus goes to what is still sliding in.
  overflow: 'clip',
}

const ANIMATION_MILLISECONDS = 250
const HIDDEN_FRAME: Record<ModalAnimation, Keyframe | undefined> = {
  none: undefined,
  slide: {transform: 'translateY(100%)'},
  fade: {opacity: 0},
}
const hiddenFrame = (type: ModalAnimation) => (prefersReducedMotion() ? undefined : HIDDEN_FRAME[type])

const LONGEST_NAME = 80

/** A dialog without a name of its own is called by its heading, or else by its first words. */
function nameOf(dialog: HTMLElement) {
  const words = [...dialog.querySelectorAll<HTMLElement>('[role=heading], [dir=auto]')]
  const spoken = words.filter((text) => text.textContent?.trim() && !text.closest('button, [role=button]'))
  return (spoken.find((text) => text.role === 'heading') ?? spoken[0])?.textContent?.slice(0, LONGEST_NAME) ?? ''
}

/** Passing messages stay above a dialog that opens after them. */
function raiseMessages() {
  for (const message of document.querySelectorAll<HTMLElement>('[popover]:popover-open')) {
    message.hidePopover()
    message.showPopover()
  }
}

/** After a press of the mouse the browser gives back the focus without the caret: a field looks ready and takes no keys. */
function giveBackFocus(element: Element | null) {
  if (!(element instanceof HTMLElement)) return
  element.blur()
  element.focus({preventScroll: true})
}

function close(dialog: HTMLDialogElement) {
  if (!dialog.open) return
  dialog.close()
  giveBackFocus(document.activeElement)
}

/**
 * What fades away still lies on top, and takes the second press of a double one. The keyboard already belongs to the page:
 * words typed there would be lost. Gives back what takes it away.
 */
function closeButShow(dialog: HTMLDialogElement) {
  dialog.close()
  const {activeElement} = document
  dialog.popover = 'manual'
  // This moves the focus once more.
  dialog.showPopover?.()
  giveBackFocus(activeElement)
  return () => {
    dialog.hidePopover?.()
    dialog.popover = null
  }
}

const keepInside = (event: SyntheticEvent) => event.stopPropagation()

/**
 * The browser's own dialog: it lies over everything, keeps the keyboard and the screen reader inside,
 * and gives the focus back when it closes.
 */
export function PlatformModal({visible = false, animationType = 'none', ...props}: PlatformModalProps) {
  const [present, setPresent] = useState(visible)
  if (visible && !present) setPresent(true)
  if (!visible && present && !hiddenFrame(animationType)) setPresent(false)
  if (!visible && !present) return null
  return createPortal(
    <Dialog {...props} leaving={!visible} animationType={animationType} onGone={() => setPresent(false)} />,
    document.body,
  )
}

type DialogProps = Omit<PlatformModalProps, 'visible'> & {
  animationType: ModalAnimation
  leaving: boolean
  onGone: () => void
}

function Dialog({leaving, onGone, animationType, onShow, onRequestClose, passive, transparent, ...props}: DialogProps) {
  const element = useRef<HTMLDialogElement & HTMLDivElement>(null)
  const latest = useRef({onShow, onGone, onRequestClose})
  latest.current = {onShow, onGone, onRequestClose}

  useLayoutEffect(() => {
    const shown = element.current
    if (passive) shown?.showPopover?.()
    return () => {
      if (passive) shown?.hidePopover?.()
      else if (shown) close(shown)
    }
  }, [passive])

  // Closing belongs here rather than into a clean-up, after which React would put the focus back inside.
  useLayoutEffect(() => {
    const shown = element.current
    if (passive || !shown) return
    if (leaving) return closeButShow(shown)
    shown.showModal()
    raiseMessages()
    // The browser may have chosen the backdrop, which the keyboard should not meet.
    if (document.activeElement instanceof HTMLElement && document.activeElement.tabIndex < 0) shown.focus()
  }, [passive, leaving])

  useEffect(() => latest.current.onShow?.(), [])

  useEffect(() => {
    if (!props.accessibilityLabel) element.current?.setAttribute('aria-label', nameOf(element.current))
  })

  useEffect(() => {
    if (passive || leaving) return
    return onBackPress(() => {
      latest.current.onRequestClose?.()
      return true
    })
  }, [passive, leaving])

  useEffect(() => {
    const hidden = hiddenFrame(animationType)
    if (!hidden) return
    const animation = element.current?.animate(leaving ? [{}, hidden] : [hidden, {}], {
      duration: ANIMATION_MILLISECONDS,
      easing: 'ease-out',
      fill: leaving ? 'forwards' : 'none',
    })
    if (leaving && animation) animation.onfinish = () => latest.current.onGone()
    return () => animation?.cancel()
  }, [leaving, animationType])

  const requestClose = (event: SyntheticEvent) => {
    event.preventDefault()
    if (!leaving) onRequestClose?.()
  }
  const shared = {
    ref: element,
    'data-testid': props.testID,
    'aria-label': props.accessibilityLabel,
    style: {...COVER, background: transparent ? 'transparent' : 'white'},
    // Events of a modal would otherwise also reach the pressable row that opened it.
    onClick: keepInside,
    children: props.children,
  }
  if (passive) {
    // A press on it would otherwise take the focus from the field the user is typing in.
    const keepFocus = (event: SyntheticEvent) => event.preventDefault()
    return <div {...shared} popover="manual" role="status" onKeyDown={keepInside} onMouseDown={keepFocus} />
  }
  return (
    <dialog
      {...shared}
      tabIndex={-1}
      onKeyDown={(event) => {
        event.stopPropagation()
        if (event.key === 'Escape' && !event.defaultPrevented) requestClose(event)
      }}
      onCancel={requestClose}
      onClose={(event) => {
        // After a second back gesture the browser closes it without asking; only its owner may take it away.
        if (leaving || event.target !== element.current || element.current.open) return
        element.current.showModal()
        requestClose(event)
      }}
    />
  )
}
