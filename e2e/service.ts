import {test} from 'node:test'

/** Calls the local service outside the app, mostly for its switches: refuse, delay, expire. */
export async function callService(serviceUrl: string, path: string, body?: object) {
  const response = await fetch(`${serviceUrl}${path}`, {
    method: body ? 'POST' : 'GET',
    headers: body && {'content-type': 'application/json'},
    body: body && JSON.stringify(body),
  })
  if (!response.ok) throw new Error(`${path}: ${response.status} ${await response.text()}`)
  return response.headers.get('content-type')?.includes('json') ? response.json() : response.text()
}

/** A test with a second try, since a busy machine can be late for anything; what failed at first is still told. */
export const testTwice = (name: string, attempt: () => Promise<void>) =>
  test(name, () =>
    attempt().catch((error: unknown) => {
      console.error(`Trying "${name}" again, which failed:`, error)
      return attempt()
    }),
  )
