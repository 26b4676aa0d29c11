/*
 * Presses the switches of the preferences screen and compares what they show with what is sent to
 * the account. `open` sets up service, account and permission; the small helpers then find a
 * switch by name, flip it or collect the saved bodies. The cases cover the main switches, the
 * single ones, a failed save and a missing permission. Switch positions change at once, while
 * saves arrive later and have to be waited for.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openSettings} from 'react-native-permissions'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderApp} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {alert} from '@/platform/alert'
import {pushMessaging} from '@/platform/pushMessaging'
import {NotificationPreferences} from './NotificationPreferences'

jest.mock('@/platform/alert', () => ({alert: jest.fn()}))

const PREFERENCES = 'PUT /api/v1/users/preferences'
const FOOD = 'notification-occurrence-offered-food'
const PRODUCT = 'notification-occurrence-offered-product'
const DELAY = 'unread-message-delay'

/**
 * Replaced by each `open`, so `saved` and `waitForSaves` look at the current test's requests and
 * work only after it.
 */
let service: ReturnType<typeof fakeService>

function open(preferences: Record<string, string> = {}, hasPermission = true) {
  service = fakeService({[PREFERENCES]: {}})
  signIn({preferences})
  // Comes before rendering, so that the first picture already reflects the permission.
  store.dispatch({type: ACTION_TYPES.NOTIFICATIONS_SET_PERMISSION, payload: hasPermission})
  renderApp(<NotificationPreferences />)
}

const toggle = (name: string) => screen.getByRole('switch', {name})
const isOn = (name: string) => toggle(name).props.value
/**
 * Hands over the opposite of what the switch shows now, as a real tap would, so pressing twice
 * goes there and back.
 */
const press = (name: string) => fireEvent(toggle(name), 'valueChange', !isOn(name))
const saved = () => Promise.all(service.sent(PREFERENCES).map((request) => request.json()))
const waitForSaves = (count: number) => waitFor(() => expect(service.sent(PREFERENCES)).toHaveLength(count))
/**
 * Values in screen order. The first ten belong to pushes, the main switch and nine single ones,
 * and the e-mail switches follow.
 */
const switches = () => screen.getAllByRole('switch').map(({props}) => props.value)

test('one switch turns all pushes off, and back to what each of them was', async () => {
  open({[FOOD]: 'once_daily', [PRODUCT]: 'disabled', [`${PRODUCT}-previous`]: 'twice_daily'})
  press('Push notifications')
  expect(switches().slice(0, 10)).toEqual(Array(10).fill(false))
  await waitForSaves(1)
  press('Push notifications')
  await waitForSaves(2)
  const [off, on] = await saved()
  // Switching off writes 14 keys and switching on 9. Five of the nine choices also store their
  // previous value when they go off: 5 × 2 + 4 = 14, against 5 + 4 = 9 on the way back.
  expect(Object.keys(off)).toHaveLength(14)
  expect(off).toMatchObject({[FOOD]: 'disabled', [`${FOOD}-previous`]: 'once_daily', 'notifications-reply': '0'})
  // This one was off already. Its remembered value has to survive as `twice_daily`; storing
  // `disabled` as the previous value would leave nothing to return to.
  expect(off).toMatchObject({[PRODUCT]: 'disabled', [`${PRODUCT}-previous`]: 'twice_daily'})
  expect(Object.keys(on)).toHaveLength(9)
  expect(on).toMatchObject({[FOOD]: 'once_daily', [PRODUCT]: 'twice_daily', 'notifications-message': '1'})
  expect(switches()).not.toContain(false)
})

test('a single switch turns pushes on again, but none of the others', async () => {
  open()
  press('Push notifications')
  await waitForSaves(1)
  press('Comments on my posts')
  await waitForSaves(2)
  // Only the pressed key is sent. The main switch shows on as soon as one push is on, without a
  // save of its own.
  expect((await saved())[1]).toEqual({'notifications-comment': '1'})
  expect([isOn('Push notifications'), isOn('Comments on my posts'), isOn('Food')]).toEqual([true, true, false])
})

test('a change that cannot be saved is taken back with those behind it, and the user hears of it once', async () => {
  open()
  service.answer(PREFERENCES, {status: 503})
  press('Push notifications')
  press('New messages')
  // Both presses show at once, before any answer: the first turns everything off, the second
  // brings back messages and with them the main switch.
  expect([isOn('Push notifications'), isOn('New messages'), isOn('Food')]).toEqual([true, true, false])
  await waitFor(() => expect(switches()).not.toContain(false))
  expect(alert).toHaveBeenCalledTimes(1)
  // The second change was never sent. It was built on the first and falls with it, which is also
  // why there is a single alert.
  expect(service.sent(PREFERENCES)).toHaveLength(1)
})

test.each([
  ['refused for good', {hasPermission: false, userDenied: true}, false],
  ['given now', {hasPermission: false, userDenied: false}, true],
  ['refused now', {hasPermission: false, userDenied: false}, false],
])('without permission every push is off; when it is %s, that is what counts', async (_, permission, isGranted) => {
  jest.mocked(openSettings).mockClear()
  jest.spyOn(pushMessaging, 'getPermission').mockResolvedValue(permission)
  const ask = jest.spyOn(pushMessaging, 'requestPermission')
  ask.mockResolvedValue({hasPermission: isGranted, userDenied: !isGranted})
  open({}, false)
  // The preferences are at their defaults, so it is the missing permission alone that shows all
  // ten as off.
  expect(switches().slice(0, 10)).toEqual(Array(10).fill(false))
  press('Push notifications')
  await waitFor(() => expect(isOn('Push notifications')).toBe(isGranted))
  await waitForSaves(isGranted ? 1 : 0)
  // The settings open only for somebody who has refused before; the others get the system's
  // question.
  expect(openSettings).toHaveBeenCalledTimes(permission.userDenied ? 1 : 0)
})

test('e-mails are off and on together, and need no permission', async () => {
  open({[DELAY]: 'disabled', [`${DELAY}-previous`]: '240'}, false)
  // The main switch is on although the reminders are off, because one e-mail choice that is on
  // suffices.
  expect([isOn('Emails'), isOn('Message reminders')]).toEqual([true, false])
  press('Emails')
  await waitForSaves(1)
  press('Emails')
  await waitForSaves(2)
  // Going off keeps the remembered 240. Going on restores it, so the reminders end up on although
  // they were off at the start.
  expect(await saved()).toEqual([
    {[DELAY]: 'disabled', [`${DELAY}-previous`]: '240', 'notifications-marketing': '0'},
    {[DELAY]: '240', 'notifications-marketing': '1'},
  ])
  press('Impact and community updates')
  press('Message reminders')
  await waitForSaves(4)
  expect([isOn('Emails'), isOn('Message reminders')]).toEqual([true, false])
})
