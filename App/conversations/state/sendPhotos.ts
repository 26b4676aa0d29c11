import {origin} from '@/analytics/vocabulary'
import {callService} from '@/core/api/callService'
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

/** What is on its way or has failed, by where it lies on the device. */
const picked = new Map<string, PickedImage>()

const sendOne =
  (conversationId: number, image: PickedImage): Thunk<Promise<void>> =>
  async (dispatch) => {
    const payload = {localImage: image.path, conversationId}
    // A page that is loaded again has lost the picture.
    const stopWarning = warnBeforeUnload()
    try {
      const fetchToken = () => dispatch(fetchConversationToken(conversationId, image))
      const uid = await dispatch(sendPhoto(image, {fetchToken, origin: origin.CONVERSATION}))
      await dispatch(sendImageMessage(conversationId, uid))
      dispatch(dropPhoto(conversationId, image.path))
    } catch (failure) {
      log('Failed to send a photo', failure)
      dispatch({type: ACTION_TYPES.CONVERSATION_PHOTO_UPLOAD_FAIL, payload})
    } finally {
      stopWarning()
    }
  }

/** Sends photos, each as a message of its own. Until the service has one, it stands in the thread as unsent. */
export const sendPhotos =
  (conversationId: number, images: readonly PickedImage[]): Thunk<Promise<void>> =>
  async (dispatch) => {
    for (const image of images) picked.set(image.path, image)
    const files = images.map(({path}) => path)
    dispatch({type: ACTION_TYPES.PHOTO_ADD_LOCAL_PREVIEW, payload: {files, conversationId}})
    await Promise.all(images.map((image) => dispatch(sendOne(conversationId, image))))
  }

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
    const image = picked.get(localImage)
    dispatch(dropPhoto(conversationId, localImage))
    if (image) await dispatch(sendPhotos(conversationId, [image]))
  }
