import {logger} from '@/core/log'

const log = logger('app:services:analytics')

/** Runs one provider's call. Analytics never gets in anybody's way, so a failure ends here, in the log. */
export async function attempt<Result>(call: () => Result | Promise<Result>): Promise<Result | undefined> {
  try {
    return await call()
  } catch (error) {
    log('provider failed', error)
    return undefined
  }
}
