import {ERROR_CODES, SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import {t} from '@/core/i18n/t'
import {logger} from '@/core/log'
import type {RootState, Thunk} from '@/core/store/types'
import {failureText, tellFailure} from '@/core/tellFailure'
import {wait} from '@/core/wait'
import {fetchArticles} from '@/discovery/state/fetchArticles'
import {viewFromSubcategory} from '@/discovery/state/views'
import type {SceneView} from '@/listing/state/kinds'
import {navigationService} from '@/navigation/navigationService'
import {redirectToArticleCreate, redirectToArticleEdit, redirectToBrowse} from '@/navigation/redirects/articles'
import {redirectToSuccessModal} from '@/navigation/redirects/modals'
import {redirectToSettingsUserArticles} from '@/navigation/redirects/settings'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {alert} from '@/platform/alert'
import {getAccountId} from '@/profiles/state/account'
import {successModalType} from '@/ui/success/successModalType'
import {getFormElements} from '../getFormElements'
import {type ArticleForm, isUpdating, isUploading, readForm} from './form'
import {isWrong} from './formErrors'
import {save} from './save'

const {NO_SELLING} = SERVER_ERROR_MESSAGES.article
const log = logger('app:scenes:articleCreate')

/** The service may need this long until its lists show what has just been saved. */
const QUICK_ARTICLES_REPLICATION_DELAY = 4000

/** Most often the listing stands in its list before the success screen is closed. */
const refreshList =
  (sceneView?: SceneView): Thunk<Promise<void>> =>
  async (dispatch) => {
    for (const delay of [0, QUICK_ARTICLES_REPLICATION_DELAY]) {
      await wait(delay)
      await dispatch(fetchArticles({sceneView})).catch(() => log('Failed to load the list again'))
    }
  }

/** An answer that takes longer holds nobody back any more. */
const PATIENCE = 15_000

interface Sending {
  sentAt: number
  /** Resolves with the error code, if there is one. */
  end: Promise<unknown>
}
/** What the service still owes an answer for, by the key of what is saved. */
const unanswered = new Map<string | undefined, Sending>()

const sendingOf = (state: RootState) => unanswered.get(readForm(state, 'key'))

/** Whether the form must stay until its answer comes: it then empties, or shows what was refused. */
export const isAwaitingReply: Thunk<boolean> = (_dispatch, getState) =>
  Date.now() - (sendingOf(getState())?.sentAt ?? 0) < PATIENCE

/** Saves the form and leads on to where the listing now stands. */
const saveAndLeave: Thunk<Promise<void>> = async (dispatch, getState) => {
  const {key, category} = readForm(getState())
  const isUpdate = isUpdating(getState())
  const sceneView = viewFromSubcategory[category]
  const {isLeft, ...meta} = await dispatch(save()).finally(() => unanswered.delete(key))
  dispatch(refreshList(sceneView))
  if (isLeft) return
  if (isUpdate) redirectToSettingsUserArticles()
  else {
    if (navigationService.isCurrentRoute(ROUTE_NAMES.ARTICLE_EDIT)) navigationService.popToTop()
    dispatch(redirectToBrowse({sceneView}))
  }
  redirectToSuccessModal({type: successModalType.ARTICLE_CREATE, meta})
}

const {user, message} = ERROR_CODES
const FORMS: readonly (string | undefined)[] = [ROUTE_NAMES.ARTICLE_CREATE, ROUTE_NAMES.ARTICLE_EDIT]

const isAnyFieldWrong = (state: RootState) =>
  getFormElements(readForm(state, 'category')).some(({members}) => isWrong(state, members))

/** Says what no field says, and brings back a form that was left meanwhile, unless something else is written in it. */
const explain =
  (code: unknown, written: ArticleForm, userId?: number): Thunk =>
  (_dispatch, getState) => {
    // The verification is in front now.
    if (code === user.NOT_VERIFIED) return
    // Nor is there a form any more once the session has ended.
    if (!getState().authentication.accessToken) return alert('', t('global.error.sessionEnded'))
    if (getAccountId(getState()) !== userId) return
    const {id, key, draft} = readForm(getState())
    if (key !== written.key) {
      const isThrownAway = !written.id && draft?.key !== written.key
      return isThrownAway ? undefined : alert(written.title.value ?? '', failureText())
    }
    if (!FORMS.includes(navigationService.getCurrentRoute()?.name)) {
      if (id) redirectToArticleEdit(id)
      else redirectToArticleCreate()
    }
    if (code === user.SUSPENDED) alert('', t('scenes.articleCreate.userSuspended'))
    else if (code !== message.CLIENT && code !== NO_SELLING && !isAnyFieldWrong(getState())) tellFailure()
  }

const submit: Thunk<Promise<unknown>> = async (dispatch, getState) => {
  const written = readForm(getState())
  const userId = getAccountId(getState())
  try {
    await dispatch(saveAndLeave)
  } catch (code) {
    log('Failed to save the listing', code)
    dispatch(explain(code, written, userId))
    return code
  }
}

/**
 * Saves what the form holds, and resolves with the error code if that fails. However often and from wherever it is
 * asked for, it is saved once at a time, and so there is one listing.
 */
export const submitListing = (): Thunk<Promise<unknown>> => async (dispatch, getState) => {
  if (isUploading(getState())) return alert('', t('scenes.articleCreate.photoIncomplete'))
  const running = sendingOf(getState())
  if (running) return running.end
  const sending = {sentAt: Date.now(), end: dispatch(submit)}
  unanswered.set(readForm(getState(), 'key'), sending)
  return sending.end
}
