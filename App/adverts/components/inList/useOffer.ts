import {useEffect, useState} from 'react'
import {logger} from '@/core/log'
import {useEffectOnce} from '@/ui/useEffectOnce'

const log = logger('app:components:in-list-adverts')

export interface OfferedAdvertProps {
  /** There turns out to be nothing to advertise. */
  onNone?: () => void
}

/** Asks once for what is to be advertised. When that has ended, well or not, and there is nothing, it says so. */
export function useOffer(load: () => Promise<unknown>, isThere: boolean, onNone?: () => void) {
  const [hasEnded, setHasEnded] = useState(false)
  useEffectOnce(() => {
    load()
      .catch((failure) => log('Failed to load', failure))
      .then(() => setHasEnded(true))
  })
  const isNone = hasEnded && !isThere
  useEffect(() => {
    if (isNone) onNone?.()
  }, [isNone, onNone])
}
