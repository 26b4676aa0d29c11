import {useDrawerStatus} from '@react-navigation/drawer'
import {type ReactNode, useEffect, useRef, useState} from 'react'

interface DrawerSurfaceProps {
  isOpen: boolean
  children: ReactNode
}

const style = {display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, outline: 'none'} as const

/** The keyboard must not reach what the open menu covers. */
export const BelowDrawer = ({children}: {children: ReactNode}) => (
  <div style={style} inert={useDrawerStatus() === 'open'}>
    {children}
  </div>
)

/**
 * What it shows is drawn when it first opens: nobody waits for that, while everybody waits for the first screen.
 * While the drawer is closed the keyboard passes it by; when it opens, the keyboard goes there, and back afterwards.
 */
export function DrawerSurface({isOpen, children}: DrawerSurfaceProps) {
  const surface = useRef<HTMLDivElement>(null)
  const [wasOpen, setWasOpen] = useState(isOpen)
  if (isOpen && !wasOpen) setWasOpen(true)
  useEffect(() => {
    if (!isOpen) return
    const before = document.activeElement
    surface.current?.focus()
    return () => {
      if (before instanceof HTMLElement) before.focus()
    }
  }, [isOpen])
  return (
    <div ref={surface} style={style} tabIndex={-1} inert={!isOpen}>
      {wasOpen && children}
    </div>
  )
}
