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

/** Runs a process to its end; rejects when it fails. */
export function run(command: string, args: string[], options: Options = {}) {
  return new Promise<void>((resolve, reject) => {
    const child = start(command, args, options)
    child.on('error', reject)
    child.on('exit', (code) => (code === 0 ? resolve() : reject(new Error(`${command} ${args.join(' ')} failed`))))
  })
}

export function stopAll() {
  for (const child of running) child.kill()
}

process.on('exit', stopAll)
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(0))
