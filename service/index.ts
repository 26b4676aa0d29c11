import {createApp} from './app.ts'

interface Options {
  port: number
  seed?: number
}

/** Serves a neighbourhood with `seed` listings, kept in memory, the same at every start. */
export async function startService({port, seed = 400}: Options) {
  const app = createApp({listings: seed})
  const address = await app.listen({port, host: '127.0.0.1'})
  return {address, close: () => app.close()}
}

if (import.meta.main) {
  const {SERVICE_PORT = '4100', SEED_LISTINGS = '400'} = process.env
  const {address} = await startService({port: Number(SERVICE_PORT), seed: Number(SEED_LISTINGS)})
  console.log(`The local service is at ${address}`)
  // Loading what draws takes a moment; this way the first pictures do not wait for it.
  await import('./media/pictures.ts')
}
