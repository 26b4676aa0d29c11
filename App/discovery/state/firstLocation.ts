import {LATITUDE, LONGITUDE} from './constants'

interface Place<Degrees> {
  latitude?: Degrees | null
  longitude?: Degrees | null
}

/** Each coordinate comes from the first place that has it, or else from the default one; 0 counts as none. */
export const firstLocation = <Degrees extends number | string = number>(
  ...places: readonly (Place<Degrees> | undefined)[]
) => ({
  latitude: places.find((place) => Number(place?.latitude))?.latitude ?? LATITUDE,
  longitude: places.find((place) => Number(place?.longitude))?.longitude ?? LONGITUDE,
})
