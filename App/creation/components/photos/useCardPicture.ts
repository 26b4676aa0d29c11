import {useEffect, useState} from 'react'
import {MILLISECONDS_IN_SECOND} from '@/core/format/time'
import type {PhotoPreview} from '../../state/form'

const MOST_RETRIES = 3

const retried = (address: string, retries: number) =>
  retries ? `${address}${address.includes('?') ? '&' : '?'}retries=${retries}` : address

/**
 * What a photo's card shows: the picked picture, or that of the service. A fresh picture may take the service a few
 * seconds, so it is asked for again, ever later; `fallback` shows meanwhile.
 */
export function useCardPicture({localImage, serverImage = ''}: PhotoPreview, fallback?: string) {
  const [isLocalGone, setLocalGone] = useState(false)
  const [{retries, status}, setLoading] = useState({retries: 0, status: 'shown'})
  const isLocal = Boolean(localImage) && !isLocalGone
  const isWaiting = status === 'waiting'

  useEffect(() => {
    if (!isWaiting) return
    const delay = (retries + 1) ** 2 * MILLISECONDS_IN_SECOND
    const timer = setTimeout(() => setLoading({retries: retries + 1, status: 'retrying'}), delay)
    return () => clearTimeout(timer)
  }, [isWaiting, retries])

  return {
    uri: isLocal ? localImage : isWaiting ? fallback : retried(serverImage, retries),
    isLoading: isWaiting || status === 'retrying',
    onError() {
      if (isLocal) setLocalGone(true)
      else if (!isWaiting) setLoading({retries, status: retries < MOST_RETRIES ? 'waiting' : 'lost'})
    },
    onLoad() {
      if (status === 'retrying') setLoading({retries, status: 'shown'})
    },
  }
}
