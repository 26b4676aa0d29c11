/*
 * Draws one photo as a square, with what can be done about it in its present state. useCardPicture
 * chooses the address and learns through onError and onLoad how loading went, while the photo's
 * uid and hasFailed tell about the upload. From these follow the veil with its progress, the layer
 * for trying again and the button for removal.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {Image} from '@/ui/Image'
import {PLACEHOLDER_ARTICLE_IMAGE} from '@/ui/illustrations'
import {REFRESH, ROUND_CLOSE_BLACK} from '@/ui/images'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import type {PhotoPreview} from '../../state/form'
import {useUploadProgress} from '../../state/uploadProgress'
import {useCardPicture} from './useCardPicture'

/**
 * Also sets the size of the upload button and the step of the row, so that all of them stay
 * aligned when it changes.
 */
export const CARD_SIZE = 116

interface PhotoCardProps {
  photo: PhotoPreview
  /** Counted from 1. */
  place: number
  /** Shows while the service does not have the picture ready. */
  fallback?: string
  /**
   * Gets no place or photo, as the row has already bound them.
   */
  onRemove: () => void
  onRetry: () => void
}

/** A photo in the form: on its way, failed or arrived. */
export function PhotoCard({photo, place, fallback, onRemove, onRetry}: PhotoCardProps) {
  const t = useTexts('components.articleCreate.photos')
  const {uri, isLoading, onError, onLoad} = useCardPicture(photo, fallback)
  // Busy means that the picture is being asked for again, or that the photo has neither a uid nor
  // a failure, so its upload is not over. A failed upload ends the second case, which brings back
  // the button for removal.
  const isBusy = isLoading || (!photo.uid && !photo.hasFailed)
  return (
    <View style={styles.card}>
      <Image
        source={{uri}}
        defaultSource={PLACEHOLDER_ARTICLE_IMAGE}
        onError={onError}
        onLoad={onLoad}
        style={styles.picture}
      />
      {isBusy ? <Veil localImage={photo.localImage} /> : null}
      {photo.hasFailed ? (
        <Pressable onPress={onRetry} style={[styles.veil, styles.failed]}>
          <Image source={REFRESH} style={styles.icon} />
          <Text size="small" weight="medium">
            {t('retry')}
          </Text>
        </Pressable>
      ) : null}
      {isBusy ? null : (
        <Pressable accessibilityLabel={t('remove', {place})} hitSlop={10} onPress={onRemove} style={styles.close}>
          <Image source={ROUND_CLOSE_BLACK} style={styles.icon} />
        </Pressable>
      )}
    </View>
  )
}

/**
 * Mounted only while the card is busy, so the progress is followed only then, and its steps redraw
 * the veil without the picture.
 */
function Veil({localImage}: Pick<PhotoPreview, 'localImage'>) {
  const share = useUploadProgress(localImage)
  // The share is taken as a fraction of 1: 0.426 becomes 43, which is both the value for screen
  // readers and the bar's width in per cent.
  const now = Math.round(share * 100)
  return (
    <View accessibilityRole="progressbar" accessibilityValue={{min: 0, max: 100, now}} style={styles.veil}>
      <LoadingSpinner size="large" color={colors.base.black} />
      <View style={[styles.progress, {width: `${now}%`}]} />
    </View>
  )
}

/**
 * The card clips what it holds, so picture, veil and bar follow its round corners. The failed
 * style comes after veil in the list and replaces only its background.
 */
const styles = StyleSheet.create({
  card: {
    width: CARD_SIZE,
    height: CARD_SIZE,
    borderRadius: metrics.borderRadius.normal,
    overflow: 'hidden',
    backgroundColor: colors.base.greySoft,
  },
  picture: {width: CARD_SIZE, height: CARD_SIZE},
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: metrics.loader.backgroundColor,
  },
  failed: {backgroundColor: 'rgba(255, 255, 255, 0.85)'},
  progress: {position: 'absolute', left: 0, bottom: 0, height: 4, backgroundColor: colors.core.primary},
  close: {
    position: 'absolute',
    top: metrics.quarterSpacing,
    right: metrics.quarterSpacing,
    borderRadius: 12,
    // The cross is cut out of its circle.
    backgroundColor: colors.base.white,
  },
  icon: {width: 24, height: 24},
})
