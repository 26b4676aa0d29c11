// Writes the settings that the app is built with: node tools/configure.ts [environment]
import {existsSync, readFileSync, writeFileSync} from 'node:fs'
import {resolveSettings} from './settings.ts'

const root = new URL('../', import.meta.url)
const read = (path: string) => JSON.parse(readFileSync(new URL(path, root), 'utf8'))

const environment = process.argv[2] ?? process.env.TAVO_ENV ?? 'development'
const source = `config/${environment}.json`

function fail(...sentences: string[]): never {
  console.error(sentences.join('\n'))
  process.exit(1)
}

if (!/^[a-z]+$/.test(environment) || environment === 'shared' || !existsSync(new URL(source, root))) {
  fail(`There is no environment "${environment}": name one that has a file in config/, such as "development".`)
}

const {values, problems} = resolveSettings(
  {...read('config/shared.json'), ...read(source), ENV: environment},
  process.env,
)
if (problems.length > 0) fail(`The settings of "${environment}" (${source}) are not complete:`, ...problems)

const target = new URL('App/core/config/environment.json', root)
const {version} = read('package.json')
const content = `${JSON.stringify({VERSION: version, ...values}, null, 2)}\n`
// An unchanged file keeps its time stamp, so that the bundler does not start over.
if (!existsSync(target) || readFileSync(target, 'utf8') !== content) writeFileSync(target, content)
console.log(`Configured for ${environment}.`)
