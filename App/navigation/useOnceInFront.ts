import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useRef, useState} from 'react'

/**
 * Lets a screen lead on when its work is done. Whoever has gone elsewhere meanwhile is left there, and led on when they
 * come back to the screen.
 */
export function useOnceInFront() {
  const [next, setNext] = useState<{lead: () => void}>()
  useFocusEffect(
    useCallback(() => {
      if (!next) return
      setNext(undefined)
      next.lead()
    }, [next]),
  )
  return useRef((lead: () => void) => setNext({lead})).current
}
