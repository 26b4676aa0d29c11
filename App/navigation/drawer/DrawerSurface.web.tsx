import {type ReactNode, useEffect, useRef} from 'react'

interface DrawerSurfaceProps {
  isOpen: boolean
  children: ReactNode
}

const style = {display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0, outline: 'none'} as const

/** While the drawer is closed the keyboard passes it by; when it opens, the keyboard goes there, and back afterwards. */
export function DrawerSurface({isOpen, children}: DrawerSurfaceProps) {
  const surface = useRef<HTMLDivElement>(null)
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
      {children}
    </div>
  )
}
