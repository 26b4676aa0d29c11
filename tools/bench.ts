// npm run bench: how fast the app is, beside the same work done in the plainest way. "npm run bench start lists" takes
// some of the measurements only. Each new long list belongs into LISTS in "bench/scrolling.ts".
// "npm run bench -- --record" keeps the size of the first load, which "npm test" then compares with.
import type {Frames} from './bench/frames.ts'
import {measureMap} from './bench/map.ts'
import {measureMerging} from './bench/merging.ts'
import {LISTS, measureEverydayScrolling, measureScrolling, ROWS} from './bench/scrolling.ts'
import {measureStarting} from './bench/starting.ts'
import {MESSAGES, measureThread} from './bench/thread.ts'
import {visit} from './bench/visit.ts'
import {buildWeb} from './lib/buildWeb.ts'
import {firstLoad, recordedLoad, recordLoad} from './lib/firstLoad.ts'

/**
 * Pads but never cuts, so a label of more than 38 characters pushes its row to the right.
 */
function line(what: string, app: string, plain = '', ratio = '') {
  console.log(`${what.padEnd(38)}${app.padStart(14)}${plain.padStart(14)}${ratio.padStart(8)}`)
}

/**
 * The ratio is taken from the unrounded values, with the app on top: 30 ms against 20 ms shows
 * 1.5×, and anything above 1 means that the app needs more.
 */
function compare(what: string, app: number, plain: number, unit: string, digits = 0) {
  const shown = (value: number) => `${value.toFixed(digits)} ${unit}`
  line(what, shown(app), shown(plain), `${(app / plain).toFixed(1)}×`)
}

const title = (what: string, plain: string) => line(`\n${what}`, 'Tavo', plain, 'ratio')

/**
 * The share of late frames gets no ratio, as it can well be 0 on the bare side.
 */
function compareFrames(app: Frames, bare: Frames) {
  compare('Work for a frame', app.work, bare.work, 'ms', 1)
  line('Frames over 16 ms', `${app.late.toFixed(1)} %`, `${bare.late.toFixed(1)} %`)
}

/**
 * The keys are also the names accepted on the command line. Measurements run in the order written
 * here, whatever order they are asked for in.
 */
const MEASUREMENTS: Record<string, () => Promise<void>> = {
  // Here the second column is the recorded size, so a ratio above 1 means that the first load has
  // grown.
  async size() {
    title('First load', 'recorded')
    compare('Page, scripts, styles and fonts', firstLoad(), recordedLoad(), 'kB')
  },

  async start() {
    for (const network of ['4G', '3G'] as const) {
      const {app, bare} = await measureStarting(network)
      title(`A phone on ${network}`, 'bare page')
      compare('First paint', app.paint, bare.paint, 'ms')
      compare('From "Log in" to the first listing', app.logIn, bare.logIn, 'ms')
    }
  },

  async lists() {
    // Each list is visited twice, at an everyday pace and flying, so an entry in LISTS adds two
    // tables. Only the second reports elements and memory.
    for (const list of LISTS) {
      const everyday = await visit(measureEverydayScrolling(list), list.path)
      title(`Looking through ${list.name}, phone`, 'bare list')
      compareFrames(everyday.app, everyday.bare)

      const {app, bare} = await visit(measureScrolling(list), list.path)
      title(`Flying over ${ROWS.toLocaleString('en')} ${list.name}`, 'bare list')
      compareFrames(app, bare)
      compare('Elements at once, at most', app.nodes, bare.nodes, '')
      line('Memory before and after', `${app.before.toFixed(0)}, ${app.after.toFixed(0)} MB`)
    }
  },

  async thread() {
    const {app, plain} = await visit(measureThread)
    title(`${MESSAGES.toLocaleString('en')} messages`, 'all at once')
    line('From the inbox to the newest ones', `${app.opening.toFixed(0)} ms`)
    compareFrames(app, plain)
    compare('One more message: work', app.writing, plain.writing, 'ms', 1)
    compare('One more message: rows that change', app.redrawn, plain.redrawn, '')
  },

  async map() {
    // `app` is a plain duration here; the app's frames are in `pan`.
    const {app, pan, bare} = await visit(measureMap)
    title('75 listings on the map', 'bare map')
    line('From the reply to the drawn markers', `${app.toFixed(0)} ms`)
    compareFrames(pan, bare)
  },

  async store() {
    const {app, plain} = await measureMerging()
    title('10,000 listings in the store', 'plain object')
    compare('Merging the next 25', app, plain, 'ms', 2)
  },
}

const wanted = process.argv.slice(2)
/**
 * Names are checked before the build, so that a mistyped one ends the run at once instead of after
 * a long wait.
 */
const unknown = wanted.find((name) => name !== '--record' && !(name in MEASUREMENTS))
if (unknown) {
  console.error(`There is no measurement "${unknown}": choose from ${Object.keys(MEASUREMENTS).join(', ')}.`)
  process.exit(1)
}

console.log('Building the web app…')
// Has to be finished before anything is measured or recorded, since the first load is that of the
// build.
await buildWeb('development')
// Recording ends the run: measurements named beside "--record" are not taken.
if (wanted.includes('--record')) {
  recordLoad()
  console.log(`Recorded a first load of ${firstLoad()} kB.`)
  process.exit(0)
}
// No names means all of them. They are awaited one by one, because side by side they would slow
// each other and spoil the times.
for (const [name, measure] of Object.entries(MEASUREMENTS)) {
  if (wanted.length === 0 || wanted.includes(name)) await measure()
}
// Ends the process even if something opened by a measurement would still keep it alive.
process.exit(0)
