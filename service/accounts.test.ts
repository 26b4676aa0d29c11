/** @jest-environment node */
import {createApp} from './app.ts'
import {createClient} from './testClient.ts'

const app = createApp({listings: 200})
const ana = createClient(app)
const mei = createClient(app)

// A reset drops the sessions along with the world, so both have to log in again before each test.
beforeEach(async () => {
  app.reset()
  await ana.logIn()
  await mei.logIn('mei@tavo.example')
})
afterAll(() => app.close())

test('a photo can be claimed once it has arrived, and then neighbours see it', async () => {
  const grant = (await ana.send('POST', '/api/v1/avatars/create_token', {width: 4, height: 3})).body
  const claim = () => ana.send('PUT', '/api/v1/avatars/claim', {uid: grant.uid})
  // The grant alone is not enough: before the upload there is no picture to claim.
  expect((await claim()).status).toBe(422)
  await ana.upload(grant)
  expect((await claim()).status).toBe(200)
  const [seen] = (await mei.send('GET', '/api/v1/users/profile/1')).body
  expect(seen.current_avatar.large).toContain(grant.uid)
  expect((await app.inject(new URL(seen.current_avatar.large).pathname)).statusCode).toBe(200)
})

test('a deletion names its code, and ends every session of the account', async () => {
  const refused = await ana.send('DELETE', '/users', {confirm: ''})
  expect(refused).toMatchObject({status: 422, body: {confirm: expect.any(String)}})
  // The refusal's body already has the form that the second request needs, with the code under
  // "confirm".
  expect((await ana.send('DELETE', '/users', refused.body)).status).toBe(200)
  expect((await ana.send('GET', '/api/v2/users/me')).status).toBe(401)
  // The account itself is gone too, so a fresh login fails like the old session.
  expect((await ana.logIn()).status).toBe(401)
})
