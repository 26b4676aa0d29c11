import type {Texts} from './mergeTexts'

/** Without its texts the app shows nothing, so a host that hangs must not keep people waiting for long. */
const TIME_OUT_MS = 5000

/** The texts of that file; nothing when it cannot be had in time or holds none. */
export async function fetchTexts(address: string): Promise<Texts | undefined> {
  const controller = new AbortController()
  const timer = setTimeout(() => controller.abort(), TIME_OUT_MS)
  try {
    const reply = await fetch(address, {signal: controller.signal})
    const texts = reply.ok ? await reply.json() : undefined
    return texts && Object.keys(texts).length > 0 ? texts : undefined
  } catch {
    return undefined
  } finally {
    clearTimeout(timer)
  }
}
