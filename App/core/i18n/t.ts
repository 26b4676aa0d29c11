import i18next from 'i18next'
import {use, useSyncExternalStore} from 'react'
import type {KeyBelow, TextBranch, TextKey} from './textKey'

export {currentLanguageTag, currentLocale} from './locale'
export type {KeyBelow, TextKey}

export type TextValues = Record<string, unknown>
type LookUp<Key extends string> = (key: Key, values?: TextValues) => string
export type Translate = LookUp<TextKey>

/** The text of a key, for code outside components. Nothing redraws when the texts change. */
export const t: Translate = (key, values) => i18next.t(key, values)

/** The one way in for a key that is only known while the app runs, such as one made of a code from the service. */
export const isTextKey = (key: string): key is TextKey => i18next.exists(key, {count: 1, returnObjects: false})

/** Shared by all components, and new when the texts change: what remembers a text by its `t` is then made anew too. */
function newTranslator() {
  const branches = new Map<string, LookUp<string>>()
  return {
    t: ((key, values) => t(key, values)) as Translate,
    below(branch: string) {
      const known = branches.get(branch)
      if (known) return known
      const lookUp: LookUp<string> = (key, values) => t(`${branch}.${key}` as TextKey, values)
      branches.set(branch, lookUp)
      return lookUp
    },
  }
}

let translator = newTranslator()
const redraws = new Set<() => void>()
const loaded = new Promise<void>((resolve) => i18next.on('initialized', () => resolve()))

// Texts that join the others later do not count: nothing on the screen can show them yet.
i18next.on('languageChanged loaded', () => {
  translator = newTranslator()
  for (const redraw of redraws) redraw()
})

function follow(redraw: () => void) {
  redraws.add(redraw)
  return () => redraws.delete(redraw)
}
const current = () => translator

function useCurrentTranslator() {
  const latest = useSyncExternalStore(follow, current, current)
  if (i18next.isInitializing) use(loaded)
  return latest
}

/** For components: waits until the texts are loaded, and draws again when they change. */
export const useTranslator = (): {t: Translate} => useCurrentTranslator()

export const useTranslation = useTranslator

/**
 * Like `useTranslator`, for a component whose texts lie in one group: `useTexts('scenes.login')('title')`.
 * The values, if any, go into each text.
 */
export function useTexts<Branch extends TextBranch>(branch: Branch, values?: TextValues): LookUp<KeyBelow<Branch>> {
  const lookUp = useCurrentTranslator().below(branch)
  return values ? (key, more) => lookUp(key, {...values, ...more}) : lookUp
}
