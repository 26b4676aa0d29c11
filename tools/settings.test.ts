/*
 * Checks the settings rules against the real files in config, and that two runs of applySettings
 * do not disturb each other. The paths are relative, so the tests must start in the folder that
 * holds config.
 */
import {readdirSync, readFileSync} from 'node:fs'
import {applySettings} from './lib/appSettings.ts'
import {resolveSettings} from './settings.ts'

const read = (name: string) => JSON.parse(readFileSync(`config/${name}.json`, 'utf8'))
/**
 * Later spreads win: the environment's file overrides the shared one, and ENV comes last so that
 * neither can change it.
 */
const settingsOf = (environment: string) => ({...read('shared'), ...read(environment), ENV: environment})

const secrets = {
  TAVO_CLIENT_ID: 'a'.repeat(20),
  TAVO_CLIENT_SECRET: 'a'.repeat(20),
  TAVO_DIGEST_SHARED_KEY: 'a'.repeat(20),
  TAVO_PHOTO_LINK_SALT: 'a'.repeat(10),
  TAVO_GOOGLE_MAPS_API_KEY: 'a'.repeat(39),
  TAVO_MIXPANEL_KEY: 'a'.repeat(32),
}

const environments = readdirSync('config')
  .map((file) => file.replace('.json', ''))
  .filter((name) => name !== 'shared')

test.each(environments)('%s is complete once the build brings its secrets', (environment) => {
  expect(resolveSettings(settingsOf(environment), secrets).problems).toEqual([])
})

test('what is missing, wrong or misspelt is said', () => {
  const {problems} = resolveSettings(
    {...settingsOf('staging'), API_URL: 'api', CLIENT: 'x'},
    {...secrets, TAVO_CLIENT_ID: undefined},
  )
  // The order counts: unknown keys come first, then the others as appSettings lists them.
  expect(problems).toEqual([
    'CLIENT is no setting of the app: check its spelling.',
    'API_URL should be an http or https address without a closing "/".',
    'CLIENT_ID is missing: set TAVO_CLIENT_ID to 20 to 64 letters and digits.',
  ])
})

test('the build has the last word, and only what the app reads is kept', () => {
  // SENDER_ID is a known setting of outside tools, so it is dropped from the values.
  const file = {...settingsOf('development'), SENDER_ID: '1'}
  const {values} = resolveSettings(file, {
    TAVO_API_URL: 'http://127.0.0.1:9',
    TAVO_REMEMBER_COLLECTION_DURATION_MS: '5',
  })
  // The text "5" becomes a number only because the configuration holds a number there.
  expect(values).toMatchObject({API_URL: 'http://127.0.0.1:9', REMEMBER_COLLECTION_DURATION_MS: 5})
  expect(values).not.toHaveProperty('SENDER_ID')
})

test('a command leaves the settings of those that run beside it alone', () => {
  const running = applySettings('development')
  const settings = readFileSync(running, 'utf8')
  process.env.TAVO_API_URL = 'http://127.0.0.1:9'
  const other = applySettings('development')
  // Left in place, the variable would reach later calls in this process.
  delete process.env.TAVO_API_URL
  expect(JSON.parse(readFileSync(other, 'utf8')).API_URL).toBe('http://127.0.0.1:9')
  expect(readFileSync(running, 'utf8')).toBe(settings)
})
