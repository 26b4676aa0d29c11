import {type ImageSourcePropType, StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Image} from '@/ui/Image'
import {InputError} from '@/ui/InputError'
import {images} from '@/ui/images'
import {chooseByArrows, pressOnSpace} from '@/ui/keyboard'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {accessibilityRoles} from '@/ui/theme/names'
import {readStory} from '../../state/story'
import {setVisibility} from '../../state/storyFields'

interface ChoiceProps {
  label: string
  icon: ImageSourcePropType
  isSelected: boolean
  /** The keyboard enters the group here; arrows lead on. */
  isStop: boolean
  onPress: () => void
}

const Choice = ({label, icon, isSelected, isStop, onPress}: ChoiceProps) => (
  <Pressable
    accessibilityRole={accessibilityRoles.RADIO}
    accessibilityLabel={label}
    aria-checked={isSelected}
    tabIndex={isStop ? 0 : -1}
    onPress={onPress}
    {...pressOnSpace(onPress)}
    style={[styles.pill, isSelected && styles.selected]}
  >
    <Image source={icon} resizeMode="contain" style={styles.icon} />
    <Text size="small" weight="medium" hexColor={isSelected ? colors.base.white : colors.core.primary}>
      {label}
    </Text>
  </Pressable>
)

const {MARKER_SMALL_ACTIVE, MARKER_SMALL_GREY, GLOBE_ACTIVE, GLOBE} = images

/** Who is to see the post: the neighbourhood or everybody. */
export function StoryVisibility() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const {value: isLocal, error} = useSelector((state) => readStory(state, 'local'))
  const label = t('components.storyVisibility.label')
  return (
    <>
      <Text>{label}</Text>
      <View {...chooseByArrows} role="radiogroup" aria-label={label} style={styles.row}>
        <Choice
          label={t('components.storyVisibility.local')}
          icon={isLocal === true ? MARKER_SMALL_ACTIVE : MARKER_SMALL_GREY}
          isSelected={isLocal === true}
          isStop={isLocal !== false}
          onPress={() => dispatch(setVisibility(true))}
        />
        <Choice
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
  pill: {
    flex: 0.48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: metrics.halfSpacing,
    minHeight: 44,
    paddingHorizontal: metrics.halfSpacing,
    borderWidth: 1,
    borderColor: colors.core.primary,
    borderRadius: 50,
  },
  selected: {backgroundColor: colors.core.primary},
  icon: {width: 15, height: 15},
})
