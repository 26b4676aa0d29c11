/*
 * Shows how far a place lies from the account's home, as a tag with a distance or as a text with
 * walking minutes. `ArticleDistance` finds a listing's coordinates in the store by its id and
 * passes them to one of the other two components, which get home from `useHome` and leave the
 * arithmetic to the measuring functions. Places are compared by their coordinates, so a new object
 * with the same numbers causes no new drawing by itself.
 */
import {memo} from 'react'
import {DEFAULT_POSITION} from '@/core/config/defaultPosition'
import {useTranslator} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {reader} from '@/core/store/records'
import {Tag} from '@/ui/Tag'
import {Text} from '@/ui/Text'
import {fontColors} from '@/ui/theme/names'
import {
  type Coordinate,
  FEET,
  getDistance,
  getWalkingMinutes,
  KILOMETRE,
  METRE,
  MILE,
  PREFERENCE,
} from './measureDistance'

const UNIT_TEXTS = {
  [FEET]: 'global.unit.distance.feet',
  [MILE]: 'global.unit.distance.mile',
  [METRE]: 'global.unit.distance.metre',
  [KILOMETRE]: 'global.unit.distance.kilometre',
} as const

/** All that counts here of the person and of the listings. */
const readAccount = reader<{notifications?: {home?: Coordinate}; preferences?: {distance?: string}}>()('account')
const readPlaces = reader<{items: Record<string, {location?: Coordinate}>}>()('articles')

interface DistanceProps extends Pick<React.ComponentProps<typeof Tag>, 'color' | 'icon' | 'flush'> {
  location: Coordinate
  /** Without the word "away". */
  short?: boolean
}

/**
 * Two missing places count as the same. The comparison is strict, so 51.5 and "51.5" differ.
 */
const isSamePlace = (one?: Coordinate, other?: Coordinate) =>
  one?.latitude === other?.latitude && one?.longitude === other?.longitude

/** Distances are measured from home, not from the phone. */
const useHome = () =>
  useSelector((state) => readAccount(state, 'notifications', 'home') ?? DEFAULT_POSITION, isSamePlace)

/** How far a place is from the user's home. */
export const Distance = memo(
  function Distance({location, short, color, icon, flush}: DistanceProps) {
    const {t} = useTranslator()
    const home = useHome()
    // With no preference stored, or one that is not "mi", kilometres are used.
    const preference = useSelector((state) => readAccount(state, 'preferences', 'distance'))
    const {distance, unit} = getDistance(
      home,
      location,
      preference === PREFERENCE.MILE ? PREFERENCE.MILE : PREFERENCE.KM,
    )
    // A missing coordinate gives NaN, which is not below the limit for the smaller unit, so
    // `toFixed` turns it into the text "NaN".
    if (Number.isNaN(Number(distance))) return null
    return (
      <Tag color={color} icon={icon} flush={flush}>
        {t(short ? 'components.distance.short' : 'components.distance.long', {distance, unit: t(UNIT_TEXTS[unit])})}
      </Tag>
    )
  },
  (before, after) =>
    isSamePlace(before.location, after.location) &&
    before.short === after.short &&
    before.color === after.color &&
    before.icon === after.icon &&
    before.flush === after.flush,
)

/** How many minutes' walk a place is from the user's home. */
export const DistanceDuration = memo(
  function DistanceDuration({location}: {location: Coordinate}) {
    const {t} = useTranslator()
    const home = useHome()
    return (
      <Text size="small" color={fontColors.GREY}>
        {t('components.distanceDuration.minutesAway', {count: getWalkingMinutes(home, location)})}
      </Text>
    )
  },
  (before, after) => isSamePlace(before.location, after.location),
)

interface ArticleDistanceProps extends Omit<DistanceProps, 'location'> {
  id: number | string
  /**
   * The walking text takes only the location, so `short`, `color`, `icon` and `flush` have no
   * effect with it.
   */
  showDuration?: boolean
}

/** How far a listing is, or with `showDuration` how long the walk; nothing while its place is not known. */
export function ArticleDistance({id, showDuration = false, ...look}: ArticleDistanceProps) {
  const location = useSelector((state) => readPlaces(state, 'items', id, 'location'), isSamePlace)
  // `DistanceDuration` does not check for missing numbers itself, so they have to be stopped here.
  if (!hasPlace(location)) return null
  return showDuration ? <DistanceDuration location={location} /> : <Distance location={location} {...look} />
}

/**
 * A plain truth test would drop 0, which is a real coordinate on the equator and the Greenwich
 * meridian.
 */
const isGiven = (value: unknown) => value !== undefined && value !== null && value !== ''

const hasPlace = (location?: Coordinate): location is Coordinate =>
  isGiven(location?.latitude) && isGiven(location?.longitude)
