import {once} from 'node:events'
import {type AddressInfo, createServer} from 'node:net'

async function listens(port: number) {
  const server = createServer()
  try {
    server.listen(port, '127.0.0.1')
    await once(server, 'listening')
    return (server.address() as AddressInfo).port
  } catch {
    return undefined
  } finally {
    server.close()
  }
}

/** The wished port, or any free one while another checkout holds it. */
export async function freePort(wished = 0): Promise<number> {
  const port = (await listens(wished)) ?? (await listens(0))
  if (!port) throw new Error('This machine has no free port')
  return port
}
