import {callService} from '@/core/api/callService'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {loadPatiently} from '@/core/api/recovery'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {wait} from '@/core/wait'
import {constructRequest, type StorageGrant} from '@/creation/state/photoUpload'
import {uploadForm} from '@/platform/formUpload'
import type {PickedImage} from '@/platform/imagePicker/types'
import {warnBeforeUnload} from '@/platform/unloadWarning'
import {getAccountId, readAccount} from './account'
import {fetchAccount} from './fetchAccount'

const log = logger('app:redux:modules:account:avatar')

/** The service hears of a stored file a moment after the storage has taken it. */
export const PHOTO_UPLOAD_WAIT_TIME = 2000
const PHOTO_DIMENSIONS = 1024

type AvatarGrant = StorageGrant & {uid: string}

const send =
  (image: PickedImage, mayGoOn: () => boolean): Thunk<Promise<void>> =>
  async (dispatch) => {
    const {width, height} = image
    const grant = await dispatch(callService<AvatarGrant>('POST', '/api/v1/avatars/create_token', {width, height}))
    log('Uploading avatar')
    await uploadForm(await constructRequest(image, grant))
    await wait(PHOTO_UPLOAD_WAIT_TIME)
    if (!mayGoOn()) return
    log('Claiming avatar', grant.uid)
    await dispatch(callService('PUT', '/api/v1/avatars/claim', {uid: grant.uid}))
  }

/** Makes a picture the user's photo. It shows at once, and goes again if that fails. */
export const uploadAvatar =
  (image: PickedImage): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const id = getAccountId(getState())
    const isTheirs = () => getAccountId(getState()) === id
    dispatch({type: ACTION_TYPES.AVATAR_UPLOAD_START, payload: image.path})
    // A page that is loaded again has lost the picture.
    const stopWarning = warnBeforeUnload()
    try {
      await dispatch(send(image, isTheirs))
    } catch (failure) {
      log('Failed avatar upload', failure)
      // Whoever has signed out meanwhile has taken the picture along.
      if (!isTheirs()) return
      dispatch({type: ACTION_TYPES.AVATAR_UPLOAD_FAIL})
      genericErrorHandler(dispatch, failure)
      throw failure
    } finally {
      stopWarning()
    }
    if (!isTheirs()) return
    await loadPatiently(() => dispatch(fetchAccount()))
    dispatch({type: ACTION_TYPES.AVATAR_UPLOAD_SUCCESS})
  }

/** Takes over the picture that the user has in the social network. */
export const uploadFacebookAvatar = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  log('Fetching facebook avatar...')
  const size = `width=${PHOTO_DIMENSIONS}&height=${PHOTO_DIMENSIONS}`
  const id = encodeURIComponent(readAccount(getState(), 'facebook_id') ?? '')
  const response = await fetch(`${EnvironmentConfig.FACEBOOK_GRAPH_URL}/v2.9/${id}/picture?${size}`)
  if (!response.ok) throw new Error(`The network answered ${response.status}`)
  const {type: mime} = await response.blob()
  await dispatch(uploadAvatar({path: response.url, width: PHOTO_DIMENSIONS, height: PHOTO_DIMENSIONS, mime}))
}
