// npm test: everything that must hold before a change lands. "npm test -- unit journeys" runs some steps only.
import {applySettings} from './lib/appSettings.ts'
import {buildWeb} from './lib/buildWeb.ts'
import {chromium} from './lib/chromium.ts'
import {checkFirstLoad} from './lib/firstLoad.ts'
import {runQuietly} from './lib/processes.ts'

const phone = (platform: string) => runQuietly('expo', ['export', '-p', platform, '--output-dir', `dist/${platform}`])

/** The steps of a stage run side by side; a stage begins when the one before it has passed. */
const STAGES: Record<string, () => Promise<void>>[] = [
  {
    types: () => runQuietly('tsc', []),
    lint: () => runQuietly('biome', ['check', '--error-on-warnings']),
  },
  {
    unit: () => runQuietly('jest', ['--ci', '--silent']),
    android: () => phone('android'),
    ios: () => phone('ios'),
    size: async () => {
      await buildWeb('development')
      checkFirstLoad()
    },
  },
  {
    journeys: () => runQuietly('node', ['tools/journey.ts', '--release'], {env: {CHROMIUM: chromium()}}),
    phones: () => runQuietly('node', ['tools/phone.ts']),
  },
]

/** What passed is no help in finding what failed. */
const failuresOf = (message: string) => message.replace(/^(PASS|✔|ℹ) .*\n/gm, '')

async function passes([name, step]: [string, () => Promise<void>]) {
  const started = Date.now()
  const took = () => `${name.padEnd(9)}${String(Math.round((Date.now() - started) / 1000)).padStart(4)} s`
  try {
    await step()
    console.log(`✓ ${took()}`)
    return true
  } catch (error) {
    console.error(`✗ ${took()}\n${failuresOf(error instanceof Error ? error.message : String(error))}\n`)
    return false
  }
}

const names = STAGES.flatMap((stage) => Object.keys(stage))
const wanted = process.argv.slice(2)
const unknown = wanted.find((name) => !names.includes(name))
if (unknown) {
  console.error(`There is no step "${unknown}": choose from ${names.join(', ')}.`)
  process.exit(1)
}

applySettings('development')
for (const stage of STAGES) {
  const steps = Object.entries(stage).filter(([name]) => wanted.length === 0 || wanted.includes(name))
  const results = await Promise.all(steps.map(passes))
  if (results.includes(false)) process.exit(1)
}
