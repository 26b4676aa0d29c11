import {useCallback, useRef} from 'react'
import {useTexts} from '@/core/i18n/t'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {Thunk} from '@/core/store/types'
import {ARTICLE_STATUS} from '@/listing/state/status'
import {useHeldScreen} from '@/navigation/useHeldScreen'
import {askToDiscard} from '@/navigation/useUnsavedQuestion'
import {alert} from '@/platform/alert'
import {randomId} from '@/platform/randomId'
import {type ArticleForm, readForm} from '../state/form'
import {isAwaitingReply, submitListing} from '../state/submitListing'

/** What people enter. The rest of the form also changes by itself. */
const ENTERED: readonly (keyof ArticleForm)[] = [
  'photo',
  'title',
  'description',
  'category',
  'price',
  'currency',
  'items',
  'tags',
  'pickupTimes',
  'pickupLocation',
  'isDurationChosen',
]

/** What is wrong with it counts for nothing. */
const withoutErrors = (name: string, value: unknown) => (name === 'error' ? undefined : value)

const entered = (form: ArticleForm) =>
  JSON.stringify(
    ENTERED.map((member) => form[member]),
    withoutErrors,
  )

/** A stored listing does not keep what was entered unless it is saved. A new one stays in the form until next time. */
const findUnsaved: Thunk<'inactive' | 'changed' | undefined> = (_dispatch, getState) => {
  const form = readForm(getState())
  const {id, status, asStored = form} = form
  if (!id) return undefined
  if (entered(form) !== entered(asStored)) return 'changed'
  return status === ARTICLE_STATUS.INACTIVE ? 'inactive' : undefined
}

/** What was given up must not come back with the page. */
const discardChanges: Thunk = (dispatch, getState) => {
  const {asStored} = readForm(getState())
  if (asStored) dispatch({type: ACTION_TYPES.ARTICLE_EDIT_SETUP, payload: asStored})
}

/** Gives what lists a listing again as it is. By then it has left the form with its page. */
const prepareRelisting: Thunk<() => void> = (dispatch, getState) => {
  const stored = readForm(getState(), 'asStored') ?? readForm(getState())
  const payload = {...stored, key: randomId()}
  return () => {
    dispatch({type: ACTION_TYPES.ARTICLE_EDIT_SETUP, payload})
    dispatch(submitListing())
  }
}

/** Asks before what was entered for a stored listing is lost, and keeps the form in front while it is being saved. */
export function useLeaveQuestion(isSaving: boolean) {
  const t = useTexts('scenes.articleCreate')
  const dispatch = useDispatch()
  /** Nobody is asked twice. */
  const mayLeave = useRef(false)

  /** True when the answer decides whether the screen goes. */
  const ask = useCallback(
    (leave: () => void) => {
      if (dispatch(isAwaitingReply)) return true
      const reason = mayLeave.current ? undefined : dispatch(findUnsaved)
      if (reason === 'inactive') {
        mayLeave.current = true
        alert('', t('makeArticleActiveModal.title'), [
          {text: t('makeArticleActiveModal.no'), style: 'cancel'},
          {text: t('makeArticleActiveModal.yes'), onPress: dispatch(prepareRelisting)},
        ])
      }
      if (reason !== 'changed') return false
      const goAhead = () => {
        mayLeave.current = true
        dispatch(discardChanges)
        leave()
      }
      askToDiscard(goAhead)
      return true
    },
    [dispatch, t],
  )
  const isStored = useSelector((state) => Boolean(readForm(state, 'id')))
  useHeldScreen(ask, isStored || isSaving)
}
