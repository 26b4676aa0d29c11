import {readFileSync, writeFileSync} from 'node:fs'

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
