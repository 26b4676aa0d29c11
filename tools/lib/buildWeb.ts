import {createHash} from 'node:crypto'
import {existsSync, globSync, readFileSync, rmSync, statSync, writeFileSync} from 'node:fs'
import {promisify} from 'node:util'
import {brotliCompress, constants, gzip} from 'node:zlib'
import {joinChunks} from './joinChunks.ts'
import {runQuietly} from './processes.ts'

export const WEB_ROOT = 'dist/web'

const SOURCES = ['App/**', 'web/**', 'config/**', 'index.ts', '*.config.*', 'package-lock.json', 'tools/lib/*']

/** Changes when anything changes that the build is made from. */
function fingerprint(environment: string) {
  const hash = createHash('sha256').update(environment)
  for (const [key, value] of Object.entries(process.env)) if (key.startsWith('TAVO_')) hash.update(`${key}=${value}\n`)
  for (const file of SOURCES.flatMap((pattern) => globSync(pattern)).sort()) {
    const stats = statSync(file)
    if (stats.isFile() && !file.includes('.test.')) hash.update(`${file}\n`).update(readFileSync(file))
  }
  return hash.digest('hex')
}

/**
 * The app draws nothing before it has its texts, so the page asks their host for them while the code still loads.
 * It cannot know a person's language: those who read Spanish get theirs a little later.
 */
function preloadTexts() {
  const {TRANSLATION_TEXT_URL: host} = JSON.parse(readFileSync('App/core/config/environment.json', 'utf8'))
  if (!host) return
  const address = `${host.startsWith('/') ? '/xhr' : ''}${host.replace(/\/$/, '')}/en.json`
  const page = `${WEB_ROOT}/index.html`
  const link = `<link rel="preload" href="${address}" as="fetch" crossorigin />`
  writeFileSync(page, readFileSync(page, 'utf8').replace('</title>', `</title>\n    ${link}`))
}

/** Compressed once here, at full strength, instead of on every request. */
async function precompress(root: string) {
  const texts = globSync(`${root}/**/*.{html,js,css,svg,json,ttf}`)
  await Promise.all(
    texts.map(async (file) => {
      const content = readFileSync(file)
      const options = {params: {[constants.BROTLI_PARAM_SIZE_HINT]: content.length}}
      writeFileSync(`${file}.br`, await promisify(brotliCompress)(content, options))
      writeFileSync(`${file}.gz`, await promisify(gzip)(content, {level: 9}))
    }),
  )
}

export async function buildWeb(environment: string) {
  const stamp = `${WEB_ROOT}/.fingerprint`
  await runQuietly('node', ['tools/configure.ts', environment])
  const wanted = fingerprint(environment)
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return
  rmSync(WEB_ROOT, {recursive: true, force: true})
  await runQuietly('expo', ['export', '--platform', 'web', '--output-dir', WEB_ROOT], {
    env: {
      EXPO_PUBLIC_FOLDER: 'web/public',
      EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
      EXPO_UNSTABLE_TREE_SHAKING: '1',
    },
  })
  joinChunks(WEB_ROOT)
  preloadTexts()
  await precompress(WEB_ROOT)
  writeFileSync(stamp, wanted)
}
