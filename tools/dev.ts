// npm run dev: the app reloads on each change. The page comes from the bundler, "/xhr" from the local service.
// Journeys use the bundler too while it runs.
import {mkdirSync} from 'node:fs'
import {applySettings} from './lib/appSettings.ts'
import {loadFirstBundle, tellBundler} from './lib/bundler.ts'
import {createDevHost} from './lib/devHost.ts'
import {freePort} from './lib/ports.ts'
import {start} from './lib/processes.ts'

const port = await freePort(Number(process.env.PORT ?? 8080))
const servicePort = String(await freePort())
const bundlerPort = String(await freePort())
const bundlerUrl = `http://localhost:${bundlerPort}`

applySettings('development')
start('node', ['--watch', 'service/index.ts'], {env: {SERVICE_PORT: servicePort}})
start('expo', ['start', '--web', '--localhost', '--port', bundlerPort], {
  // Expo would otherwise write its own settings into tsconfig.json.
  env: {BROWSER: 'none', EXPO_NO_TYPESCRIPT_SETUP: '1', EXPO_PUBLIC_FOLDER: 'web/public'},
})
mkdirSync('dist', {recursive: true})
tellBundler(bundlerUrl)

const host = createDevHost({bundlerUrl, serviceUrl: `http://127.0.0.1:${servicePort}`})
const url = await host.listen({port, host: '127.0.0.1'})
await loadFirstBundle()
console.log(`Tavo is at ${url}, its mails at ${url}/xhr/outbox`)
