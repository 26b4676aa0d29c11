import {type ComponentType, lazy, useState} from 'react'
import {keepTrying} from '@/core/startup/keepTrying'

// biome-ignore lint/suspicious/noExplicitAny: each screen reads route params of its own.
export type Screen = ComponentType<any>

/**
 * A screen whose code loads when it is first shown, or earlier by `load`. Code that is there already draws at once:
 * React would hold back a lazy screen for another third of a second.
 */
export function screen<Name extends string>(importScreen: () => Promise<Record<Name, Screen>>, name: Name) {
  let loaded: Screen | undefined
  const load = async () => {
    loaded = (await keepTrying(importScreen))[name]
    return {default: loaded}
  }
  const Lazy = lazy(load)
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each screen, while the app starts.
  function LoadedScreen(props: object) {
    // Kept for as long as the screen is there, so that it never starts anew.
    const [Content] = useState(() => loaded ?? Lazy)
    return <Content {...props} />
  }
  return Object.assign(LoadedScreen, {load})
}
