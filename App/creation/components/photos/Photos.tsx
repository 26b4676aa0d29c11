/*
 * Connects the row of photos to the form: selectors supply what it shows, and its callbacks become
 * dispatches. The analysis is drawn below it only on the page for a new listing.
 */
import {useRoute} from '@react-navigation/native'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {getArticle} from '@/listing/state/article'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {readForm} from '../../state/form'
import {addListingPhotos, clearPhoto, reorderPhoto, sendListingPhoto} from '../../state/listingPhotos'
import {Spacer} from '../Spacer'
import {ImageAnalyse} from './ImageAnalyse'
import {PhotoRow} from './PhotoRow'

/** The photos of the listing form, and the help that the service gives from the first of them. */
export function Photos() {
  const dispatch = useDispatch()
  const photos = useSelector((state) => readForm(state, 'photo', 'preview'))
  // The callback holds the key from its own render, so picked images go with the key that the form
  // had when the picker was opened, even if it answers later.
  const key = useSelector((state) => readForm(state, 'key'))
  const error = useSelector((state) => readForm(state, 'photo', 'error'))
  // The row looks these images up by a photo's order, so they must be passed on in their own
  // sequence.
  const original = useSelector((state) => getArticle(state, readForm(state, 'clonedArticleId') ?? undefined))
  const isNew = useRoute().name === ROUTE_NAMES.ARTICLE_CREATE
  return (
    <>
      <PhotoRow
        photos={photos}
        isMissing={Boolean(error)}
        fallbacks={original?.images?.map(({files}) => files.medium)}
        onAdd={(images) => dispatch(addListingPhotos(images, key))}
        onReorder={(order) => dispatch(reorderPhoto(order))}
        onRemove={(place) => dispatch(clearPhoto(place))}
        onRetry={({localImage}) => localImage && dispatch(sendListingPhoto(localImage))}
      />
      {isNew ? <ImageAnalyse /> : null}
      <Spacer />
    </>
  )
}
