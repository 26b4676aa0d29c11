// npm test: everything that must hold before a change lands. "npm test -- journeys" runs one step.
import {chromium} from './lib/chromium.ts'
import {run} from './lib/processes.ts'

const phone = (platform: string) =>
  run('expo', ['export', '-p', platform, '--output-dir', `dist/${platform}`], {stdio: ['ignore', 'ignore', 'inherit']})

const STEPS: Record<string, () => Promise<void>> = {
  types: () => run('tsc', []),
  lint: () => run('biome', ['check', '--error-on-warnings']),
  unit: () => run('jest', ['--ci']),
  android: () => phone('android'),
  ios: () => phone('ios'),
  journeys: () => run('node', ['e2e/run.ts'], {env: {CHROMIUM: chromium()}}),
}

const wanted = process.argv.slice(2)
const unknown = wanted.find((step) => !STEPS[step])
if (unknown) throw new Error(`There is no step "${unknown}": choose from ${Object.keys(STEPS).join(', ')}`)

await run('node', ['tools/configure.ts', 'development'])
for (const [name, step] of Object.entries(STEPS)) {
  if (wanted.length > 0 && !wanted.includes(name)) continue
  const started = Date.now()
  console.log(`\n— ${name}`)
  try {
    await step()
  } catch (error) {
    console.error(error instanceof Error ? error.message : error)
    process.exit(1)
  }
  console.log(`  ${name} passed in ${((Date.now() - started) / 1000).toFixed(0)} s`)
}
