// Runs the journeys, each file in a process with a browser and a local service of its own.
import {globSync} from 'node:fs'
import {buildWeb} from '../tools/lib/buildWeb.ts'
import {run} from '../tools/lib/processes.ts'

await buildWeb('development')
const wanted = process.argv[2] ?? ''
const journeys = globSync('e2e/*.journey.ts').filter((file) => file.includes(wanted))
await run('node', ['--test', '--test-concurrency=4', '--test-timeout=120000', ...journeys]).catch(() => {
  // The journeys have said what failed.
  process.exitCode = 1
})
