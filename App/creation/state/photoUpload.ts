import {MixPanel} from '@/analytics/providers/MixPanel'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {toFilePart} from '@/platform/filePart'
import type {PickedImage} from '@/platform/imagePicker/types'

const log = logger('app:redux:modules:photo:upload')

/** Leave to send one picture to the storage. */
export interface PhotoUploadToken {
  url: string
  /** Sent along as they are, in this order. */
  fields: Readonly<Record<string, string>>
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

/** The form that the storage takes: the grant's fields first, the picture last. */
export async function constructRequest(image: PickedImage, {url, fields}: PhotoUploadToken) {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields)) form.append(name, value)
  const type = image.mime || JPEG
  form.append('content-type', type)
  form.append('file', await toFilePart({path: image.path, name: image.filename || 'image.jpg', type}))
  // The request names its content type itself, together with the boundary between the parts.
  return new Request(url, {method: 'POST', body: form})
}

async function store(image: PickedImage, grant: PhotoUploadToken) {
  const response = await fetch(await constructRequest(image, grant))
  if (!response.ok) throw new Error(`The storage answered ${response.status}`)
}

/** Sends a picture to the storage. Resolves with true or with the failure; never rejects. */
export const uploadPhoto =
  (image: PickedImage, grant: PhotoUploadToken): Thunk<Promise<true | UploadFailure>> =>
  async (dispatch) => {
    log('Uploading photo')
    const fileExtension = getFileExtension(image.path)
    MixPanel.trackWithProperties(uploadPhotoStatus.PENDING, {fileExtension})
    try {
      await store(image, grant)
    } catch (failure) {
      log('Failed to upload the photo', failure)
      return {error: String(failure), status: grant.fields.success_action_status, fileExtension}
    }
    dispatch({type: ACTION_TYPES.PHOTO_UPLOAD_SUCCESS, payload: {photo: grant.photo, localImage: image.path}})
    MixPanel.trackWithProperties(uploadPhotoStatus.SUCCESS, {fileExtension})
    return true
  }
