/**
 * Checks which texts the engine ends up with when the host answers, fails or hangs. `start` loads
 * the engine with a given device language and reply, waits until it is ready, and returns its `t`
 * with the address that was asked for.
 */
const texts = {scenes: {login: {title: 'Iniciar sesión'}}}

/** The engine starts when its module loads, so each case loads it anew. */
async function start(reply: () => Promise<unknown>, languageCode = 'en') {
  jest.resetModules()
  jest.doMock('expo-localization', () => ({getLocales: () => [{languageCode, languageTag: `${languageCode}-GB`}]}))
  // The address ends in a slash, which the engine must strip to avoid a double one before the file
  // name.
  jest.doMock('@/core/config/EnvironmentConfig', () => ({
    EnvironmentConfig: {TRANSLATION_TEXT_URL: 'https://texts.example/translations/', __TEST__: true},
  }))
  // Loading the engine already sends the request, so the mocks have to be in place before
  // `require`.
  const request = jest.spyOn(globalThis, 'fetch').mockImplementation(reply as typeof fetch)
  const engine = require('./i18n').default
  if (!engine.isInitialized) await new Promise((resolve) => engine.on('initialized', resolve))
  return {t: require('./t').t, address: request.mock.calls[0]?.[0]}
}

const answer =
  (body: unknown, ok = true) =>
  async () => ({ok, json: async () => body})

test('a Spanish device reads the Spanish file, and a text missing there shows as its key', async () => {
  const {t, address} = await start(answer(texts), 'es')
  expect(address).toBe('https://texts.example/translations/es.json')
  expect(t('scenes.login.title')).toBe('Iniciar sesión')
  // The host's file replaces the built-in table as a whole, so no English text fills the gap.
  expect(t('sortOrder.closest')).toBe('sortOrder.closest')
})

test.each([
  ['refuses', answer(texts, false)],
  ['sends an empty table', answer({})],
  ['sends no JSON', async () => ({ok: true, json: () => Promise.reject(new SyntaxError())})],
  ['cannot be reached', () => Promise.reject(new TypeError('Failed to fetch'))],
])('a host that %s leaves the built-in texts', async (_, reply) => {
  const {t} = await start(reply, 'fr')
  expect(t('sortOrder.closest')).toBe('Closest')
  expect(t('global.time.day.pluralise', {count: 1})).toBe('1 day')
  expect(t('global.time.day.pluralise', {count: 3})).toBe('3 days')
})

test('a host that hangs is given up after three seconds', async () => {
  jest.useFakeTimers()
  // This reply settles only through its abort signal, so the test also proves that the signal
  // reaches `fetch`.
  const hangs = (_: string, {signal}: RequestInit) =>
    new Promise((_resolve, reject) => signal?.addEventListener('abort', () => reject(new Error('aborted'))))
  // Awaiting here would block for good, since the clock moves only on the next line.
  const started = start(hangs as never)
  await jest.advanceTimersByTimeAsync(3000)
  expect((await started).t('sortOrder.closest')).toBe('Closest')
  jest.useRealTimers()
})
