export interface Place {
  id: string
  name: string
  /** Where it is, such as "London, UK"; may be empty. */
  area: string
}

export interface PlaceDetails {
  latitude: number
  longitude: number
  address: string
}
