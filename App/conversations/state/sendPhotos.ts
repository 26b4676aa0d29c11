import {origin} from '@/analytics/vocabulary'
import {callService} from '@/core/api/callService'
import {CLIENT_ERROR, errorType} from '@/core/api/errors'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {type PhotoUploadToken, sendPhoto} from '@/creation/state/photoUpload'
import type {PickedImage} from '@/platform/imagePicker'
import {warnBeforeUnload} from '@/platform/unloadWarning'
import {sendImageMessage} from './createMessage'

const log = logger('app:conversations:send-photos')

/** Lets the app store one picture for a conversation. */
const fetchConversationToken =
  (conversationId: number, {width, height}: PickedImage): Thunk<Promise<PhotoUploadToken>> =>
  (dispatch) =>
    dispatch(
      callService<PhotoUploadToken>(
        'POST',
        `/api/v2/conversations/${conversationId}/messages/create_image_upload_token`,
        {
          width,
          height,
        },
      ),
    )

interface Photo {
  image: PickedImage
  /** Given once the picture is stored: then only its message is missing. */
  uid?: string
}

/** What is on its way or has failed, by where it lies on the device. */
const picked = new Map<string, Photo>()

const sendOne =
  (conversationId: number, photo: Photo): Thunk<Promise<void>> =>
  async (dispatch) => {
    const {image} = photo
    const payload = {localImage: image.path, conversationId}
    // A page that is loaded again has lost the picture.
    const stopWarning = warnBeforeUnload()
    try {
      const fetchToken = () => dispatch(fetchConversationToken(conversationId, image))
      photo.uid ??= await dispatch(sendPhoto(image, {fetchToken, origin: origin.CONVERSATION}))
      dispatch({type: 'CONVERSATION_PHOTO_STORED', payload: {...payload, uid: photo.uid}})
      await dispatch(sendImageMessage(conversationId, photo.uid))
      dispatch(dropPhoto(conversationId, image.path))
    } catch (failure) {
      log('Failed to send a photo', failure)
      // The service may not keep it for ever.
      if (errorType(failure) === CLIENT_ERROR) photo.uid = undefined
      dispatch({type: ACTION_TYPES.CONVERSATION_PHOTO_UPLOAD_FAIL, payload})
    } finally {
      stopWarning()
    }
  }

const sendAll =
  (conversationId: number, photos: readonly Photo[]): Thunk<Promise<void>> =>
  async (dispatch) => {
    for (const photo of photos) picked.set(photo.image.path, photo)
    const files = photos.map(({image}) => image.path)
    dispatch({type: ACTION_TYPES.PHOTO_ADD_LOCAL_PREVIEW, payload: {files, conversationId}})
    await Promise.all(photos.map((photo) => dispatch(sendOne(conversationId, photo))))
  }

/** Sends photos, each as a message of its own. Until the service has one, it stands in the thread as unsent. */
export const sendPhotos = (conversationId: number, images: readonly PickedImage[]) =>
  sendAll(
    conversationId,
    images.map((image) => ({image})),
  )

/** Gives a photo up, or takes away what stood for one that has arrived. */
export const dropPhoto =
  (conversationId: number, localImage: string): Thunk =>
  (dispatch) => {
    picked.delete(localImage)
    dispatch({type: ACTION_TYPES.PHOTO_PREVIEW_CLEAR, payload: {localImage, conversationId}})
  }

export const sendPhotoAgain =
  (conversationId: number, localImage: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    const photo = picked.get(localImage)
    dispatch(dropPhoto(conversationId, localImage))
    if (photo) await dispatch(sendAll(conversationId, [photo]))
  }
