import {createHash} from 'node:crypto'
import {existsSync, mkdirSync, readFileSync, writeFileSync} from 'node:fs'
import {resolve} from 'node:path'
import {resolveSettings} from '../settings.ts'

/** What a build takes that no command has given settings to, such as that of a phone project. */
const CHOSEN = 'App/core/config/environment.json'

const read = (path: string) => JSON.parse(readFileSync(path, 'utf8'))

function fail(...sentences: string[]): never {
  console.error(sentences.join('\n'))
  process.exit(1)
}

/** The app's settings file for an environment. Ends the command when there is none. */
function settingsOf(environment: string) {
  const source = `config/${environment}.json`
  if (!/^[a-z]+$/.test(environment) || environment === 'shared' || !existsSync(source)) {
    fail(`There is no environment "${environment}": name one that has a file in config/, such as "development".`)
  }
  const {values, problems} = resolveSettings(
    {...read('config/shared.json'), ...read(source), ENV: environment},
    process.env,
  )
  if (problems.length > 0) fail(`The settings of "${environment}" (${source}) are not complete:`, ...problems)
  return `${JSON.stringify({VERSION: read('package.json').version, ...values}, null, 2)}\n`
}

export const chooseSettings = (environment: string) => writeFileSync(CHOSEN, settingsOf(environment))

/**
 * Gives an environment's settings to this command and to all that it starts. The file is named after its content, so
 * that commands running side by side never change each other's.
 */
export function applySettings(environment: string) {
  const content = settingsOf(environment)
  // The type check wants one to be there.
  if (!existsSync(CHOSEN)) chooseSettings('development')
  const file = resolve(`dist/settings/${createHash('sha256').update(content).digest('hex').slice(0, 16)}.json`)
  mkdirSync('dist/settings', {recursive: true})
  if (!existsSync(file)) writeFileSync(file, content)
  process.env.SETTINGS_FILE = file
  return file
}
