import {resolve} from 'node:path'
import {startService} from '../../service/index.ts'
import {createHost} from '../../web/host.ts'
import {WEB_ROOT} from './buildWeb.ts'
import {createDevHost} from './devHost.ts'

interface Options {
  webPort?: number
  servicePort?: number
  listings?: number
  /** Where the pages come from in place of the built app. */
  bundlerUrl?: string
}

/** The local service and the web host before it, as a browser meets them. Port 0 takes any free one. */
export async function startServers({webPort = 0, servicePort = 0, listings = 400, bundlerUrl}: Options = {}) {
  const service = await startService({port: servicePort, seed: listings})
  const serviceUrl = service.address
  const host = bundlerUrl ? createDevHost({bundlerUrl, serviceUrl}) : createHost({root: resolve(WEB_ROOT), serviceUrl})
  const url = await host.listen({port: webPort, host: '127.0.0.1'})
  return {
    url,
    serviceUrl,
    close: async () => {
      await host.close()
      await service.close()
    },
  }
}
