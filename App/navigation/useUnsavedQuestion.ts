import {useCallback, useEffect, useRef} from 'react'
import {t} from '@/core/i18n/t'
import {alert} from '@/platform/alert'
import {warnBeforeUnload} from '@/platform/unloadWarning'
import {useHeldScreen} from './useHeldScreen'

/** Asks whether to leave without saving. */
export const askToDiscard = (leave: () => void) =>
  alert('', t('scenes.articleCreate.unsaved.message'), [
    {text: t('scenes.articleCreate.unsaved.stay'), style: 'cancel'},
    {text: t('scenes.articleCreate.unsaved.leave'), style: 'destructive', onPress: leave},
  ])

/** Asks before changes are lost, and then drops them. Gives what ends this once they are saved. */
export function useUnsavedQuestion(hasChanges: boolean, discard: () => void) {
  const latest = useRef({hasChanges, discard})
  latest.current = {hasChanges, discard}
  const settle = useCallback(() => {
    latest.current.hasChanges = false
  }, [])
  const holds = useCallback(
    (leave: () => void) => {
      if (!latest.current.hasChanges) return false
      askToDiscard(() => {
        latest.current.discard()
        settle()
        leave()
      })
      return true
    },
    [settle],
  )
  useHeldScreen(holds, hasChanges)
  useEffect(() => (hasChanges ? warnBeforeUnload() : undefined), [hasChanges])
  return settle
}
