/*
 * Opens the image picker and hands the chosen images to the caller, provided that they all fit. At
 * the maximum the button is disabled and changes its picture and text. A failure of the picker is
 * only logged, which leaves the photos as they were.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {alert} from '@/platform/alert'
import {showImagePicker} from '@/platform/imagePicker'
import type {PickedImage} from '@/platform/imagePicker/types'
import {Image} from '@/ui/Image'
import {ADD_PHOTO, ADD_PHOTO_DISABLED} from '@/ui/illustrations'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {MAX_PHOTO_UPLOADS} from '../../state/listingPhotos'
import {CARD_SIZE} from './PhotoCard'

const log = logger('app:components:article-create:photo-upload')

interface PhotoUploadButtonProps {
  /** How many photos there are. */
  count: number
  /**
   * Gets at least one image, and no more than there is room for.
   */
  onAdd: (images: readonly PickedImage[]) => void
}

/** Lets people pick photos, as long as there is room for them. */
export function PhotoUploadButton({count, onAdd}: PhotoUploadButtonProps) {
  const t = useTexts('components.articleCreate.photos')
  const maxCount = MAX_PHOTO_UPLOADS
  const isFull = count >= maxCount
  const pick = async () => {
    try {
      // The picker's limit is the full maximum and not the room that is left, hence the check
      // below. A missing result counts as an empty choice, which does nothing.
      const images = (await showImagePicker({limit: maxCount})) ?? []
      // A choice is taken or refused as a whole. With 3 photos and a maximum of 10, 7 more are
      // passed on; 8 more would make 11, so none is added and the alert says that 7 are left.
      if (count + images.length > maxCount)
        alert('', t('photoUpload.limitExceeded', {maxCount, count: maxCount - count}))
      else if (images.length > 0) onAdd(images)
    } catch (failure) {
      log('Image picker error', failure)
    }
  }
  return (
    <Pressable accessibilityLabel={t('photoLimit', {maxCount})} disabled={isFull} onPress={pick} style={styles.button}>
      <View style={styles.content}>
        <Image source={isFull ? ADD_PHOTO_DISABLED : ADD_PHOTO} resizeMode="contain" style={styles.picture} />
        {isFull ? (
          <Text size="small" weight="medium" color="grey" align="center">
            {t('photoUpload.disabled', {maxCount})}
          </Text>
        ) : null}
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    width: CARD_SIZE,
    height: CARD_SIZE,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.base.greyLight,
    borderRadius: metrics.borderRadius.normal,
  },
  content: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  picture: {width: 58, height: 46},
})
