import type {TestEvent} from 'node:test/reporters'

/** A test run in which no test has run is a misspelt name, and fails. */
export default async function* noneFound(events: AsyncIterable<TestEvent>) {
  let found = false
  for await (const {type, data} of events) {
    // A file in which nothing has run passes as a test itself.
    if (type === 'test:fail' || (type === 'test:pass' && !data.name.endsWith('.ts'))) found = true
  }
  if (found) return
  process.exitCode = 1
  yield 'Nothing has run: no journey there has that name.\n'
}
