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

/** An answer that takes longer holds nobody back any more. */
const PATIENCE = 15_000

/**
 * Asks before changes are lost, and then drops them. Gives what ends this once they are saved. Changes that are being
 * saved hold the screen in front without a question.
 */
export function useUnsavedQuestion(hasChanges: boolean, discard: () => void, isSaving = false) {
  const latest = useRef({hasChanges, discard})
  latest.current = {hasChanges, discard}
  const sentAt = useRef(0)
  useEffect(() => {
    sentAt.current = isSaving ? Date.now() : 0
  }, [isSaving])
  const settle = useCallback(() => {
    latest.current.hasChanges = false
  }, [])
  const holds = useCallback(
    (leave: () => void) => {
      if (!latest.current.hasChanges) return false
      if (Date.now() - sentAt.current < PATIENCE) return true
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
