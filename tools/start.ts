// npm start: the built app and the local service, ready to use in a browser.
import {buildWeb} from './lib/buildWeb.ts'
import {startServers} from './lib/servers.ts'

const {PORT = '8080', SERVICE_PORT = '4100'} = process.env

console.log('Building the web app…')
await buildWeb('development')
const {url, serviceUrl} = await startServers({webPort: Number(PORT), servicePort: Number(SERVICE_PORT)}).catch(
  (error) => {
    if (error.code !== 'EADDRINUSE') throw error
    const setting = error.port === Number(PORT) ? 'PORT' : 'SERVICE_PORT'
    console.error(`Port ${error.port} is taken: set ${setting} to a free one, as in "${setting}=9000 npm start".`)
    process.exit(1)
  },
)

console.log(`
  Tavo      ${url}
  Log in    ana@tavo.example, password "sharing-is-caring"
  Mails     ${serviceUrl}/outbox
`)
