/*
 * A camera button that lets the user pick a picture, has it made smaller and puts it into the
 * story state, where the banner reads it. The work is done by a thunk that lets its failures
 * through, while the button around it shows that it is busy and tells the user of a failure.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import type {Thunk} from '@/core/store/types'
import {tellFailure} from '@/core/tellFailure'
import {makeSmall, showImagePicker} from '@/platform/imagePicker'
import {Image} from '@/ui/Image'
import {CAMERA_SMALL} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {addPhoto, removePhoto} from '../../state/storyFields'

const log = logger('app:components:story-image-picker')

/** Turning back from the choice also takes away the photo that was there; a file that cannot be used does not. */
const choosePhoto: Thunk<Promise<void>> = async (dispatch) => {
  const images = await showImagePicker()
  // No list at all leaves the present photo alone; an empty list goes on to the removal below.
  if (!images) return
  const [picked] = images
  if (!picked) {
    log('No picture was chosen')
    dispatch(removePhoto())
    return
  }
  // This comes before the dispatch, so if it throws, the store still holds the former photo.
  const uri = await makeSmall(picked)
  // An empty file name also becomes image.jpg, because of || in place of ??.
  dispatch(addPhoto({uri, data: {uri, name: picked.filename || 'image.jpg', type: picked.mime}}))
}

/** Adds a photo to a post, in place of the one before. */
export function StoryImagePicker() {
  const t = useTexts('components.storyImagePicker')
  const dispatch = useDispatch()
  const [isLoading, setLoading] = useState(false)
  const pick = useOneAtATime(async () => {
    setLoading(true)
    try {
      await dispatch(choosePhoto)
    } catch (failure) {
      log('The photo cannot be used', failure)
      tellFailure()
    }
    // Reached after a failure too, since the catch does not throw again.
    setLoading(false)
  })
  return (
    <Pressable
      accessibilityLabel={t('button')}
      disabled={isLoading}
      onPress={pick}
      style={[styles.button, isLoading && styles.busy]}
    >
      <Image source={CAMERA_SMALL} resizeMode="contain" style={styles.icon} />
    </Pressable>
  )
}

/**
 * The negative margin takes back the padding, so the press area grows while the icon and its
 * neighbours stay in place.
 */
const styles = StyleSheet.create({
  button: {padding: metrics.threeQuarterSpacing, margin: -metrics.threeQuarterSpacing},
  busy: {opacity: 0.4},
  icon: {width: 24, height: 20},
})
