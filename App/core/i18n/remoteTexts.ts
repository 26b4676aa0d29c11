import {within} from '../wait'
import type {Texts} from './mergeTexts'

/** Without its texts the app shows nothing, so a host that hangs must not keep people waiting for long. */
const TIME_OUT_MS = 3000

/** The texts of that file; nothing when it cannot be had in time or holds none. */
export async function fetchTexts(address: string): Promise<Texts | undefined> {
  try {
    const texts = await within(TIME_OUT_MS, async (signal) => {
      const reply = await fetch(address, {signal})
      return reply.ok ? reply.json() : undefined
    })
    return texts && Object.keys(texts).length > 0 ? texts : undefined
  } catch {
    return undefined
  }
}
