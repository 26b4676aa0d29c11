import {useIsFocused} from '@react-navigation/native'
import {useEffect, useState} from 'react'
import {useSelector} from '@/core/store/hooks'
import {APP_STATES, watchAppState} from '@/platform/appState'

/** In seconds. */
export const MIN_COUNTDOWN_DURATION = 15
const MAX_COUNTDOWN_DURATION = 30
const WAIT_FOR_VIDEO = 1000

/** How long the user stays with an advert, in seconds: unknown until the video is there, or plainly will not be. */
export function useCountdownDuration() {
  const [duration, setDuration] = useState<number>()
  useEffect(() => {
    const timer = setTimeout(() => setDuration((known) => known ?? MIN_COUNTDOWN_DURATION), WAIT_FOR_VIDEO)
    return () => clearTimeout(timer)
  }, [])
  const setVideoLength = (seconds: number) =>
    setDuration(Math.min(Math.max(seconds, MIN_COUNTDOWN_DURATION), MAX_COUNTDOWN_DURATION))
  return {duration, setVideoLength}
}

/** Whether the user is elsewhere: in a page that the advert opened, or in another app. */
export function useAdvertPaused() {
  const isFocused = useIsFocused()
  const isBrowsing = useSelector(({app}) => app.inAppBrowserOpen)
  const [paused, setPaused] = useState(false)
  useEffect(() => setPaused(isBrowsing || !isFocused), [isBrowsing, isFocused])
  useEffect(() => watchAppState((state) => setPaused(state !== APP_STATES.ACTIVE)), [])
  return paused
}
