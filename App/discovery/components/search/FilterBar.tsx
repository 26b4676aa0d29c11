/*
 * Draws a scrolling row of chips, one for each section, and leaves the choice to its parent: the
 * active section comes in as a prop and a pressed one goes out through onChange. Options, event
 * name and event parameters can be supplied; without them the bar uses the sections and the event
 * of the search.
 */
import {StyleSheet, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import type {EventProperties} from '@/analytics/recorder'
import {origin} from '@/analytics/vocabulary'
import {useTranslator} from '@/core/i18n/t'
import {PROFILE_CATEGORY_FROM_SECTION, SceneView, SEARCH_CATEGORY_FROM_SECTION} from '@/listing/state/kinds'
import {Chip} from '@/ui/Chip'
import {ChipGroup} from '@/ui/ChipGroup'
import {metrics} from '@/ui/theme/metrics'
import type {FilterOption} from '../../state/filterOptions'

/**
 * Each name ends a translation key, so 'sell' reads components.search.filter.sell. The texts are
 * looked up during rendering, where the translator is at hand.
 */
const searchSections = [
  {value: SceneView.SEARCH_ALL, name: 'all'},
  {value: SceneView.SEARCH_FREE_ALL, name: 'free'},
  {value: SceneView.SEARCH_SELL_PRODUCT, name: 'sell'},
  {value: SceneView.SEARCH_BORROW, name: 'borrow'},
  {value: SceneView.SEARCH_WANTED_PRODUCT, name: 'wanted'},
] as const

interface FilterBarProps {
  /** The active one. */
  sceneView: string
  onChange: (sceneView: string) => void
  /** Without them, the sections of the search. */
  filterOptions?: readonly FilterOption[] | null
  event?: string
  /**
   * These are spread after section_category, so an entry of that name replaces the computed one.
   * Their origin also decides which table of categories is used.
   */
  eventParams?: EventProperties
}

/** The sections that a list of found or own listings can be narrowed down to. */
export function FilterBar({sceneView, onChange, filterOptions, event, eventParams}: FilterBarProps) {
  const {t} = useTranslator()
  // Only null and undefined fall back to the search's sections; an empty array is kept and gives a
  // bar without chips.
  const options =
    filterOptions ?? searchSections.map(({value, name}) => ({value, label: t(`components.search.filter.${name}`)}))
  // Without event parameters there is no origin to compare, and the categories of the search
  // apply.
  const isProfile = eventParams?.origin === origin.PUBLIC_PROFILE
  const categories = isProfile ? PROFILE_CATEGORY_FROM_SECTION : SEARCH_CATEGORY_FROM_SECTION
  return (
    <View style={styles.bar}>
      <ChipGroup scroll>
        {options.map(({value, label}) => (
          <Chip
            key={`search-${value}`}
            isActive={value === sceneView}
            event={event ?? ANALYTICS_EVENTS.SELECT_SEARCH_SECTION_CATEGORY}
            // The section that the user leaves.
            eventParams={{section_category: categories[sceneView], ...eventParams}}
            onPress={() => onChange(value)}
          >
            {label}
          </Chip>
        ))}
      </ChipGroup>
    </View>
  )
}

const styles = StyleSheet.create({bar: {marginTop: metrics.spacing, marginBottom: metrics.halfSpacing}})
