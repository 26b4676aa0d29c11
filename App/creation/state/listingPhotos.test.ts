/*
 * Runs the photo uploads of the listing form against a faked service, through the real store. A
 * test picks pictures by dispatching addListingPhotos, lets the uploads finish, and then reads the
 * row of previews or the photos to be saved. Covered are failures of the grant and of the storage,
 * and listings that change places in the form meanwhile.
 */
import {MixPanel} from '@/analytics/providers/MixPanel'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {wait} from '@/core/wait'
import {isUploading, readForm} from './form'
import {addListingPhotos, sendListingPhoto} from './listingPhotos'

const GRANT = 'POST /api/v1/photos/create_token'
const STORAGE = 'POST /storage'

const picked = (path: string) => ({path, width: 4, height: 3, mime: 'image/jpeg'})
const row = () => readForm(store.getState(), 'photo', 'preview')
/**
 * The thunk that adds photos gives back no promise for its uploads, so the tests poll the form
 * until nothing is on its way.
 */
const settled = async () => {
  while (isUploading(store.getState())) await wait(5)
}

let granted = 0
const grant = () => {
  // The count starts anew for each test, so an expected uid-1 also shows that no grant was used up
  // before.
  const uid = `uid-${++granted}`
  return {body: {url: 'http://storage.example/storage', fields: {key: uid}, photo: {uid, files: {medium: uid}}}}
}

beforeEach(() => {
  signIn()
  granted = 0
})

test('a photo that fails twice waits for another try, while the others arrive', async () => {
  const track = jest.spyOn(MixPanel, 'trackWithProperties')
  const service = fakeService({[GRANT]: grant, [STORAGE]: {status: 500}})
  store.dispatch(addListingPhotos([picked('a')]))
  await settled()
  expect(row()).toEqual([{localImage: 'a', hasFailed: true}])
  // Both attempts ask for a grant of their own, hence two requests for one picture.
  expect(service.sent(GRANT)).toHaveLength(2)
  expect(track).toHaveBeenCalledWith('PHOTO_UPLOAD_FAILURE', expect.objectContaining({origin: 'article-management'}))

  service.answer(STORAGE, {status: 201})
  store.dispatch(addListingPhotos([picked('b')]))
  // The path is enough here, because a picture stays in the waiting map until it has arrived.
  await store.dispatch(sendListingPhoto('a'))
  await settled()
  expect(row().map(({uid, hasFailed}) => [Boolean(uid), hasFailed])).toEqual([
    [true, false],
    [true, false],
  ])
})

test('a photo without leave to be sent can be sent later', async () => {
  // A refused grant ends the sending at once: the second attempt is just for a failure of the
  // storage.
  const service = fakeService({[GRANT]: {status: 500}, [STORAGE]: {status: 201}})
  store.dispatch(addListingPhotos([picked('a')]))
  await settled()
  expect(row()[0]?.hasFailed).toBe(true)
  service.answer(GRANT, grant)
  await store.dispatch(sendListingPhoto('a'))
  expect(readForm(store.getState(), 'photo', 'photos')).toEqual([{uid: 'uid-1', order: 0}])
})

test('photos go to the listing that they were picked for, or nowhere', () => {
  fakeService()
  const begin = (key: string) =>
    store.dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload: {key, title: {value: key}}})
  begin('soup')
  store.dispatch({type: ACTION_TYPES.ARTICLE_EDIT_SETUP, payload: {id: 7}})
  // Listing 7 is in front by now and "soup" waits behind it as the draft, so the key leads the
  // picture there.
  store.dispatch(addListingPhotos([picked('a')], 'soup'))
  expect(row()).toEqual([])
  expect(readForm(store.getState(), 'draft')?.photo.preview).toHaveLength(1)
  store.dispatch(addListingPhotos([picked('b')], 'thrown away'))
  expect(row()).toEqual([])
})

test('a photo also arrives while a stored listing has taken the place of the one it belongs to', async () => {
  fakeService({[GRANT]: grant, [STORAGE]: {status: 201}})
  store.dispatch(addListingPhotos([picked('a')]))
  store.dispatch({type: ACTION_TYPES.ARTICLE_EDIT_SETUP, payload: {id: 7}})
  await wait(50)
  expect(row()).toEqual([])
  // With clearData false the draft comes back to the front, holding the uid that arrived while it
  // was behind.
  store.dispatch({type: ACTION_TYPES.ARTICLE_CREATE_OPEN, payload: {category: 'free_food', clearData: false}})
  expect(readForm(store.getState(), 'photo', 'photos')).toEqual([{uid: 'uid-1', order: 0}])
})
