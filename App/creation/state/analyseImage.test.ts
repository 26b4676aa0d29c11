/*
 * Checks how what the service reads from a photo gets into the form. Before each test the form
 * holds a typed title, the photo `a` and a duration of 24 hours, so that replaced values can be
 * told from kept ones. Two tests change the form inside the fake answer, which is while the
 * request is under way.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {analyseImage} from './analyseImage'
import {readForm} from './form'

const DESCRIBE = 'POST /api/v2/photos/a/describe'
/**
 * Builds the date from local parts, since `toISOString` gives the UTC day, which can differ near
 * midnight. `setDate` carries over the end of a month: 30 January and 3 days give 2 February.
 */
const inDays = (days: number) => {
  const date = new Date()
  date.setDate(date.getDate() + days)
  return `${date.getFullYear()}-${String(date.getMonth() + 1).padStart(2, '0')}-${String(date.getDate()).padStart(2, '0')}`
}

beforeEach(() => {
  signIn()
  const payload = {category: 'sell_product', title: {value: 'Typed'}, photo: {photos: [{uid: 'a', order: 0}]}} as const
  store.dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload: {...payload, listItemFor: 24}})
})

// Three days become 3 × 24 = 72 hours, today becomes -999 and not 0, and no date leaves the 24
// from the set-up.
test.each([
  ['is to be used today', inDays(0), -999],
  ['keeps for three days', inDays(3), 72],
  ['keeps', null, 24],
])('what a photo tells replaces what was typed, when it %s', async (_name, use_by_date, hours) => {
  const result = {title: 'Soup', description: 'Lentils', use_by_date}
  const service = fakeService({[DESCRIBE]: {body: {photo: {result}}}})
  await store.dispatch(analyseImage('a'))
  expect(await service.sent(DESCRIBE)[0]?.json()).toMatchObject({query: {section: 'product'}})
  expect(readForm(store.getState())).toMatchObject({
    title: {value: 'Soup'},
    description: {value: 'Lentils'},
    listItemFor: hours,
  })
})

test('what is typed while the photo is looked at stays', async () => {
  const service = fakeService()
  // Only the title is typed in the meantime, so only the title is kept; the description is still
  // filled in.
  service.answer(DESCRIBE, () => {
    store.dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload: {title: {value: 'Nan’s soup'}}})
    return {body: {photo: {result: {title: 'Soup', description: 'Lentils'}}}}
  })
  await store.dispatch(analyseImage('a'))
  expect(readForm(store.getState())).toMatchObject({title: {value: 'Nan’s soup'}, description: {value: 'Lentils'}})
})

test('an answer that comes when the photo has gone changes nothing, nor does one without a description', async () => {
  const service = fakeService({[DESCRIBE]: {body: {photo: {}}}})
  await expect(store.dispatch(analyseImage('a'))).rejects.toBeDefined()
  service.answer(DESCRIBE, () => {
    // `clearData: false` keeps the typed title on the form, so the last line can show that Soup
    // did not replace it.
    store.dispatch({type: ACTION_TYPES.ARTICLE_CREATE_OPEN, payload: {category: 'free_food', clearData: false}})
    return {body: {photo: {result: {title: 'Soup'}}}}
  })
  await expect(store.dispatch(analyseImage('a'))).rejects.toBeDefined()
  expect(readForm(store.getState(), 'title', 'value')).toBe('Typed')
})
