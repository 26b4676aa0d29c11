/*
 * Turns a stored event and its occurrence into form values, starting from the empty form so that
 * fields of the other kind of event keep their defaults.
 */
import {mapHeight, mapWidth, ZOOM_LEVEL} from '@/discovery/map/constants'
import {getDelta} from '@/discovery/map/region'
import {EMPTY_FORM, type EventForm, LocationOption} from './eventForm'
import type {CommunityEvent, EventOccurrence} from './records'

const dayAndTime = (instant?: string) => {
  // An event without an end gets an empty pair, which createDateTime reads as no moment.
  if (!instant) return {}
  const time = new Date(instant)
  // The date is local midnight and the time keeps the whole instant, of which createDateTime takes
  // only hours and minutes.
  return {date: new Date(time.getFullYear(), time.getMonth(), time.getDate()), time}
}

/** A stored event as the form shows it. */
export function formOfEvent(event: CommunityEvent, occurrence: EventOccurrence): EventForm {
  const {latitude = 0, longitude = 0} = event.location ?? {}
  const region = {latitude, longitude, ...getDelta(ZOOM_LEVEL.MEDIUM, {width: mapWidth, height: mapHeight})}
  return {
    ...EMPTY_FORM,
    photos: event.images.map(({uid, files}, order) => ({uid, order, serverImage: files.medium || files.original})),
    name: event.title,
    description: event.description,
    start: dayAndTime(occurrence.start_at),
    end: dayAndTime(occurrence.end_at),
    ...(occurrence.event_type === 'inperson'
      ? {location: {region, address: occurrence.location}}
      : {selectedOption: LocationOption.VIRTUAL, url: occurrence.location}),
  }
}
