// The phone app's own bundle, run in Node. Stand-ins take the place of the native side: what they leave out is layout,
// gestures, the course of animations, native code, and the engine's own speed.
import {setTimeout as wait} from 'node:timers/promises'
import {startEngine} from './engine.ts'
import {PUSH_EVENTS} from './firebase.ts'
import type {Platform} from './nativeModules.ts'
import {inSight, namesOf, readable} from './views.ts'

const PATIENCE = 15_000
/** A person's: trays take half a second to leave, and what they cover cannot be pressed before. */
const PACE = 600

/** A new phone, on which the app has just been installed and started, and what a person does with it. */
export function startPhone(platform: Platform, serviceUrl: string) {
  const {problems, views, send, choose, refuse, emit, end} = startEngine(platform, serviceUrl)
  const named = (name: string) => inSight(views()).filter(({view}) => namesOf(view).includes(name))

  async function until<Found>(look: () => Found, what: string): Promise<NonNullable<Found>> {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await wait(30)) {
      const found = look()
      if (found) return found
    }
    throw new Error(`${what}. In sight: ${readable(views()).join(' | ').replace(/\s+/g, ' ').slice(0, 1000)}`)
  }

  return {
    problems,
    end,
    refuse,
    /** Waits for words, or for something with that spoken label. */
    sees: async (name: string) => void (await until(() => named(name)[0], `"${name}" does not appear`)),
    press: async (name: string) => {
      const press = () => {
        const target = named(name).findLast((one) => one.press)?.press
        if (target) send(target, 'topClick')
        return target || choose(name)
      }
      await until(press, `Nothing named "${name}" can be pressed`)
      await wait(PACE)
    },
    type: async (name: string, text: string) => {
      const field = () => named(name).find(({view}) => view.name.includes('TextInput'))
      const {view} = await until(field, `There is no field "${name}"`)
      send(view, 'topFocus')
      send(view, 'topChange', {text, eventCount: 1})
      await wait(30)
    },
    push: (event: keyof typeof PUSH_EVENTS, data: Record<string, string>) => emit(PUSH_EVENTS[event], {data}),
    /** Another app comes to the front, or this one again. */
    turnTo: (app: 'another' | 'this') =>
      emit('appStateDidChange', {app_state: app === 'this' ? 'active' : 'background'}),
    /** Opens a link of ours that was pressed in another app. */
    follow: (url: string) => emit('url', {url}),
  }
}

export type Phone = ReturnType<typeof startPhone>
