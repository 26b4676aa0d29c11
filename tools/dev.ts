// npm run dev: the app reloads on each change. The page comes from the bundler, "/xhr" from the local service.
import proxy from '@fastify/http-proxy'
import Fastify from 'fastify'
import {run, start} from './lib/processes.ts'

const {PORT = '8080', SERVICE_PORT = '4100', BUNDLER_PORT = '8081'} = process.env

await run('node', ['tools/configure.ts', 'development'])
start('node', ['--watch', 'service/index.ts'], {env: {SERVICE_PORT}})
start('expo', ['start', '--web', '--localhost', '--port', BUNDLER_PORT], {
  // Expo would otherwise write its own settings into tsconfig.json.
  env: {BROWSER: 'none', EXPO_NO_TYPESCRIPT_SETUP: '1', EXPO_PUBLIC_FOLDER: 'web/public'},
})

const host = Fastify()
host.register(proxy, {upstream: `http://127.0.0.1:${SERVICE_PORT}`, prefix: '/xhr'})
host.register(proxy, {upstream: `http://localhost:${BUNDLER_PORT}`, websocket: true})
console.log(`Tavo is at ${await host.listen({port: Number(PORT), host: '127.0.0.1'})}`)
