import {type ReactNode, useEffect, useState} from 'react'

const PATIENCE = 300

/** Shows its children after a while. Code mostly arrives at once, and only a slow connection gets to see them. */
export function Patient({children}: {children: ReactNode}) {
  const [slow, setSlow] = useState(false)
  useEffect(() => {
    const timer = setTimeout(setSlow, PATIENCE, true)
    return () => clearTimeout(timer)
  }, [])
  return slow ? children : null
}
