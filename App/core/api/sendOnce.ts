import {CLIENT_ERROR, errorType} from './errors'

interface Sending<Reply, Before> {
  /**
   * Stands for the one thing that is sent, never for what it says: the same words may be meant a second time. Whoever
   * sends with the same key is trying again.
   */
  key: string | object
  /** What tells an earlier try apart from what was there already. */
  before: Before
  /** The same for a try that the app has kept from an earlier run, which did not see its end. */
  left?: Before
  send: () => Promise<Reply>
  /** Looks for what an earlier try has left. */
  find: (before: Before) => Promise<Reply | undefined>
}

const unanswered = new Map<Sending<unknown, unknown>['key'], unknown>()
const running = new Map<Sending<unknown, unknown>['key'], {before: unknown; end: Promise<unknown>}>()

/** Lets a key that goes by a place, such as a field, stand for what comes there next. */
export const beginAnew = (key: string) => void unanswered.delete(key)

const refused = (failure: unknown) => {
  if (errorType(failure) !== CLIENT_ERROR) throw failure
  return undefined
}

async function attempt<Reply, Before>({key, before, left, send, find}: Sending<Reply, Before>): Promise<Reply> {
  if (left !== undefined && !unanswered.has(key)) unanswered.set(key, left)
  const found = unanswered.has(key) ? await find(unanswered.get(key) as Before).catch(refused) : undefined
  try {
    const reply = found ?? (await send())
    unanswered.delete(key)
    return reply
  } catch (failure) {
    if (errorType(failure) === CLIENT_ERROR) unanswered.delete(key)
    else if (!unanswered.has(key)) unanswered.set(key, before)
    throw failure
  }
}

/**
 * The service may have taken what it never answered, such as a message whose reply was lost. So another try looks for
 * the earlier one first, and nothing arrives twice. While the earlier one is still on its way, the other waits for it.
 */
export async function sendOnce<Reply, Before>(sending: Sending<Reply, Before>): Promise<Reply> {
  const {key, before} = sending
  const earlier = running.get(key)
  const take = async () => {
    const hasArrived = await earlier?.end.then(
      () => true,
      () => false,
    )
    if (hasArrived) unanswered.set(key, earlier?.before)
    return attempt(sending)
  }
  const current = {before, end: take()}
  running.set(key, current)
  try {
    return await current.end
  } finally {
    if (running.get(key) === current) running.delete(key)
  }
}
