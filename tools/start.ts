// npm start: the built app and the local service, ready to use in a browser.
import {buildWeb} from './lib/buildWeb.ts'
import {freePort} from './lib/ports.ts'
import {startServers} from './lib/servers.ts'

const {PORT = '8080', SERVICE_PORT = '4100'} = process.env

console.log('Building the web app…')
await buildWeb('development')
const {url, serviceUrl} = await startServers({
  webPort: await freePort(Number(PORT)),
  servicePort: await freePort(Number(SERVICE_PORT)),
})

console.log(`
  Tavo      ${url}
  Log in    ana@tavo.example, password "sharing-is-caring"
  Mails     ${serviceUrl}/outbox
`)
