import {useEffect, useRef} from 'react'
import {t} from '@/core/i18n/t'
import {onObstacle} from '@/core/startup/obstacles'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {useDispatch} from '@/core/store/hooks'
import {alert} from '@/platform/alert'
import {loadNewRelease} from '@/platform/missingCode'
import type {Obstacle} from '@/platform/missingCode/types'
import {navigationService} from './navigationService'

/** The address bar follows the screens a little later, and the page loads anew at its address. */
const SETTLING = 300

const askToLoad = (stay: () => void) =>
  alert('', t('components.newRelease.message'), [
    {text: t('components.newRelease.stay'), style: 'cancel', onPress: stay},
    {text: t('components.newRelease.load'), onPress: () => loadNewRelease(true)},
  ])

/**
 * For what stands in place of code that somebody waits for. Without a connection it says so. Where a newer release has
 * taken the code away, the page loads anew, once nothing is unsaved or its user agrees; otherwise they `stay`.
 */
export function useAwaitedCode(isAwaited: boolean, stay?: () => void) {
  const dispatch = useDispatch()
  const latest = useRef(stay)
  latest.current = stay
  useEffect(() => {
    if (!isAwaited) return
    const told = new Set<Obstacle>()
    let timer: ReturnType<typeof setTimeout>
    const goOn = () => {
      if (navigationService.hasHeldPage() || !loadNewRelease()) askToLoad(() => latest.current?.())
    }
    const stop = onObstacle((obstacle) => {
      if (told.has(obstacle)) return
      told.add(obstacle)
      if (obstacle === 'offline') dispatch({type: ACTION_TYPES.CODE_OUT_OF_REACH})
      else timer = setTimeout(goOn, SETTLING)
    })
    return () => {
      stop()
      clearTimeout(timer)
    }
  }, [isAwaited, dispatch])
}
