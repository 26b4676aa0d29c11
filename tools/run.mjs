// Starts one of the project's tools on a fresh clone too: installs what is missing first, then hands over to the
// Node version the project brings along. Plain JavaScript, since the machine's own Node may be an older one.
import {spawn, spawnSync} from 'node:child_process'
import {createHash} from 'node:crypto'
import {existsSync, readFileSync, writeFileSync} from 'node:fs'
import {delimiter, dirname, join} from 'node:path'
import {fileURLToPath} from 'node:url'

const root = dirname(dirname(fileURLToPath(import.meta.url)))
const bin = join(root, 'node_modules', '.bin')
const stamp = join(root, 'node_modules', '.installed')
const [tool, ...args] = process.argv.slice(2)

const options = {
  cwd: root,
  stdio: 'inherit',
  env: {...process.env, PATH: bin + delimiter + process.env.PATH, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1'},
}

const wanted = createHash('sha256')
  .update(readFileSync(join(root, 'package-lock.json')))
  .digest('hex')
const installed = existsSync(stamp) ? readFileSync(stamp, 'utf8') : ''
if (installed !== wanted) {
  console.log('Installing packages…')
  const install = existsSync(bin) ? 'install' : 'ci'
  const {status, error} = spawnSync('npm', [install, '--no-audit', '--no-fund', '--loglevel=error'], options)
  if (error) console.error(`npm: ${error.message}`)
  if (status !== 0) process.exit(status ?? 1)
  writeFileSync(stamp, wanted)
}

const child = spawn(join(bin, 'node'), [join(root, 'tools', `${tool}.ts`), ...args], options)
child.on('error', (error) => console.error(`${tool}: ${error.message}`))
child.on('close', (status) => process.exit(status ?? 1))
// Whoever ends this process means the tool.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => child.kill(signal))
