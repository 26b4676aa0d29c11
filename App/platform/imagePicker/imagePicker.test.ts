/*
 * Runs the picker with one permission status for both camera and photo library, then counts the
 * requests, alerts and action sheets that follow. The mocked sheet presses its last option,
 * cancel, so the result is an empty list whether or not the sheet opens.
 */
import {showActionSheet} from '../actionSheet'
import {alert} from '../alert'
import {permissions} from '../permissions'
import type {PermissionStatus} from '../permissions/types'
import {showImagePicker} from '.'

jest.mock('../alert', () => ({alert: jest.fn()}))
jest.mock('../actionSheet', () => ({showActionSheet: jest.fn(({options}) => options.at(-1).onPress())}))

// Camera is settled before the library: "denied" then "granted" asks twice, once for each, while a
// refused camera ends it after one request.
test.each<[PermissionStatus, PermissionStatus, asks: number, alerts: number, sheets: number]>([
  ['granted', 'granted', 0, 0, 1],
  ['limited', 'blocked', 0, 0, 1],
  ['denied', 'granted', 2, 0, 1],
  ['denied', 'denied', 1, 0, 0],
  // Android calls a refusal for good "denied" until it is asked.
  ['denied', 'blocked', 1, 1, 0],
  ['blocked', 'blocked', 0, 1, 0],
])('with permissions %s, and %s once asked for', async (before, after, asks, alerts, sheets) => {
  // Clears the counts of the row before but keeps the mocked sheet's behaviour.
  jest.clearAllMocks()
  jest.spyOn(permissions, 'check').mockResolvedValue(before)
  const request = jest.spyOn(permissions, 'request').mockResolvedValue(after)
  expect(await showImagePicker()).toEqual([])
  expect(request).toHaveBeenCalledTimes(asks)
  expect(showActionSheet).toHaveBeenCalledTimes(sheets)
  expect(alert).toHaveBeenCalledTimes(alerts)
  const settings = expect.objectContaining({text: 'Open settings', onPress: permissions.openSettings})
  if (alerts)
    expect(alert).toHaveBeenCalledWith('Permission denied', expect.any(String), expect.arrayContaining([settings]))
})
