/*
 * Joins the option lists of the filters to the controls that show them. Each control gets its
 * value from the owner and reports a choice through onSelect, so nothing is remembered here. The
 * order is shown as radio buttons, the other filters as chips.
 */
import {StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {RadioButton} from '@/ui/RadioButton'
import {RadioGroup} from '@/ui/RadioGroup'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {
  availabilityFilters,
  type FilterOption,
  filters,
  getSortByFilters,
  withCollectionfilters,
} from '../../state/filterOptions'
import {useRanges} from '../../state/useRanges'
import {Beta} from './Beta'
import {FilterChips} from './FilterChips'

interface ControlProps {
  value?: string
  onSelect: (value: string) => void
}

/** How far away listings may be. */
export function Distance(props: ControlProps) {
  const {t} = useTranslator()
  return <FilterChips label={t('components.articlesFilter.distance')} options={useRanges()} {...props} />
}

/** Around which place the listings are. */
export function Location(props: ControlProps) {
  const {t} = useTranslator()
  // No test groups are passed, so only the role and the id of the user can decide whether this
  // filter shows.
  return (
    <Beta>
      <FilterChips
        label={t('components.articlesFilter.location.label')}
        options={filters(t)}
        scroll={false}
        {...props}
      />
    </Beta>
  )
}

/**
 * The props are spread last, as in the other chip filters, so a label or options added to
 * ControlProps would replace the ones set here.
 */
export function Availability(props: ControlProps) {
  const {t} = useTranslator()
  const label = t('components.articlesFilter.availability.label')
  return <FilterChips label={label} options={availabilityFilters(t)} {...props} />
}

/** Whether neighbours or volunteers have added the listings. */
export function CollectionLinked(props: ControlProps) {
  const {t} = useTranslator()
  return <FilterChips label={t('global.article.collectionType.label')} options={withCollectionfilters(t)} {...props} />
}

/**
 * The options come from the caller, so the radio buttons are not tied to any view.
 */
interface SortProps extends ControlProps {
  options: readonly FilterOption[]
  /** Stands before the value in each button's test identifier. */
  testIDPrefix?: string
}

/** In which order a list is. */
export function Sort({options, value, onSelect, testIDPrefix = ''}: SortProps) {
  const {t} = useTranslator()
  return (
    <View style={styles.order}>
      <Text weight="medium" style={styles.title}>
        {t('components.articlesFilter.sortedBy')}
      </Text>
      <RadioGroup accessibilityLabel={t('components.articlesFilter.sortedBy')} spacing={metrics.halfSpacing}>
        {options.map((option) => (
          <RadioButton
            key={option.value}
            testID={`${testIDPrefix}${option.value}`}
            label={option.label}
            isSelected={option.value === value}
            onPress={() => onSelect(option.value)}
          />
        ))}
      </RadioGroup>
    </View>
  )
}

/**
 * Fits Sort to one view, which decides both the options and the test identifiers. With a view "x"
 * and an option "new", the button is called order-x-filter-new.
 */
export function Order({sceneView, ...props}: ControlProps & {sceneView: string}) {
  const {t} = useTranslator()
  return <Sort options={getSortByFilters(sceneView, t)} testIDPrefix={`order-${sceneView}-filter-`} {...props} />
}

const styles = StyleSheet.create({
  order: {paddingTop: metrics.oneAndAHalfSpacing},
  title: {marginHorizontal: metrics.spacing},
})
