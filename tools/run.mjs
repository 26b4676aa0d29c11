// Starts one of the project's tools on a fresh clone too: installs what is missing first, then hands over to the
// Node version the project brings along. Plain JavaScript, since the machine's own Node may be an older one.
import {spawnSync} from 'node:child_process'
import {createHash} from 'node:crypto'
import {existsSync, readFileSync, writeFileSync} from 'node:fs'
import {delimiter, dirname, join} from 'node:path'
import {fileURLToPath} from 'node:url'

const root = dirname(dirname(fileURLToPath(import.meta.url)))
const bin = join(root, 'node_modules', '.bin')
const stamp = join(root, 'node_modules', '.installed')
const [tool, ...args] = process.argv.slice(2)

function run(command, parameters) {
  const {status, error} = spawnSync(command, parameters, {
    cwd: root,
    stdio: 'inherit',
    env: {...process.env, PATH: bin + delimiter + process.env.PATH, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1'},
  })
  if (error) console.error(`${command}: ${error.message}`)
  if (status !== 0) process.exit(status ?? 1)
}

const wanted = createHash('sha256')
  .update(readFileSync(join(root, 'package-lock.json')))
  .digest('hex')
const installed = existsSync(stamp) ? readFileSync(stamp, 'utf8') : ''
if (installed !== wanted) {
  console.log('Installing packages…')
  const install = existsSync(bin) ? 'install' : 'ci'
  run('npm', [install, '--no-audit', '--no-fund', '--loglevel=error'])
  writeFileSync(stamp, wanted)
}
run(join(bin, 'node'), [join(root, 'tools', `${tool}.ts`), ...args])
