import {resolve} from 'node:path'
import {startService} from '../../service/index.ts'
import {createHost} from '../../web/host.ts'
import {WEB_ROOT} from './buildWeb.ts'

/** The local service and the web host before it, as a browser meets them. Port 0 takes any free one. */
export async function startServers({webPort = 0, servicePort = 0, listings = 400} = {}) {
  const service = await startService({port: servicePort, seed: listings})
  const host = createHost({root: resolve(WEB_ROOT), serviceUrl: service.address})
  const url = await host.listen({port: webPort, host: '127.0.0.1'})
  return {
    url,
    serviceUrl: service.address,
    close: async () => {
      await host.close()
      await service.close()
    },
  }
}
