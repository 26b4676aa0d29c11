import {MixPanel} from '@/analytics/providers/MixPanel'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {toFilePart} from '@/platform/filePart'
import {uploadForm} from '@/platform/formUpload'
import {makeSmall} from '@/platform/imagePicker'
import type {PickedImage} from '@/platform/imagePicker/types'
import {setUploadProgress} from './uploadProgress'

const log = logger('app:redux:modules:photo:upload')

/** Leave to send one picture to the storage. */
export interface StorageGrant {
  url: string
  /** Sent along as they are, in this order. */
  fields: Readonly<Record<string, string>>
}

export interface PhotoUploadToken extends StorageGrant {
  photo: {uid: string; files: {medium: string}}
}

/** Why a picture is not stored, as analytics knows it. */
export type UploadFailure = {error: string; status?: string; fileExtension: string}

/** The analytics events of one upload. */
export const uploadPhotoStatus = {
  PENDING: 'PHOTO_UPLOAD_PENDING',
  SUCCESS: 'PHOTO_UPLOAD_SUCCESS',
  FAILURE: 'PHOTO_UPLOAD_FAILURE',
} as const

export const getFileExtension = (path: string) => /\.([^.?#]*)(?:[?#]|$)/.exec(path)?.[1] ?? ''

const JPEG = 'image/jpeg'

/** What the storage takes: the grant's fields first, the picture last. */
export async function constructRequest(image: PickedImage, {url, fields}: StorageGrant) {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields)) form.append(name, value)
  const type = image.mime || JPEG
  form.append('content-type', type)
  form.append('file', await toFilePart({path: await makeSmall(image), name: image.filename || 'image.jpg', type}))
  return {url, form}
}

/** Sends a picture to the storage. Resolves with true or with the failure; never rejects. */
export const uploadPhoto =
  (image: PickedImage, grant: PhotoUploadToken): Thunk<Promise<true | UploadFailure>> =>
  async (dispatch) => {
    log('Uploading photo')
    const fileExtension = getFileExtension(image.path)
    MixPanel.trackWithProperties(uploadPhotoStatus.PENDING, {fileExtension})
    try {
      const onProgress = (share: number) => setUploadProgress(image.path, share)
      await uploadForm({...(await constructRequest(image, grant)), onProgress})
    } catch (failure) {
      log('Failed to upload the photo', failure)
      return {error: String(failure), status: grant.fields.success_action_status, fileExtension}
    } finally {
      setUploadProgress(image.path, undefined)
    }
    dispatch({type: ACTION_TYPES.PHOTO_UPLOAD_SUCCESS, payload: {photo: grant.photo, localImage: image.path}})
    MixPanel.trackWithProperties(uploadPhotoStatus.SUCCESS, {fileExtension})
    return true
  }

interface Sending {
  /** Asks for leave to send the picture; each attempt needs a new one. */
  fetchToken: () => Promise<PhotoUploadToken>
  /** Where the picture belongs, for analytics. */
  origin: string
}

/** Sends a picture, a second time when the storage fails. Resolves with its uid, or rejects with the failure. */
export const sendPhoto =
  (image: PickedImage, {fetchToken, origin}: Sending): Thunk<Promise<string>> =>
  async (dispatch) => {
    const attempt = async () => {
      const grant = await fetchToken()
      return {uid: grant.photo.uid, result: await dispatch(uploadPhoto(image, grant))}
    }
    let {uid, result} = await attempt()
    if (result !== true) {
      log('retrying failed upload')
      ;({uid, result} = await attempt())
    }
    if (result === true) return uid
    MixPanel.trackWithProperties(uploadPhotoStatus.FAILURE, {...result, origin})
    log('retry upload failed')
    throw result
  }
