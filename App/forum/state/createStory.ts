import {callService} from '@/core/api/callService'
import {ERROR_CODES} from '@/core/api/errorCodes'
import type {ApiError} from '@/core/api/errors'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {mapStoryServerErrors} from './mapStoryServerErrors'
import type {ServerStory} from './normaliseStory'
import {refusalCode, refusedFields} from './refusal'
import {readStory} from './story'
import {buildStoryRequest, validateStoryData} from './validateStoryData'

const log = logger('app:redux:modules:story:create')

/** Sends the post of the form. Resolves with its id, or rejects with an error code; fields keep codes of their own. */
export const createStory = (): Thunk<Promise<number>> => async (dispatch, getState) => {
  const local = readStory(getState(), 'local', 'value') === true
  log('Validating story data...')
  const {fields, photo, errors, hasErrors} = validateStoryData(getState())
  if (hasErrors) {
    dispatch({type: ACTION_TYPES.STORY_CREATE_FAIL, payload: errors})
    throw ERROR_CODES.message.CLIENT
  }
  try {
    const body = await buildStoryRequest(fields, photo)
    const story = await dispatch(callService<ServerStory>('POST', '/api/v2/feed/stories', body))
    log('Story create success', story.id)
    dispatch({type: ACTION_TYPES.STORY_CREATE_SUCCESS, payload: {...story, local}})
    return story.id
  } catch (reason) {
    log('Failed story create', reason)
    const failure = reason as Partial<ApiError>
    const code = refusalCode(failure)
    dispatch({type: ACTION_TYPES.STORY_CREATE_FAIL, payload: mapStoryServerErrors(refusedFields(failure))})
    throw code
  }
}
