/*
 * Uploads picked photos in the background while the form already shows them by their local path.
 * Each result is written back through change, and settle lets a save wait for the uploads that are
 * running.
 */
import {useRef} from 'react'
import {origin} from '@/analytics/vocabulary'
import {useDispatch} from '@/core/store/hooks'
import type {PhotoPreview} from '@/creation/state/form'
import {fetchPhotoUploadToken} from '@/creation/state/listingPhotos'
import {sendPhoto} from '@/creation/state/photoUpload'
import type {PickedImage} from '@/platform/imagePicker/types'
import type {EventFormState} from './useEventForm'

/** Sends the event's photos as soon as they are picked, and keeps their row. */
export function useEventPhotos(change: EventFormState['change']) {
  const dispatch = useDispatch()
  const picked = useRef(new Map<string, PickedImage>()).current
  const running = useRef(new Map<string, Promise<void>>()).current

  // Finds the photo by path and not by position, so moving it during an upload does no harm, and a
  // result for a removed photo matches nothing.
  const set = (localImage: string, values: PhotoPreview) =>
    change(({photos}) => ({
      photos: photos.map((photo) => (photo.localImage === localImage ? {...photo, ...values} : photo)),
    }))

  async function upload(image: PickedImage) {
    const {path: localImage, width, height, mime: mimeType} = image
    const fetchToken = () => dispatch(fetchPhotoUploadToken({width, height, localImage, mimeType}))
    try {
      set(localImage, {uid: await dispatch(sendPhoto(image, {fetchToken, origin: origin.ARTICLE_MANAGEMENT}))})
    } catch {
      // The failure is kept on the photo and not thrown, so one failed upload does not reject the
      // promise that settle waits for.
      set(localImage, {hasFailed: true})
    }
    running.delete(localImage)
  }
  const send = (image: PickedImage) => running.set(image.path, upload(image))

  return {
    add(images: readonly PickedImage[]) {
      // The row must hold the photos before any upload starts, or a result would find no entry to
      // update.
      change(({photos}) => ({photos: [...photos, ...images.map(({path}) => ({localImage: path}))]}))
      for (const image of images) {
        picked.set(image.path, image)
        send(image)
      }
    },
    retry({localImage = ''}: PhotoPreview) {
      const image = picked.get(localImage)
      if (!image) return
      set(localImage, {hasFailed: false})
      send(image)
    },
    remove: (place: number) => change(({photos}) => ({photos: photos.filter((_photo, index) => index !== place)})),
    /** Only the order is taken: a photo may have arrived while somebody was dragging. */
    reorder(order: readonly PhotoPreview[]) {
      const keyOf = ({localImage, uid}: PhotoPreview) => localImage ?? uid
      const places = new Map(order.map((photo, index) => [keyOf(photo), index]))
      // Photos missing from the order go last: with b, a ordered, a newly added c gets 2 and the
      // row becomes b, a, c.
      const placeOf = (photo: PhotoPreview) => places.get(keyOf(photo)) ?? places.size
      change(({photos}) => ({photos: [...photos].sort((a, b) => placeOf(a) - placeOf(b))}))
    },
    /** Resolves when no photo is on its way any more. */
    settle: () => Promise.all(running.values()),
  }
}
