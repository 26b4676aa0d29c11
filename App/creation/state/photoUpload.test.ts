/*
 * Checks the single upload: which parts the request has and in what order, what a failed upload
 * resolves with, and how a file extension is read from a path. The fake service answers for the
 * path of the grant's url, so "POST /put" stands for the storage.
 */
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {constructRequest, getFileExtension, uploadPhoto} from './photoUpload'

const grant = {
  url: 'https://storage.example/put',
  fields: {key: 'abc', policy: 'p', success_action_status: '201'},
  photo: {uid: 'abc', files: {medium: 'https://photos.example/abc'}},
}
/**
 * The empty mime and the absent filename bring out the fallbacks, image/jpeg and image.jpg.
 */
const image = {path: 'file:///pictures/1.jpg', width: 4, height: 3, mime: '', filename: undefined}

test('the picture comes last, after what the grant asks for', async () => {
  const append = jest.spyOn(FormData.prototype, 'append')
  await constructRequest(image, grant)
  expect(append.mock.calls.map(([name, value]) => [name, value])).toEqual([
    ...Object.entries(grant.fields),
    ['content-type', 'image/jpeg'],
    ['file', {uri: image.path, name: 'image.jpg', type: 'image/jpeg'}],
  ])
})

test('a refusal of the storage is told, with the status that the grant names', async () => {
  const service = fakeService({'POST /put': {status: 403}})
  const failure = await store.dispatch(uploadPhoto(image, grant))
  // The 403 that came back is found in the error text alone; the status is the grant's
  // success_action_status, so it says 201 even for a failure.
  expect(failure).toEqual({error: expect.stringContaining('403'), status: '201', fileExtension: 'jpg'})
  service.answer('POST /put', {status: 201})
  expect(await store.dispatch(uploadPhoto(image, grant))).toBe(true)
})

// The extension keeps its case and stops before a query; a path without a dot has none.
test.each([
  ['IMG_0001.HEIC', 'HEIC'],
  ['photo.jpg?size=2', 'jpg'],
  ['blob:http://localhost/1', ''],
])('%s ends in "%s"', (path, extension) => {
  expect(getFileExtension(path)).toBe(extension)
})
