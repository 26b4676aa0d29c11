/*
 * Draws one category as a radio tile and stores it as the post's category when chosen. A tile
 * whose name is not in the store fetches its category and shows nothing until the name arrives.
 * Which tile is selected follows from the story state alone, so choosing one deselects the others
 * without the tiles knowing of each other.
 */
import {useEffect} from 'react'
import {StyleSheet, type ViewStyle} from 'react-native'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Image} from '@/ui/Image'
import {images} from '@/ui/images'
import {pressOnSpace} from '@/ui/keyboard'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {accessibilityRoles} from '@/ui/theme/names'
import {fetchCategory} from '../../state/fetchCategories'
import {readStories} from '../../state/stories'
import {readStory} from '../../state/story'
import {setCategory} from '../../state/storyFields'

const log = logger('app:components:story-category')

/**
 * Goes with the tile width in the styles: three tiles of 31.3% and four margins of 1.5% make 99.9%
 * of a row. Anything above 100% would push the third tile onto the next row.
 */
const COLUMNS = 3
/**
 * Applied on each inner side, so neighbours stand two gaps apart. Index 3 starts a row and has no
 * left margin (3 % 3 is 0); index 5 ends it and has no right one (5 % 3 is 2).
 */
const GAP = '1.5%'

/** The first and the last tile of a row stand flush with everything else. */
const margins = (index: number): ViewStyle => ({
  marginLeft: index % COLUMNS === 0 ? 0 : GAP,
  marginRight: index % COLUMNS === COLUMNS - 1 ? 0 : GAP,
})

/** A tile that makes its category that of the post. */
export function StoryCategory({id, index}: {id: number; index: number}) {
  const dispatch = useDispatch()
  const name = useSelector((state) => readStories(state, 'categories', id, 'name'))
  const icon = useSelector((state) => readStories(state, 'categories', id, 'icon'))
  // Null stands for no choice yet; then the first tile is the one the Tab key reaches. After a
  // choice it is the chosen tile instead.
  const chosen = useSelector((state) => readStory(state, 'categoryId', 'value'))
  const isSelected = chosen === id
  const isMissing = !name
  // Stands above the early return because hooks must run at each render, and a tile without a name
  // is just the one that needs it. A failed fetch is only logged and changes none of the
  // dependencies, so it does not repeat in a loop.
  useEffect(() => {
    if (isMissing) dispatch(fetchCategory(id)).catch((failure: unknown) => log('Failed to load a category', failure))
  }, [dispatch, id, isMissing])
  if (isMissing) return null
  // Shared by the press and the space key, so both do the same.
  const choose = () => dispatch(setCategory(id))
  return (
    <Pressable
      accessibilityRole={accessibilityRoles.RADIO}
      accessibilityLabel={name}
      aria-checked={isSelected}
      // The keyboard enters the grid once; arrows lead on.
      tabIndex={isSelected || (chosen === null && index === 0) ? 0 : -1}
      onPress={choose}
      {...pressOnSpace(choose)}
      style={[styles.tile, margins(index), isSelected && styles.selected]}
    >
      <Image source={icon ? {uri: icon} : images.LINK} resizeMode="contain" style={styles.icon} />
      <Text
        size="xsmall"
        weight="medium"
        align="center"
        numberOfLines={2}
        hexColor={isSelected ? colors.core.primary : colors.base.greyDark}
      >
        {name}
      </Text>
    </Pressable>
  )
}

/**
 * The border is there from the start, in the colour of the tile itself. Selecting changes only its
 * colour, so nothing in the grid moves.
 */
const styles = StyleSheet.create({
  tile: {
    flexBasis: '31.3%',
    alignItems: 'center',
    justifyContent: 'center',
    height: 82,
    marginBottom: metrics.halfSpacing,
    paddingHorizontal: metrics.quarterSpacing,
    borderWidth: 2,
    borderColor: metrics.colors.paleGrey,
    borderRadius: metrics.borderRadius.small,
    backgroundColor: metrics.colors.paleGrey,
  },
  selected: {borderColor: colors.core.primary},
  icon: {width: 32, height: 32},
})
