import {origin} from '@/analytics/vocabulary'
import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {PickedImage} from '@/platform/imagePicker/types'
import type {PhotoPreview} from './form'
import {type PhotoUploadToken, sendPhoto} from './photoUpload'

const log = logger('app:redux:modules:photo:listing')

/** Photos of one listing. */
export const MAX_PHOTO_UPLOADS = 10

/** Shows pictures that are about to be sent, in a conversation or else in the listing form. */
export const setPhotoPreviews = (files: readonly string[] = [], conversationId?: number) => ({
  type: ACTION_TYPES.PHOTO_ADD_LOCAL_PREVIEW,
  payload: {files, conversationId},
})

export const clearPhotoPreview = (localImage: string, conversationId?: number) => ({
  type: ACTION_TYPES.PHOTO_PREVIEW_CLEAR,
  payload: {localImage, conversationId},
})

/** Takes the photo at that place out of the form. */
export const clearPhoto = (index: number) => ({type: ACTION_TYPES.PHOTO_CLEAR, payload: {index}})

/** Gives the form's photos a new order. */
export const reorderPhoto = (data: readonly PhotoPreview[]) => ({type: ACTION_TYPES.PHOTO_REORDER, payload: {data}})

interface Asked {
  width: number
  height: number
  localImage: string
  mimeType?: string
}

/** Asks for leave to send one photo of a listing or an event. */
export const fetchPhotoUploadToken =
  ({width, height, localImage, mimeType}: Asked): Thunk<Promise<PhotoUploadToken>> =>
  async (dispatch) => {
    log('Fetching upload token...')
    const body = {width, height, content_type: mimeType || undefined}
    try {
      return await dispatch(callService<PhotoUploadToken>('POST', '/api/v1/photos/create_token', body))
    } catch (failure) {
      log('Failed photo token fetch', failure)
      dispatch({type: ACTION_TYPES.PHOTO_UPLOAD_FAIL, payload: {localImage}})
      throw failure
    }
  }

/** What has been picked and not arrived yet, so that it can be sent again. */
const waiting = new Map<string, PickedImage>()

/** Sends a photo of the form, for the first time or again after it has failed. */
export const sendListingPhoto =
  (localImage: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    const image = waiting.get(localImage)
    if (!image) return
    const setFailed = (hasFailed: boolean) => dispatch({type: 'PHOTO_FAILED_SET', payload: {localImage, hasFailed}})
    setFailed(false)
    const {width, height, mime: mimeType} = image
    const fetchToken = () => dispatch(fetchPhotoUploadToken({width, height, localImage, mimeType}))
    try {
      await dispatch(sendPhoto(image, {fetchToken, origin: origin.ARTICLE_MANAGEMENT}))
      waiting.delete(localImage)
    } catch {
      setFailed(true)
    }
  }

/** Puts pictures at the end of the photos of the listing that they were picked for, and sends them all at once. */
export const addListingPhotos =
  (images: readonly PickedImage[], key?: string): Thunk =>
  (dispatch) => {
    dispatch({...setPhotoPreviews(images.map(({path}) => path)), key})
    for (const image of images) {
      waiting.set(image.path, image)
      dispatch(sendListingPhoto(image.path))
    }
  }
