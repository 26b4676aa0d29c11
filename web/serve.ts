/*
 * Starts the web host from environment variables. SERVICE_URL and PORT are checked first; then
 * building the host and listening share one try, so a failure in either ends the process with one
 * message and exit code 1.
 */
import {resolve} from 'node:path'
import {buildSettings} from '../tools/native/buildSettings.ts'
import {createHost} from './host.ts'

const {PORT = '8080', HOST = '127.0.0.1', SERVICE_URL, WEB_ROOT = 'dist/web'} = process.env

/**
 * The `never` lets TypeScript take SERVICE_URL as a string after the check for it.
 */
function fail(message: string): never {
  console.error(message)
  process.exit(1)
}

/** What the system's own message leaves the reader to guess. */
const REASONS: Record<string, string> = {
  EADDRINUSE: `Port ${PORT} is taken: set PORT to a free one`,
  EACCES: `Port ${PORT} is not allowed here: set PORT to one above 1023`,
  EADDRNOTAVAIL: `HOST is "${HOST}", which is no address of this machine`,
  ENOTFOUND: `HOST is "${HOST}", which is no address of this machine`,
}

if (!SERVICE_URL) fail("SERVICE_URL is missing: set it to the service's address, such as https://api.example.org")
if (!/^https?:\/\/[^/]/.test(SERVICE_URL) || !URL.canParse(SERVICE_URL))
  fail(`SERVICE_URL is "${SERVICE_URL}": set it to an http or https address, such as https://api.example.org`)
// 0 passes: the system then picks a free port, which the address from `listen` shows.
if (!/^\d{1,5}$/.test(PORT) || Number(PORT) > 65_535) fail(`PORT is "${PORT}": set it to a port number, such as 8080`)

try {
  const host = createHost({root: resolve(WEB_ROOT), serviceUrl: SERVICE_URL, appSettings: buildSettings()})
  console.log(`Tavo is at ${await host.listen({port: Number(PORT), host: HOST})}`)
} catch (error) {
  const {code = '', message} = error as NodeJS.ErrnoException
  // Errors without a listed code, such as that for a missing build, keep their own message.
  fail(REASONS[code] ?? message)
}
