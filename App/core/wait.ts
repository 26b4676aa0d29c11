export const wait = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds))

/** Runs a request that is aborted once it has taken too long. */
export async function within<Result>(milliseconds: number, request: (signal: AbortSignal) => Promise<Result>) {
  const limit = new AbortController()
  const timer = setTimeout(() => limit.abort(), milliseconds)
  try {
    return await request(limit.signal)
  } finally {
    clearTimeout(timer)
  }
}
