import {useCallback, useEffect, useRef} from 'react'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {Thunk} from '@/core/store/types'
import {useHeldScreen} from '@/navigation/useHeldScreen'
import {alert} from '@/platform/alert'
import {warnBeforeUnload} from '@/platform/unloadWarning'
import {isBegun, readStory} from '../../state/story'

/** An answer that takes longer holds nobody back any more. */
const PATIENCE = 15_000

const isWritten: Thunk<boolean> = (_dispatch, getState) => isBegun(readStory(getState()))

/** A post that is left is gone, so people are asked first. While it is on its way, it stays in front. */
export function useLeaveStory(isCreating: boolean) {
  const t = useTexts('scenes.storyCreate.unsaved')
  const dispatch = useDispatch()
  const mayLeave = useRef(false)
  const sentAt = useRef(0)
  useEffect(() => {
    sentAt.current = isCreating ? Date.now() : 0
  }, [isCreating])

  const holds = useCallback(
    (leave: () => void) => {
      if (mayLeave.current || !dispatch(isWritten)) return false
      if (Date.now() - sentAt.current < PATIENCE) return true
      const goAhead = () => {
        mayLeave.current = true
        leave()
      }
      alert('', t('message'), [
        {text: t('stay'), style: 'cancel'},
        {text: t('leave'), style: 'destructive', onPress: goAhead},
      ])
      return true
    },
    [dispatch, t],
  )
  const hasText = useSelector((state) => isBegun(readStory(state)))
  useHeldScreen(holds, hasText)
  useEffect(() => (hasText ? warnBeforeUnload() : undefined), [hasText])
}
