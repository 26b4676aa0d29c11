import {type ChildProcess, type SpawnOptions, spawn} from 'node:child_process'

const running = new Set<ChildProcess>()

type Options = Omit<SpawnOptions, 'env'> & {env?: Record<string, string>}

/** Starts a process that ends with this one. */
export function start(command: string, args: string[], options: Options = {}) {
  const child = spawn(command, args, {stdio: 'inherit', ...options, env: {...process.env, ...options.env}})
  running.add(child)
  child.on('exit', () => running.delete(child))
  return child
}

/** Resolves when the process has ended well. */
function ended(child: ChildProcess, failure: () => string) {
  return new Promise<void>((resolve, reject) => {
    child.on('error', reject)
    child.on('close', (code) => (code === 0 ? resolve() : reject(new Error(failure()))))
  })
}

/** Runs a process to its end; rejects when it fails. */
export const run = (command: string, args: string[], options?: Options) =>
  ended(start(command, args, options), () => `${command} ${args.join(' ')} failed`)

/** Runs a process whose words matter only when it fails: then they are the error's message. */
export function runQuietly(command: string, args: string[], options?: Options) {
  const child = start(command, args, {...options, stdio: ['ignore', 'pipe', 'pipe']})
  const said: Buffer[] = []
  for (const stream of [child.stdout, child.stderr]) stream?.on('data', (part) => said.push(part))
  return ended(child, () => Buffer.concat(said).toString().trim() || `${command} ${args.join(' ')} failed`)
}

process.on('exit', () => {
  for (const child of running) child.kill()
})
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(130))
