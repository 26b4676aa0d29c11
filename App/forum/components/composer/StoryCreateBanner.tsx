/*
 * Shows the photo held in the story state, with a cross in its corner that takes it away. It keeps
 * nothing of its own: the address is read from the store, and a press dispatches the removal,
 * after which the selector finds no address and the banner disappears.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {CLOSE} from '@/ui/frameImages'
import {Image} from '@/ui/Image'
import {Pressable} from '@/ui/Pressable'
import {metrics} from '@/ui/theme/metrics'
import {readStory} from '../../state/story'
import {removePhoto} from '../../state/storyFields'

/** The photo that goes with the post. */
export function StoryCreateBanner() {
  const t = useTexts('components.storyCreateBanner')
  const dispatch = useDispatch()
  const uri = useSelector((state) => readStory(state, 'banner', 'value', 'uri'))
  // Without an address nothing is drawn, not even the empty box, so the margin above the banner
  // goes as well.
  if (!uri) return null
  return (
    <View style={styles.box}>
      <Image source={{uri}} resizeMode="cover" style={styles.photo} />
      <Pressable accessibilityLabel={t('remove')} onPress={() => dispatch(removePhoto())} style={styles.remove}>
        <View style={styles.shade}>
          <Image source={CLOSE} resizeMode="contain" style={styles.cross} />
        </View>
      </Pressable>
    </View>
  )
}

/**
 * The press area is 44 by 44, larger than what is seen of it: a cross of 14 with 7 of padding on
 * both sides makes a shade of 28, and the radius of 14 turns that into a circle.
 */
const styles = StyleSheet.create({
  box: {
    width: '100%',
    height: 200,
    marginTop: metrics.halfSpacing,
    borderRadius: metrics.borderRadius.normal,
    overflow: 'hidden',
    backgroundColor: metrics.colors.offWhite,
  },
  photo: {width: '100%', height: '100%'},
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
  },
  // The cross is white, and so may be the photo.
  shade: {
    padding: 7,
    borderRadius: 14,
    backgroundColor: metrics.colors.backdrop.light,
    ...metrics.shadow.dark,
  },
  cross: {width: 14, height: 14},
})
