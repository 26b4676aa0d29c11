import {readPictureUid} from './media/uids.ts'
import {seededRandom} from './random.ts'
import type {Entry} from './seed/catalogue/entry.ts'
import {kinds} from './seed/catalogue/kinds.ts'
import {DAY, iso} from './time.ts'

const wordsIn = (text: string) => text.toLowerCase().match(/[a-z]{3,}/g) ?? []

const sharedWords = (words: readonly string[], [title, , picture]: Entry) => {
  const own = wordsIn(`${title} ${picture}`)
  return words.filter((word) => own.some((one) => one.startsWith(word) || word.startsWith(one))).length
}

/**
 * Says what is on a photo. Nobody looks at it: its name decides ("carrots.jpg"), or the thing that was drawn, and a
 * photo that says nothing always gets the same thing from the catalogue.
 */
export function describePhoto(uid: string, name: string, section: string) {
  const entries = (kinds.find((kind) => kind.section === section) ?? kinds[0])?.entries ?? []
  const words = wordsIn(readPictureUid(uid)?.scene ?? name)
  const [best] = entries.toSorted((a, b) => sharedWords(words, b) - sharedWords(words, a))
  const isKnown = best && sharedWords(words, best) > 0
  const any = seededRandom(Number.parseInt(uid.slice(0, 6), 16) || 1).pick(entries)
  const [title, description] = isKnown ? best : any
  const isFood = section === 'food' || section === 'made_food'
  return {title, description, use_by_date: isFood ? iso(Date.now() + 3 * DAY).slice(0, 10) : null}
}
