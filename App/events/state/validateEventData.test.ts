/*
 * Applies one change at a time to a valid form and checks which fields `validateEventData`
 * complains about, but not with which texts.
 */
import {EMPTY_FORM, type EventForm, LocationOption} from './eventForm'
import {validateEventData} from './validateEventData'

const day = new Date(2030, 4, 1)
const at = (hour: number, minute = 0) => new Date(2001, 0, 1, hour, minute)
/**
 * Every case starts from this form, so whatever is reported comes from the change alone.
 */
const fine: EventForm = {
  ...EMPTY_FORM,
  name: 'Kites',
  description: 'Bring wind',
  photos: [{uid: 'a'}],
  start: {date: day, time: at(18)},
  location: {region: {latitude: 51, longitude: 0, latitudeDelta: 1, longitudeDelta: 1}, address: '1 High St'},
}

// The expected fields stand in the order in which the validator lists them, since arrays are
// compared in order. An end with only a day passes because it makes no complete time to compare
// with the start.
test.each<[string, Partial<EventForm>, (keyof EventForm)[]]>([
  ['nothing missing', {}, []],
  ['nothing at all', EMPTY_FORM, ['photos', 'name', 'start', 'location', 'description']],
  ['two letters for a name', {name: 'Ki'}, ['name']],
  ['a day without a time', {start: {date: day}}, ['start']],
  ['an end of which only the day is chosen', {end: {date: day}}, []],
  ['an end at the start', {end: {date: day, time: at(18)}}, []],
  ['an end before the start', {end: {date: day, time: at(17, 59)}}, ['end']],
  ['an address but no link', {selectedOption: LocationOption.VIRTUAL}, ['url']],
  ['a photo that could not be sent', {photos: [{uid: 'a'}, {localImage: 'b', hasFailed: true}]}, ['photos']],
  ['an automated test, which has no photo', {name: '[automation] Kites', photos: []}, []],
])('with %s', (_what, change, wrong) => {
  expect(Object.keys(validateEventData({...fine, ...change}))).toEqual(wrong)
})
