/*
 * Sends the post of the form and records the outcome in the store. The form is validated first;
 * only then is the request body built and handed to `sendOnce` together with a way to look for the
 * post in the feed. Failures are split in two: codes by field go to the store, and one code is
 * thrown to the caller.
 */
import {callService} from '@/core/api/callService'
import {ERROR_CODES} from '@/core/api/errorCodes'
import type {ApiError} from '@/core/api/errors'
import {PAGINATION, pageQuery} from '@/core/api/pagination'
import {sendOnce} from '@/core/api/sendOnce'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {getAccountId} from '@/profiles/state/account'
import {mapStoryServerErrors} from './mapStoryServerErrors'
import type {ServerStory} from './normaliseStory'
import {refusalCode, refusedFields} from './refusal'
import {getFeed} from './stories'
import {readStory} from './story'
import {buildStoryRequest, validateStoryData} from './validateStoryData'

const log = logger('app:redux:modules:story:create')

/** Adds a post, unless an earlier try has, whose answer was lost. */
const post =
  (key: object, text: string, body: FormData): Thunk<Promise<ServerStory>> =>
  (dispatch, getState) =>
    sendOnce({
      key,
      before: Math.max(0, ...getFeed(getState()).order),
      send: () => dispatch(callService<ServerStory>('POST', '/api/v2/feed/stories', body)),
      // A match must have an id above `latest`, belong to the signed-in account and hold the same
      // text apart from outer spaces. With `latest` 100, the user's own post 101 with these words
      // counts, and post 100 does not.
      find: async (latest) => {
        const newest = pageQuery(PAGINATION.INITIAL_PAGE, PAGINATION.RESULTS_PER_PAGE_SMALL)
        const stories = await dispatch(
          callService<ServerStory[]>('GET', `/api/v2/feed/community?order=id_desc&${newest}`),
        )
        const ownId = getAccountId(getState())
        return stories.find(
          ({id, user_id, content}) => id > latest && user_id === ownId && String(content).trim() === text.trim(),
        )
      },
    })

/**
 * Sends the post of the form, for which `key` stands. Resolves with its id, or rejects with an error code; fields keep
 * codes of their own.
 */
export const createStory =
  (key: object): Thunk<Promise<number>> =>
  async (dispatch, getState) => {
    // Read before the first wait, so that a change to the form during the request does not alter
    // it.
    const local = readStory(getState(), 'local', 'value') === true
    log('Validating story data...')
    const {fields, photo, errors, hasErrors} = validateStoryData(getState())
    // Nothing has been sent at this point.
    if (hasErrors) {
      dispatch({type: ACTION_TYPES.STORY_CREATE_FAIL, payload: errors})
      throw ERROR_CODES.message.CLIENT
    }
    // Building the body is inside as well, so a failure there also ends in `STORY_CREATE_FAIL`.
    try {
      const text = readStory(getState(), 'content', 'value') ?? ''
      const story = await dispatch(post(key, text, await buildStoryRequest(fields, photo)))
      log('Story create success', story.id)
      dispatch({type: ACTION_TYPES.STORY_CREATE_SUCCESS, payload: {...story, local}})
      return story.id
    } catch (reason) {
      log('Failed story create', reason)
      const failure = reason as Partial<ApiError>
      // This call may also lead the user to the phone verification.
      const code = refusalCode(failure)
      // After a failure other than a client error `refusedFields` gives an empty object, and the
      // thrown code alone tells what happened.
      dispatch({type: ACTION_TYPES.STORY_CREATE_FAIL, payload: mapStoryServerErrors(refusedFields(failure))})
      throw code
    }
  }
