// npm run phone [android|ios] [name]: journeys through the phone apps, without a phone, chosen by a part of their name.
import {globSync, rmSync} from 'node:fs'
import {applySettings} from './lib/appSettings.ts'
import {runQuietly} from './lib/processes.ts'
import {runJourneys} from './lib/runJourneys.ts'

const PLATFORMS = ['android', 'ios']
const wanted = process.argv.slice(2)
const platform = PLATFORMS.find((one) => one === wanted[0])
const name = wanted[platform ? 1 : 0]

async function walk(PHONE: string) {
  const folder = `dist/journeys-${PHONE}`
  rmSync(folder, {recursive: true, force: true})
  // The build that developers have: only that one warns.
  await runQuietly('expo', ['export', '-p', PHONE, '--dev', '--no-bytecode', '--no-minify', '--output-dir', folder])
  await runJourneys(globSync('e2e/phone/*.journey.ts'), {name, env: {PHONE}})
}

applySettings('development')
await Promise.all((platform ? [platform] : PLATFORMS).map(walk))
