import type {Platform} from './nativeModules.ts'

/** The system's permissions. People give all of them, except what they refuse for good. */
export function createPermissions(platform: Platform) {
  let refused: string[] = []
  const isRefused = (permission: string) => refused.some((name) => permission.includes(name))
  const request = (name: string) => (isRefused(name) ? 'blocked' : 'granted')
  // Android says only when asked that there is no use in asking.
  const check = (name: string) => (isRefused(name) && platform === 'android' ? 'denied' : request(name))
  const each = (tell: typeof check) => async (names: string[]) =>
    Object.fromEntries(names.map((name) => [name, tell(name)]))
  const notifications = async () => ({status: 'granted', settings: {}})
  return {
    RNPermissions: {
      check: async (name: string) => check(name),
      request: async (name: string) => request(name),
      checkMultiple: each(check),
      requestMultiple: each(request),
      checkNotifications: notifications,
      requestNotifications: notifications,
    },
    /** From now on these alone, by a part of their names. */
    refuse: (...names: string[]) => {
      refused = names
    },
  }
}
