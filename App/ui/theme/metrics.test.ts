/**
 * Checks the header height, font names and shadows that the theme settles on for iOS, Android and
 * the web. Each expectation loads the theme afresh against faked platform checks, so no result
 * carries over from one device to the next.
 */
type Device = {os: 'ios' | 'android' | 'web'; notch?: boolean}

/** Sizes are settled once, when the theme is first used, so each device needs a theme of its own. */
function metricsOn({os, notch = false}: Device) {
  let loaded: typeof import('./metrics') | undefined
  jest.isolateModules(() => {
    // Unlike `jest.mock`, `doMock` is not hoisted, so the factory can use `os` and `notch`; it has
    // to come before the `require` that reads it.
    jest.doMock('@/platform/checks', () => ({
      isIOS: () => os === 'ios',
      isAndroid: () => os === 'android',
      hasIOSNotch: () => notch,
    }))
    loaded = require('./metrics')
  })
  return (loaded as typeof import('./metrics')).metrics
}

test.each<[Device, number]>([
  [{os: 'ios', notch: true}, 98],
  [{os: 'ios'}, 73],
  [{os: 'android'}, 54],
  [{os: 'web'}, 54],
])('on %j the header is %i high', (device, headerHeight) => {
  expect(metricsOn(device)).toMatchObject({headerHeight})
})

test('names the cuts of the typeface as each platform knows them', () => {
  expect(metricsOn({os: 'android'}).fonts.medium).toBe('Figtree SemiBold')
  expect(metricsOn({os: 'ios'}).fonts.medium).toBe('Figtree-SemiBold')
  expect(metricsOn({os: 'web'}).fonts.medium).toBe('Figtree-SemiBold')
})

test('casts shadows as each platform can', () => {
  expect(metricsOn({os: 'android'}).shadow.small).toEqual({elevation: 3})
  expect(metricsOn({os: 'web'}).shadow.dark).toEqual({})
  expect(metricsOn({os: 'ios'}).shadow.default).toMatchObject({shadowOffset: {width: 0, height: 2}, shadowRadius: 7.5})
})
