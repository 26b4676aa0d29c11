import type {PhotoPreview} from '@/creation/state/form'
import type {MapRegion} from '@/platform/map/types'

/** How the form names the two kinds of event. */
export const LocationOption = {IN_PERSON: 'inPerson', VIRTUAL: 'virtual'} as const
export type LocationOption = (typeof LocationOption)[keyof typeof LocationOption]

/** A day and a time of day, which people choose one after the other. */
export interface DayAndTime {
  date?: Date
  /** Only its hours and minutes count. */
  time?: Date
}

export interface EventPlace {
  region?: MapRegion
  address?: string
}

export interface EventForm {
  photos: readonly PhotoPreview[]
  name: string
  start: DayAndTime
  /** An event without an end has neither. */
  end: DayAndTime
  selectedOption: LocationOption
  location: EventPlace
  url: string
  description: string
}

export const EMPTY_FORM: EventForm = {
  photos: [],
  name: '',
  start: {},
  end: {},
  selectedOption: LocationOption.IN_PERSON,
  location: {},
  url: '',
  description: '',
}

/** The moment that was chosen, to the minute; nothing while a part of it is missing. */
export function createDateTime({date, time}: DayAndTime): Date | undefined {
  if (!date || !time) return undefined
  return new Date(date.getFullYear(), date.getMonth(), date.getDate(), time.getHours(), time.getMinutes())
}
