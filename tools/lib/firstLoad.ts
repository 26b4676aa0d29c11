import {existsSync, readFileSync, writeFileSync} from 'node:fs'
import {gzipSync} from 'node:zlib'
import {WEB_ROOT} from './buildWeb.ts'

const LIMIT = 400
/** Growth up to this share needs no new record. */
const TOLERANCE = 0.01
const RECORD = 'tools/firstLoad.json'

/** Fonts and pictures are compressed already. */
const sent = (file: string) =>
  /\.(woff2|png|jpe?g|webp)$/.test(file) ? readFileSync(file).length : gzipSync(readFileSync(file), {level: 9}).length

/** What a browser fetches to show the page: the page itself and every file it refers to, in kB as sent. */
export function firstLoad() {
  const page = readFileSync(`${WEB_ROOT}/index.html`, 'utf8')
  const files = [...page.matchAll(/(?:src|href)="(\/[^"]+)"/g)].map(([, path]) => WEB_ROOT + path)
  const bytes = [`${WEB_ROOT}/index.html`, ...files].filter((file) => existsSync(file)).map(sent)
  return Math.ceil(bytes.reduce((sum, size) => sum + size, 0) / 1000)
}

export const recordedLoad = (): number => JSON.parse(readFileSync(RECORD, 'utf8')).kB

export const recordLoad = () => writeFileSync(RECORD, `{ "kB": ${firstLoad()} }\n`)

/** Fails when the first load has grown past its limit, or past its record unnoticed. */
export function checkFirstLoad() {
  const size = firstLoad()
  const record = recordedLoad()
  if (size >= LIMIT) {
    throw new Error(`The first load is ${size} kB and must stay below ${LIMIT} kB: load what it does not show later.`)
  }
  if (size > record * (1 + TOLERANCE)) {
    throw new Error(
      `The first load has grown from ${record} to ${size} kB. If that is worth it: npm run bench -- --record`,
    )
  }
}
