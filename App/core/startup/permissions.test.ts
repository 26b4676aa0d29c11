/*
 * Checks when the location question is asked and how its answer, or a failure, turns into a
 * boolean, with both platform calls spied on.
 */
import {permissions} from '@/platform/permissions'
import type {PermissionName, PermissionStatus} from '@/platform/permissions/types'
import {getGeolocationPermissions} from './permissions'

/**
 * Names left out are 'denied', so `answer({})` refuses everything.
 */
const answer = (statuses: Partial<Record<PermissionName, PermissionStatus>>) => async (name: PermissionName) =>
  statuses[name] ?? 'denied'

const check = jest.spyOn(permissions, 'check')
const request = jest.spyOn(permissions, 'request').mockImplementation(answer({}))

test('nobody is asked again who lets the app locate them while it is in use', async () => {
  check.mockImplementation(answer({locationWhenInUse: 'granted'}))
  expect(await getGeolocationPermissions()).toBe(true)
  expect(request).not.toHaveBeenCalled()
})

test('the answer to the question counts, and a failure is a no', async () => {
  check.mockImplementation(answer({}))
  expect(await getGeolocationPermissions()).toBe(false)
  // `check` still refuses, so the request is reached and one granted name of the two is enough.
  request.mockImplementation(answer({locationWhenInUse: 'granted'}))
  expect(await getGeolocationPermissions()).toBe(true)
  request.mockRejectedValue(new Error('no such permission'))
  expect(await getGeolocationPermissions()).toBe(false)
})
