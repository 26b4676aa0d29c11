/*
 * Lays the photos out as cards that can be moved, with the button for more at the end. It keeps no
 * photos itself: the caller passes the list, and changes go back up through callbacks. Failed
 * uploads share a single message below the row, while a missing photo is reported beside the
 * upload button, and only when the row is empty.
 */
import {useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import type {PickedImage} from '@/platform/imagePicker/types'
import {DOUBLE_PRESS_MILLISECONDS} from '@/ui/doublePress'
import {InputError} from '@/ui/InputError'
import {Layout} from '@/ui/Layout'
import {ReorderRow} from '@/ui/ReorderRow'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import type {PhotoPreview} from '../../state/form'
import {MAX_PHOTO_UPLOADS} from '../../state/listingPhotos'
import {CARD_SIZE, PhotoCard} from './PhotoCard'
import {PhotoUploadButton} from './PhotoUploadButton'

/**
 * Together with CARD_SIZE this gives the row a step of 126 from one card to the next.
 */
const GAP = 10

interface PhotoRowProps {
  /**
   * A photo's own order, not its place in the row, picks its fallback. Without an order the index
   * is -1, which finds none.
   */
  photos: readonly PhotoPreview[]
  /** A photo is missing. */
  isMissing?: boolean
  /** Pictures of the listing that was copied, which show until the copies are ready. */
  fallbacks?: readonly (string | undefined)[]
  onAdd: (images: readonly PickedImage[]) => void
  /**
   * Takes the whole list in its new order, not a pair of places.
   */
  onReorder: (photos: readonly PhotoPreview[]) => void
  /**
   * Counted from 0, unlike the place that a card is given: removing the card with place 1 sends 0.
   */
  onRemove: (place: number) => void
  onRetry: (photo: PhotoPreview) => void
}

/** The photos of a listing or an event, in the order in which others will see them. */
export function PhotoRow({photos, isMissing, fallbacks = [], ...actions}: PhotoRowProps) {
  const t = useTexts('components.articleCreate.photos')
  const count = photos.length
  // A ref and not state, because the next press must see the new time at once and nothing drawn
  // depends on it.
  const removedAt = useRef(0)
  /** The next photo slides to where the finger still is. */
  const remove = (place: number) => {
    // Ignored presses do not set the time, so they cannot lengthen the wait. If the limit were
    // 300, presses at 0, 200 and 350 would remove photos at 0 and 350.
    if (Date.now() - removedAt.current < DOUBLE_PRESS_MILLISECONDS) return
    removedAt.current = Date.now()
    actions.onRemove(place)
  }
  const labels = {
    // The place comes counted from 0, so place 2 in a row of three is read out as 3 of 3.
    item: (place: number) => t('card', {place: place + 1, count}),
    left: t('move.left'),
    right: t('move.right'),
    keys: t('move.keys'),
  }
  return (
    <Layout.MaxWidth style={styles.field}>
      <ReorderRow
        items={photos}
        keyOf={({localImage, uid}) => localImage ?? uid ?? ''}
        step={CARD_SIZE + GAP}
        labels={labels}
        onReorder={actions.onReorder}
        renderItem={(photo, place) => (
          <PhotoCard
            photo={photo}
            place={place + 1}
            fallback={fallbacks[photo.order ?? -1]}
            onRemove={() => remove(place)}
            onRetry={() => actions.onRetry(photo)}
          />
        )}
      >
        <View style={styles.end}>
          <PhotoUploadButton count={count} onAdd={actions.onAdd} />
          {count === 0 ? (
            <Text
              size="small"
              color="grey"
              hexColor={isMissing ? colors.system.errorBackground : undefined}
              style={styles.hint}
            >
              {isMissing ? t('error') : t('photoLimit', {maxCount: MAX_PHOTO_UPLOADS})}
            </Text>
          ) : null}
        </View>
      </ReorderRow>
      <InputError text={photos.some(({hasFailed}) => hasFailed) ? t('photoUpload.error') : undefined} hasIcon={false} />
    </Layout.MaxWidth>
  )
}

const styles = StyleSheet.create({
  field: {padding: metrics.spacing},
  end: {flexDirection: 'row', alignItems: 'center'},
  hint: {marginLeft: metrics.spacing},
})
