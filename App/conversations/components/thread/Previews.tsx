/*
 * Shows the photos waiting to go out, each in a frame shaped as a photo message would be. While
 * one is being sent, a veil with a spinner covers it. Once it has failed, the veil gives way to a
 * mark whose press offers to send it again or discard it. The local image address identifies a
 * photo throughout, as the key in the list and in both actions.
 */
import {StyleSheet, View} from 'react-native'
import {readConversations} from '@/conversations/state/conversations'
import type {PhotoPreview} from '@/conversations/state/records'
import {dropPhoto, sendPhotoAgain} from '@/conversations/state/sendPhotos'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {showActionSheet} from '@/platform/actionSheet'
import {Image} from '@/ui/Image'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {metrics} from '@/ui/theme/metrics'
import {frames, useDetectImageOrientation} from '../message/orientation'
import {NotSent} from './NotSent'

interface PhotoCardProps {
  conversationId: number
  photo: PhotoPreview
}

/**
 * A preview without the flag counts as still being sent, so it shows the spinner and no mark.
 */
function PhotoCard({conversationId, photo: {localImage, hasFailed = false}}: PhotoCardProps) {
  const t = useTexts('components.messageThread.unsent')
  const dispatch = useDispatch()
  // Sending again and discarding act on the store, and the card follows from what the store then
  // holds. Cancel has no handler, so the photo stays as it was.
  const showOptions = () =>
    showActionSheet({
      title: t('options'),
      options: [
        {label: t('again'), onPress: () => dispatch(sendPhotoAgain(conversationId, localImage))},
        {label: t('discard'), destructive: true, onPress: () => dispatch(dropPhoto(conversationId, localImage))},
        {label: t('cancel'), cancel: true},
      ],
    })
  return (
    <View style={styles.row}>
      {hasFailed && <NotSent onPress={showOptions} />}
      <View style={[styles.frame, frames[useDetectImageOrientation(localImage)]]}>
        <Image source={{uri: localImage}} resizeMode="cover" style={StyleSheet.absoluteFill} />
        {!hasFailed && (
          <View style={styles.veil}>
            <LoadingSpinner size="large" color={metrics.colors.black} />
          </View>
        )}
      </View>
    </View>
  )
}

/** The photos that the service does not have yet. */
export function Previews({conversationId}: {conversationId: number}) {
  // The empty list is supplied outside the selector. Inside it, a new array would be returned on
  // each call and look like a change every time.
  const photos = useSelector((state) => readConversations(state, 'items', conversationId, 'photo', 'preview')) ?? []
  return photos.map((photo) => <PhotoCard key={photo.localImage} conversationId={conversationId} photo={photo} />)
}

/**
 * The frame may shrink because its fixed width can exceed the row. In a list 320 wide the row gets
 * at most 256, less than the 270 of an upright frame, and the failure mark needs room as well.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'flex-end',
    alignItems: 'flex-end',
    gap: metrics.halfSpacing,
    maxWidth: '80%',
    marginTop: metrics.quarterSpacing,
  },
  frame: {flexShrink: 1, overflow: 'hidden', borderRadius: metrics.borderRadius.large},
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: metrics.loader.backgroundColor,
  },
})
