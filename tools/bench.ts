// npm run bench: how fast the app is, beside the same work done in the plainest way.
// "npm run bench -- --record" keeps the size of the first load, which "npm test" then compares with.
import {measureMap} from './bench/map.ts'
import {measureMerging} from './bench/merging.ts'
import {measureScrolling} from './bench/scrolling.ts'
import {visit} from './bench/visit.ts'
import {buildWeb} from './lib/buildWeb.ts'
import {firstLoad, recordedLoad, recordLoad} from './lib/firstLoad.ts'

function line(what: string, app: string, plain = '', ratio = '') {
  console.log(`${what.padEnd(38)}${app.padStart(14)}${plain.padStart(14)}${ratio.padStart(8)}`)
}

function compare(what: string, app: number, plain: number, unit: string, digits = 0) {
  const shown = (value: number) => `${value.toFixed(digits)} ${unit}`
  line(what, shown(app), shown(plain), `${(app / plain).toFixed(1)}×`)
}

console.log('Building the web app…')
await buildWeb('development')
if (process.argv.includes('--record')) {
  recordLoad()
  console.log(`Recorded a first load of ${firstLoad()} kB.`)
  process.exit(0)
}

line('\nFirst load', 'Tavo', 'recorded', 'ratio')
compare('Page, scripts, styles and fonts', firstLoad(), recordedLoad(), 'kB')

const {app, bare} = await visit(measureScrolling)
line('\nScrolling 2,000 listings', 'Tavo', 'bare list', 'ratio')
compare('Work for a frame', app.work, bare.work, 'ms', 1)
line('Frames over 16 ms', `${app.late.toFixed(1)} %`, `${bare.late.toFixed(1)} %`)
compare('Elements at once, at most', app.nodes, bare.nodes, '')
line('Memory before and after', `${app.before.toFixed(0)}, ${app.after.toFixed(0)} MB`)

const map = await visit(measureMap)
line('\n75 listings on the map', 'Tavo', 'bare map', 'ratio')
line('From the reply to the drawn markers', `${map.app.toFixed(0)} ms`)
compare('Work for a frame while it moves', map.pan.work, map.bare.work, 'ms', 1)
line('Frames over 16 ms while it moves', `${map.pan.late.toFixed(1)} %`, `${map.bare.late.toFixed(1)} %`)

const merging = await measureMerging()
line('\n10,000 listings in the store', 'Tavo', 'plain object', 'ratio')
compare('Merging the next 25', merging.app, merging.plain, 'ms', 2)
process.exit(0)
