/*
 * Puts a sideways scrolling bar with the category filter above the feed. A press on a category
 * only changes a local choice; applying it stores the filter and then fetches the stories again.
 * The categories on offer are the user's subscriptions, loaded when the bar appears and again on
 * opening if there are none. Failures of these requests are logged and not shown.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {shallowEqual} from 'react-redux'
import {useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {chooseByArrows} from '@/ui/keyboard'
import {Layout} from '@/ui/Layout'
import {SideScroll} from '@/ui/SideScroll'
import {metrics} from '@/ui/theme/metrics'
import {useEffectOnce} from '@/ui/useEffectOnce'
import {fetchCategories, fetchSubscriptions} from '../../../state/fetchCategories'
import {fetchStories} from '../../../state/fetchStories'
import {ALL, type CategoryFilter, readStories} from '../../../state/stories'
import {selectCategoryFilter, setCategoryFilter} from '../../../state/storiesFilter'
import {Filter} from './Filter'
import {OverlayDropdownSelect} from './OverlayDropdownSelect'

const log = logger('components:feed-filter')
const logFailure = (failure: unknown) => log('Failed to filter the feed', failure)

/** Narrows the feed to one of the categories that the user takes part in. */
function Category() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  // The ids are compared one by one, so a new array with the same subscriptions does not draw the
  // filter again.
  const subscriptions = useSelector((state) => selectCategoryFilter(state).subscriptions, shallowEqual)
  const selectedValue = useSelector((state) => readStories(state, 'filter', 'category'))
  const selectedLabel = useSelector((state) => selectCategoryFilter(state).selectedLabel)
  /** What is chosen and not yet applied. */
  const [choice, setChoice] = useState<CategoryFilter>()
  // The unapplied choice wins over the stored filter. With ALL stored and category 7 pressed, the
  // tray marks 7 while the pill still says that nothing is set.
  const value = choice ?? selectedValue

  // The two requests do not wait for each other, and each has its own catch, so one that fails
  // does not stop the other.
  const load = () => {
    dispatch(fetchSubscriptions()).catch(logFailure)
    dispatch(fetchCategories()).catch(logFailure)
  }
  useEffectOnce(load)
  const save = () => {
    // Safe for the lines below, since value was worked out during the render and keeps the choice.
    // From here on the stored filter is what the tray shows.
    setChoice(undefined)
    // Applying what is already set asks the service for nothing.
    if (value === selectedValue) return
    // The stories are fetched only once the filter has been set; if setting it fails, the feed is
    // not fetched.
    dispatch(setCategoryFilter(value))
      .then(() => dispatch(fetchStories()))
      .catch(logFailure)
  }
  // Goes by the stored filter and not by the choice, so the pill changes only after the choice has
  // been applied.
  const isSet = selectedValue !== ALL
  const header = t('components.feedFilter.category.label')
  const choices: CategoryFilter[] = [ALL, ...subscriptions]
  return (
    <OverlayDropdownSelect
      label={isSet ? selectedLabel : header}
      header={header}
      button={t('components.articlesFilter.apply')}
      apply={save}
      // They could not be loaded before, or have been cleaned up with everything that can be loaded again.
      onOpen={() => subscriptions.length === 0 && load()}
      isSet={isSet}
    >
      <View {...chooseByArrows} accessibilityRole="radiogroup" accessibilityLabel={header} style={styles.grid}>
        {choices.map((id) => (
          <View key={`category-filter-${id}`} style={styles.cell}>
            <Filter id={id} isSelected={id === value} update={setChoice} />
          </View>
        ))}
      </View>
    </OverlayDropdownSelect>
  )
}

/** The filters above the feed. */
export function Bar() {
  return (
    <Layout.MaxWidth style={styles.bar}>
      <SideScroll>
        <Category />
      </SideScroll>
    </Layout.MaxWidth>
  )
}

const {halfSpacing, spacing} = metrics
/**
 * Each cell takes a third of the row, 33.33%, and carries half of the gap on every side. Two
 * neighbours thus stand halfSpacing apart, and the grid's padding is less by that half, which
 * leaves exactly spacing at the outer edge.
 */
const COLUMNS = 3

const styles = StyleSheet.create({
  bar: {padding: halfSpacing},
  grid: {flexDirection: 'row', flexWrap: 'wrap', padding: spacing - halfSpacing / 2},
  cell: {width: `${100 / COLUMNS}%`, padding: halfSpacing / 2},
})
