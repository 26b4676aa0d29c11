/*
 * Pairs the values of the filters with the labels that people read. The option lists are functions
 * that take the translate function and build a new array on each call, while the values are
 * constants that can be stored or sent as they are. Distances exist once for each unit, and the
 * sort options depend on the kind of view.
 */
import {PREFERENCE} from '@/core/format/measureDistance'
import type {Translate} from '@/core/i18n/t'
import {isBorrow, isBrowseWanted, isOffered, isSell} from '@/listing/state/kinds'
import {
  COLLECTION_WITH_DARK,
  COLLECTION_WITH_WHITE,
  COLLECTION_WITHOUT_DARK,
  COLLECTION_WITHOUT_WHITE,
} from '@/ui/images'
import type {Picture} from '@/ui/picture'
import {AvailabilityFilter, CollectionFilter, OFF, validRange} from './filters'
import {borrowFilters, freeFilters, sellFilters, wantedFilters} from './orders'

/**
 * The value is what gets stored and compared, the label is only for reading. Here just the two
 * narrower collection choices have icons.
 */
export interface FilterOption {
  value: string
  label: string
  icon?: Picture
  iconSelected?: Picture
}

/** The options of a filter. Their labels are read when the filter is drawn, as the texts load after this module. */
type FilterOptions = (t: Translate) => readonly FilterOption[]

/**
 * This ALL is 'all' and belongs to availability. The one for collections is '-1', which is why it
 * is written out in full further down.
 */
const {ALL, AVAILABLE, JUST_GONE} = AvailabilityFilter
const {HALF_KILOMETRE, ONE_KILOMETRE, TWO_KILOMETRE, FIVE_KILOMETRE, TEN_KILOMETRE, TWENTYFIVE_KILOMETRE} = validRange

/** The service always gets kilometres; miles are only how they read. */
const distances =
  (unit: 'kilometre' | 'mile'): FilterOptions =>
  (t) => [
    {value: HALF_KILOMETRE, label: t(`global.options.distance.oneHalf.${unit}`)},
    {value: ONE_KILOMETRE, label: t(`global.options.distance.one.${unit}`)},
    {value: TWO_KILOMETRE, label: t(`global.options.distance.two.${unit}`)},
    {value: FIVE_KILOMETRE, label: t(`global.options.distance.five.${unit}`)},
    {value: TEN_KILOMETRE, label: t(`global.options.distance.ten.${unit}`)},
    {value: TWENTYFIVE_KILOMETRE, label: t(`global.options.distance.twentyFive.${unit}`)},
  ]
/**
 * Both lists hold the same values in the same order, so a change of unit alters the labels and
 * never the chosen distance.
 */
export const ranges = {[PREFERENCE.KM]: distances('kilometre'), [PREFERENCE.MILE]: distances('mile')}
/**
 * One option and not a list. Its value is not among the ranges, so a screen that lets people
 * switch off has to add it.
 */
export const noneDistance = (t: Translate) => ({value: OFF, label: t('scenes.settingsNotifications.switchOff')})

/**
 * The free views start with the second of these, as the initial state sets them to AVAILABLE.
 */
export const availabilityFilters: FilterOptions = (t) => [
  {value: ALL, label: t('components.articlesFilter.availability.all')},
  {value: AVAILABLE, label: t('components.articlesFilter.availability.available')},
  {value: JUST_GONE, label: t('components.articlesFilter.availability.justGone')},
]

/**
 * The values are texts, '-1', '0' and '1', and all of them are truthy. A choice has to be compared
 * with the constants, since a plain truth test would take '0' for yes.
 */
export const withCollectionfilters: FilterOptions = (t) => [
  {value: CollectionFilter.ALL, label: t('global.article.collectionType.all')},
  {
    value: CollectionFilter.WITHOUT_COLLECTION,
    label: t('global.article.collectionType.withoutCollection.label'),
    icon: COLLECTION_WITHOUT_DARK,
    iconSelected: COLLECTION_WITHOUT_WHITE,
  },
  {
    value: CollectionFilter.WITH_COLLECTION,
    label: t('global.article.collectionType.withCollection.label'),
    icon: COLLECTION_WITH_DARK,
    iconSelected: COLLECTION_WITH_WHITE,
  },
]

/**
 * The value for IN_PERSON has no separator, unlike its key and its label key, so none of the three
 * can be derived from another.
 */
export const EventTypeFilterValue = Object.freeze({
  ALL: 'all',
  INTERESTED: 'interested',
  VIRTUAL: 'virtual',
  IN_PERSON: 'inperson',
})

export const eventsTypeFilters: FilterOptions = (t) => [
  {value: EventTypeFilterValue.ALL, label: t('scenes.community.eventsBrowse.eventTypeFilters.all')},
  {value: EventTypeFilterValue.INTERESTED, label: t('scenes.community.eventsBrowse.eventTypeFilters.interested')},
  {value: EventTypeFilterValue.VIRTUAL, label: t('scenes.community.eventsBrowse.eventTypeFilters.virtual')},
  {value: EventTypeFilterValue.IN_PERSON, label: t('scenes.community.eventsBrowse.eventTypeFilters.inPerson')},
]

/** Where a list has its centre: at the device, or at home, where alerts about new listings have theirs. */
export const LocationFilterValue = Object.freeze({CURRENT: 'location-current', NOTIFICATION: 'location-notification'})

/**
 * The values only name a choice and hold no coordinates, so whoever handles the choice has to find
 * the place.
 */
export const filters: FilterOptions = (t) => [
  {value: LocationFilterValue.NOTIFICATION, label: t('components.articlesFilter.location.notification')},
  {value: LocationFilterValue.CURRENT, label: t('components.articlesFilter.location.current')},
]

/**
 * The kinds are tried in this order and the first match wins. A view that none of them accepts
 * gets an empty list and not undefined, so the result can be mapped over without a check.
 */
export function getSortByFilters(sceneView: string | undefined, t: Translate): readonly FilterOption[] {
  if (isBorrow(sceneView)) return borrowFilters(t)
  if (isOffered(sceneView)) return freeFilters(t)
  if (isBrowseWanted(sceneView)) return wantedFilters(t)
  return isSell(sceneView) ? sellFilters(t) : []
}
