import {logger} from '@/core/log'

const log = logger('app:services:analytics')

/** Runs one call to a provider. Analytics never gets in anybody's way: its failures end here, in the log. */
export async function attempt<Result>(call: () => Result | Promise<Result>): Promise<Result | undefined> {
  try {
    return await call()
  } catch (error) {
    log('provider failed', error)
    return undefined
  }
}
