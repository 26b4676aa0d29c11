/*
 * Draws one radio button in the category tray, with an icon and a name from the store, or a large
 * text for the choice of everything. It holds no selection: the parent says whether it is selected
 * and is told of a press. A category that is not in the store yet is fetched when the button first
 * appears, and the name and icon follow by themselves once it arrives.
 */
import {Pressable, StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {NOT_LOADED} from '@/core/store/loadStatus'
import {Image} from '@/ui/Image'
import {RADIO_OFF, RADIO_ON} from '@/ui/images'
import {pressOnSpace} from '@/ui/keyboard'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {useEffectOnce} from '@/ui/useEffectOnce'
import {fetchCategory} from '../../../state/fetchCategories'
import {ALL, type CategoryFilter} from '../../../state/stories'
import {selectFeedCategory} from '../../../state/storiesFilter'

const log = logger('components:feed-filter')

interface FilterProps {
  /**
   * Either the id of a category or ALL, which stands for no narrowing and has no record to fetch.
   */
  id: CategoryFilter
  isSelected: boolean
  /**
   * Called on every press, also when this choice is already the selected one.
   */
  update: (id: CategoryFilter) => void
}

/** One category among the choices, or all of them. */
export function Filter({id, isSelected, update}: FilterProps) {
  const t = useTexts('components.feedFilter.category')
  const dispatch = useDispatch()
  // Name, icon and load status are selected apart, so the button is drawn again only when one of
  // these values changes, and not for other changes to the category.
  const name = useSelector((state) => selectFeedCategory(state, {id}).name)
  const icon = useSelector((state) => selectFeedCategory(state, {id}).icon)
  const isMissing = useSelector((state) => selectFeedCategory(state, {id}).loadStatus === NOT_LOADED)
  // Runs once, with the status found at the first render. A failed request is therefore not
  // repeated while the button stays mounted; until a name is there, the button can still be
  // chosen.
  useEffectOnce(() => {
    if (id !== ALL && isMissing)
      dispatch(fetchCategory(id)).catch((failure: unknown) => log('Failed to load the category', failure))
  })
  // Shared by the press and the space key, so that both do the same.
  const choose = () => update(id)
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isSelected}
      // The keyboard reaches the choices at the chosen one and goes on with the arrows.
      tabIndex={isSelected ? 0 : -1}
      onPress={choose}
      {...pressOnSpace(choose)}
      style={styles.cell}
    >
      <View style={styles.content}>
        {icon ? <Image source={{uri: icon}} style={styles.icon} /> : null}
        {id === ALL ? (
          <Text size="xlarge" weight="medium" color="darkGrey" align="center">
            {t('all')}
          </Text>
        ) : (
          <Text size="xsmall" weight="medium" color="darkGrey" align="center" numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        )}
      </View>
      <View style={styles.radio}>
        <Image source={isSelected ? RADIO_ON : RADIO_OFF} style={styles.mark} />
      </View>
    </Pressable>
  )
}

/**
 * Of the height of 110 the radio mark takes 35 and leaves 75 for the content. An icon of 32 and a
 * name of two lines at 14 make 60, so 15 remain for the gap and the padding above and below, which
 * are one quarterSpacing each.
 */
const {quarterSpacing, borderRadius, colors} = metrics

const styles = StyleSheet.create({
  cell: {
    height: 110,
    borderRadius: borderRadius.small,
    backgroundColor: colors.paleGrey,
  },
  content: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: quarterSpacing, padding: quarterSpacing},
  icon: {width: 32, height: 32, borderRadius: borderRadius.small},
  name: {lineHeight: 14},
  radio: {height: 35, alignItems: 'center', justifyContent: 'center'},
  mark: {width: 20, height: 20},
})
