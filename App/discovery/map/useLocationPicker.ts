import {useRef, useState} from 'react'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {PRODUCTION} from '@/core/config/environments'
import {currentLocale} from '@/core/i18n/t'
import {logger} from '@/core/log'
import type {Coordinate, MapHandle, MapRegion, MoveDetails} from '@/platform/map/types'
import {getPlaceDetails} from '@/platform/places'
import type {Place} from '@/platform/places/types'
import {useEffectOnce} from '@/ui/useEffectOnce'
import {CLIENT_DEFAULTS, LATITUDE, LONGITUDE} from '../state/constants'
import {ZOOM_LEVEL} from './constants'
import {animateToLocation, zoomMap} from './locate'
import {getDelta} from './region'

const log = logger('app:components:set-location')

/** Maps report their middle with a rounding error, here at most a few centimetres. */
const TOLERANCE = 1e-6

const regionAt = ({latitude, longitude}: Coordinate): MapRegion => ({
  latitude,
  longitude,
  ...getDelta(ZOOM_LEVEL.MEDIUM),
})

/** In production nobody lives at the default centre: it means that no place has been chosen yet. */
const isDefaultLocation = ({latitude, longitude}: Coordinate) =>
  EnvironmentConfig.ENV === PRODUCTION &&
  Math.abs(latitude - LATITUDE) < TOLERANCE &&
  Math.abs(longitude - LONGITUDE) < TOLERANCE

/** The place under the pin of a location picker, and the ways to change it. */
export function useLocationPicker(initial: Coordinate = CLIENT_DEFAULTS.map.initialRegion) {
  const map = useRef<MapHandle>(null)
  const [region, setRegion] = useState(() => regionAt(initial))
  const [address, setAddress] = useState<string>()
  const [isLocating, setIsLocating] = useState(false)
  const [isFinding, setIsFinding] = useState(false)
  // Counts what the user has chosen, so that a slow reply never takes a newer place away.
  const choices = useRef(0)

  function regionChanged(next: MapRegion, {isGesture}: MoveDetails = {}) {
    // The app's own moves have set the region already.
    if (isGesture === false) return
    choices.current++
    setIsFinding(false)
    setRegion(regionAt(next))
  }

  function relocateMap(latitude: number, longitude: number, chosenAddress: string) {
    const next = regionAt({latitude, longitude})
    zoomMap(map.current, next)
    setRegion(next)
    setAddress(chosenAddress)
  }

  /** Goes to a place from the search box. Until it is found there is nothing to set. */
  async function choosePlace({id}: Place) {
    const choice = ++choices.current
    const isCurrent = () => choice === choices.current
    setIsFinding(true)
    try {
      const {latitude, longitude, address: found} = await getPlaceDetails(id, currentLocale)
      if (isCurrent()) relocateMap(latitude, longitude, found)
    } catch (failure) {
      if (isCurrent()) throw failure
    } finally {
      if (isCurrent()) setIsFinding(false)
    }
  }

  async function locate() {
    if (isLocating) return
    setIsLocating(true)
    const choice = choices.current
    const isCurrent = () => choice === choices.current
    const animateToRegion: MapHandle['animateToRegion'] = (target) => {
      if (isCurrent()) map.current?.animateToRegion(target)
    }
    try {
      const located = await animateToLocation(map.current && {animateToRegion})
      if (located && isCurrent()) setRegion(located)
    } catch (failure) {
      log('Device not located', failure)
    } finally {
      setIsLocating(false)
    }
  }

  const isDefault = isDefaultLocation(region)
  // Only a picker that opens without a place looks for one.
  useEffectOnce(() => {
    if (isDefault) locate()
  })

  return {map, region, address, isLocating, isFinding, isDefault, regionChanged, choosePlace, locate}
}
