import {useIsFocused} from '@react-navigation/native'
import {useEffect, useRef} from 'react'
import {isWeb} from '@/platform/checks'

/** In browsers Escape closes a screen that lies over the others, while it is the one in front. */
export function useCloseOnEscape(close: () => void) {
  const isInFront = useIsFocused()
  const latest = useRef(close)
  latest.current = close
  useEffect(() => {
    if (!isWeb() || !isInFront) return
    const answer = ({key, defaultPrevented}: KeyboardEvent) => {
      if (key === 'Escape' && !defaultPrevented) latest.current()
    }
    window.addEventListener('keydown', answer)
    return () => window.removeEventListener('keydown', answer)
  }, [isInFront])
}
