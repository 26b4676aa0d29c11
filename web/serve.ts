import {resolve} from 'node:path'
import {createHost} from './host.ts'

const {PORT = '8080', HOST = '127.0.0.1', SERVICE_URL, WEB_ROOT = 'dist/web'} = process.env

function fail(message: string): never {
  console.error(message)
  process.exit(1)
}

if (!SERVICE_URL || !URL.canParse(SERVICE_URL))
  fail(
    `SERVICE_URL is ${SERVICE_URL ? `"${SERVICE_URL}"` : 'missing'}: set it to the service's address, such as https://api.example.org`,
  )
if (!/^\d{1,5}$/.test(PORT)) fail(`PORT is "${PORT}": set it to a port number, such as 8080`)

try {
  const host = createHost({root: resolve(WEB_ROOT), serviceUrl: SERVICE_URL})
  console.log(`Tavo is at ${await host.listen({port: Number(PORT), host: HOST})}`)
} catch (error) {
  fail(error instanceof Error ? error.message : String(error))
}
