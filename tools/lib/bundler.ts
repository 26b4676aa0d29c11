import {readFileSync, writeFileSync} from 'node:fs'
import {setTimeout} from 'node:timers/promises'

/** Where "npm run dev" leaves its bundler's address for the journeys. */
const NOTE = 'dist/bundler'

export const tellBundler = (url: string) => writeFileSync(NOTE, url)

/** The bundler of a running "npm run dev", if it serves this very folder. */
export async function runningBundler() {
  try {
    const url = readFileSync(NOTE, 'utf8')
    const {headers} = await fetch(`${url}/status`)
    return headers.get('x-react-native-project-root') === encodeURI(process.cwd()) ? url : undefined
  } catch {
    return undefined
  }
}

/** Asks for the app as its first visitor would, who would otherwise look at an empty page while it is put together. */
export async function loadFirstBundle() {
  let url: string | undefined
  while (!url) {
    await setTimeout(200)
    url = await runningBundler()
  }
  const page = await (await fetch(url)).text()
  const [, script = '/'] = /<script src="([^"]+)"/.exec(page) ?? []
  // A mistake in the code is shown by the page itself.
  await (await fetch(new URL(script, url))).arrayBuffer()
}
