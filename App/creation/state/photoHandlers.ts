import {fromJS, type List} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Handlers, Slice} from '@/core/store/types'
import {changeMeant, hasKey} from './changeMeant'

type Previews = List<Slice>

const PREVIEW = ['photo', 'preview']
const previewsOf = (form: Slice) => form.getIn(PREVIEW) as Previews

/**
 * Changes the row of photos. What is saved always follows from the row: each photo that has arrived, with its place,
 * whatever the order in which they arrived.
 */
export function withPreviews(form: Slice, previews: Previews): Slice {
  const photos = previews
    .map((preview, order) => fromJS({uid: preview.get('uid'), order}) as Slice)
    .filter((photo) => photo.get('uid'))
  return form.setIn(PREVIEW, previews).setIn(['photo', 'photos'], photos)
}

const withoutError = (form: Slice) => form.setIn(['photo', 'error'], null)

/** Changes the preview of one picked picture; one that has left the row stays away. */
function changePreview(
  form: Slice,
  localImage: string,
  change: (previews: Previews, index: number) => Previews,
): Slice {
  const placeIn = (one: Slice) => previewsOf(one).findIndex((preview) => preview.get('localImage') === localImage)
  return changeMeant(
    form,
    (one) => placeIn(one) >= 0,
    (one) => withPreviews(one, change(previewsOf(one), placeIn(one))),
  )
}

const merge = (values: Record<string, unknown>) => (previews: Previews, index: number) =>
  previews.update(index, (preview) => preview?.merge(values) as Slice)

export const photoHandlers: Handlers<Slice> = {
  // With a conversation these two are about a message.
  [ACTION_TYPES.PHOTO_ADD_LOCAL_PREVIEW]: (form, {payload: {files, conversationId}, key}) => {
    if (conversationId) return form
    const added = fromJS(files.map((localImage) => ({localImage}))) as Previews
    return changeMeant(form, hasKey(key), (meant) => withoutError(withPreviews(meant, previewsOf(meant).concat(added))))
  },
  [ACTION_TYPES.PHOTO_PREVIEW_CLEAR]: (form, {payload: {localImage, conversationId}}) =>
    conversationId ? form : changePreview(form, localImage, (previews, index) => previews.delete(index)),
  [ACTION_TYPES.PHOTO_UPLOAD_SUCCESS]: (form, {payload: {photo, localImage}}) =>
    changePreview(form, localImage, merge({uid: photo.uid, serverImage: photo.files.medium, hasFailed: false})),
  PHOTO_FAILED_SET: (form, {payload: {localImage, hasFailed}}) => changePreview(form, localImage, merge({hasFailed})),
  [ACTION_TYPES.PHOTO_CLEAR]: (form, {payload: {index}}) =>
    withoutError(withPreviews(form, previewsOf(form).delete(index))),
  [ACTION_TYPES.PHOTO_REORDER]: (form, {payload: {data}}) => {
    // Only the places are taken from the list: a photo may have arrived while somebody was dragging.
    const keys = data.map(({localImage, uid}) => localImage ?? uid)
    const place = (preview: Slice) => keys.indexOf((preview.get('localImage') ?? preview.get('uid')) as string)
    const places = keys.length
    return withoutError(
      withPreviews(
        form,
        previewsOf(form).sortBy((preview) => (place(preview) < 0 ? places : place(preview))),
      ),
    )
  },
}
