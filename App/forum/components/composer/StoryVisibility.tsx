/*
 * Two pills that act as one radio group and write a single boolean, local, into the story state.
 * Until the user has chosen, that value is neither true nor false and no pill is selected, which
 * is why the comparisons are strict. A missing choice can be reported as an error below the pills.
 */
import {StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {ChoicePill} from '@/ui/ChoicePill'
import {InputError} from '@/ui/InputError'
import {images} from '@/ui/images'
import {chooseByArrows} from '@/ui/keyboard'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {readStory} from '../../state/story'
import {setVisibility} from '../../state/storyFields'

const {MARKER_SMALL_ACTIVE, MARKER_SMALL_GREY, GLOBE_ACTIVE, GLOBE} = images

/** Who is to see the post: the neighbourhood or everybody. */
export function StoryVisibility() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  // The first pill is the stop for the keyboard unless the second is chosen, so there is exactly
  // one stop in every state: with undefined or true it is the local pill, with false the global
  // one. A plain test for falsehood would show "global" as chosen before anybody chose.
  const {value: isLocal, error} = useSelector((state) => readStory(state, 'local'))
  const label = t('components.storyVisibility.label')
  return (
    <>
      <Text>{label}</Text>
      <View {...chooseByArrows} role="radiogroup" aria-label={label} style={styles.row}>
        <ChoicePill
          label={t('components.storyVisibility.local')}
          icon={isLocal === true ? MARKER_SMALL_ACTIVE : MARKER_SMALL_GREY}
          isSelected={isLocal === true}
          isStop={isLocal !== false}
          onPress={() => dispatch(setVisibility(true))}
        />
        <ChoicePill
          label={t('components.storyVisibility.global')}
          icon={isLocal === false ? GLOBE_ACTIVE : GLOBE}
          isSelected={isLocal === false}
          isStop={isLocal === false}
          onPress={() => dispatch(setVisibility(false))}
        />
      </View>
      <InputError text={error ? t('global.error.story.visibility') : undefined} />
    </>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', marginTop: metrics.halfSpacing},
})
