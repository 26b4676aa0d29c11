import {run} from './processes.ts'

interface Options {
  /** A part of the name of those wanted. */
  name?: string
  env?: Record<string, string>
}

/** Runs journeys side by side. They say themselves what failed; the process then ends as failed. */
export async function runJourneys(files: string[], {name, env}: Options = {}) {
  const options = ['--test-concurrency=4', '--test-timeout=300000']
  if (name) options.push(`--test-name-pattern=${RegExp.escape(name)}`)
  for (const [reporter, destination] of [
    ['spec', 'stdout'],
    ['./tools/lib/noneFound.ts', 'stderr'],
  ])
    options.push(`--test-reporter=${reporter}`, `--test-reporter-destination=${destination}`)
  await run('node', ['--test', ...options, ...files], {env}).catch(() => {
    process.exitCode = 1
  })
}
