import {createHash} from 'node:crypto'
import {existsSync, globSync, readFileSync, renameSync, rmSync, statSync, writeFileSync} from 'node:fs'
import {promisify} from 'node:util'
import {brotliCompress, constants, gzip} from 'node:zlib'
import {applySettings} from './appSettings.ts'
import {joinChunks} from './joinChunks.ts'
import {runQuietly} from './processes.ts'

/** The web app that the project's own commands serve, apart from what "npm run build" makes. */
export const WEB_ROOT = 'dist/development'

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
function preloadTexts(root: string, settings: string) {
  const {TRANSLATION_TEXT_URL: host} = JSON.parse(readFileSync(settings, 'utf8'))
  if (!host) return
  const address = `${host.startsWith('/') ? '/xhr' : ''}${host.replace(/\/$/, '')}/en.json`
  const page = `${root}/index.html`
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

export async function buildWeb(environment: string, root = WEB_ROOT) {
  const settings = applySettings(environment)
  const wanted = fingerprint(environment)
  const stamp = `${root}/.fingerprint`
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return
  // Whoever serves or builds the app meanwhile never meets a half of it.
  const draft = `${root}-${process.pid}`
  process.on('exit', () => rmSync(draft, {recursive: true, force: true}))
  await runQuietly('expo', ['export', '--platform', 'web', '--output-dir', draft], {
    env: {
      EXPO_PUBLIC_FOLDER: 'web/public',
      EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
      EXPO_UNSTABLE_TREE_SHAKING: '1',
    },
  })
  joinChunks(draft)
  preloadTexts(draft, settings)
  await precompress(draft)
  writeFileSync(`${draft}/.fingerprint`, wanted)
  rmSync(root, {recursive: true, force: true})
  renameSync(draft, root)
}
