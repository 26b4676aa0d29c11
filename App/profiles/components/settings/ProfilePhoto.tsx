/*
 * Shows the account's photo in a circle, with buttons to pick a new one or, for an account linked
 * to Facebook, to take the one from there. Both uploads go through the same useOneTask, so one
 * cannot start while the other runs. The picture itself comes from the store, where a preview
 * takes precedence over the stored photo.
 */
import {StyleSheet, View} from 'react-native'
import {Loader} from '@/accounts/components/Loader'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {tellFailure} from '@/core/tellFailure'
import {showImagePicker} from '@/platform/imagePicker'
import {Button} from '@/ui/Button'
import {Image} from '@/ui/Image'
import {images} from '@/ui/images'
import {metrics} from '@/ui/theme/metrics'
import {readAccount} from '../../state/account'
import {uploadAvatar, uploadFacebookAvatar} from '../../state/avatarUpload'
import {useOneTask} from '../useOneTask'

/** The user's photo, and the ways to change it. A new one shows while it is still being sent. */
export function ProfilePhoto({hasDefaultAvatar}: {hasDefaultAvatar: boolean}) {
  const t = useTexts('components.profilePhoto')
  const avatar = useSelector((state) => readAccount(state, 'current_avatar'))
  const hasFacebook = useSelector((state) => Boolean(readAccount(state, 'facebook_id')))
  const {isRunning, run} = useOneTask()
  // Takes the first preview, if any; the empty array covers both an account without an avatar and
  // an avatar without a preview.
  const [preview] = avatar?.preview ?? []
  // Falls from the preview to the large picture, and to the placeholder in the markup when neither
  // exists.
  const uri = preview ?? avatar?.large
  // It may have been sent from here before the screen was left and opened again.
  const isLoading = isRunning || preview !== undefined

  const change = async () => {
    try {
      // A picker that returns nothing gives an empty array, so image is undefined and no upload
      // starts.
      const [image] = (await showImagePicker({circle: true})) ?? []
      if (image) await run('photo', uploadAvatar(image))
    } catch (failure) {
      // Only trouble with the picker arrives here, because run catches and reports a failed upload
      // itself. The user is therefore told once.
      tellFailure(failure)
    }
  }
  return (
    <View style={styles.column}>
      <View style={styles.circle}>
        <Image
          source={uri ? {uri} : images.PLACEHOLDER_AVATAR}
          defaultSource={images.PLACEHOLDER_AVATAR}
          resizeMode="cover"
          style={styles.picture}
        />
        <Loader visible={isLoading} />
      </View>
      <Button variant="tertiary" size="small" disabled={isLoading} onPress={change}>
        {t(hasDefaultAvatar ? 'add' : 'change')}
      </Button>
      {hasFacebook ? (
        <Button
          variant="tertiary"
          size="small"
          disabled={isLoading}
          onPress={() => run('facebook photo', uploadFacebookAvatar())}
        >
          {t('facebook')}
        </Button>
      ) : null}
    </View>
  )
}

/**
 * Used as the radius too: anything from half the side upwards makes a circle, and the hidden
 * overflow clips the picture and the loader to it.
 */
const SIDE = 146

const styles = StyleSheet.create({
  column: {alignItems: 'center', marginBottom: metrics.spacing},
  circle: {
    width: SIDE,
    height: SIDE,
    marginBottom: metrics.halfSpacing,
    borderRadius: SIDE,
    overflow: 'hidden',
    backgroundColor: metrics.colors.paleGrey,
  },
  picture: {width: '100%', height: '100%'},
})
