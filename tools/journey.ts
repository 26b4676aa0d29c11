// npm run journey [file] [name]: journeys in a real browser, chosen by a part of their file's name and of their own.
// They meet the app of a running "npm run dev" as it is now, and otherwise, or with "--release", a release build.
import {existsSync, globSync} from 'node:fs'
import {parseArgs} from 'node:util'
import {buildWeb} from './lib/buildWeb.ts'
import {runningBundler} from './lib/bundler.ts'
import {runJourneys} from './lib/runJourneys.ts'

const {values, positionals} = parseArgs({allowPositionals: true, options: {release: {type: 'boolean'}}})
const [file = '', name] = positionals

const bundlerUrl = values.release ? undefined : await runningBundler()
console.log(bundlerUrl ? 'Using the app that "npm run dev" serves.' : 'Building the web app…')
if (!bundlerUrl) await buildWeb('development')

const files = existsSync(file) ? [file] : globSync('e2e/*.journey.ts').filter((path) => path.includes(file))
if (files.length === 0) {
  console.error(`No file in e2e has "${file}" in its name.`)
  process.exit(1)
}
await runJourneys(files, {name, env: bundlerUrl ? {BUNDLER_URL: bundlerUrl} : {}})
