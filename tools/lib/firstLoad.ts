import {existsSync, readFileSync} from 'node:fs'
import {gzipSync} from 'node:zlib'
import {WEB_ROOT} from './buildWeb.ts'

export const LIMIT_KB = 400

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
