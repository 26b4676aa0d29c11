const ON_OFF = ['0', '1']
const FREQUENCIES = ['frequent', 'once_hourly', 'twice_daily', 'once_daily', 'disabled']
const DELAYS = ['0', '30', '60', '120', '240', '480', 'disabled']

/** What the preferences about notifications may hold, by how their names begin. */
const VALUES: [prefix: string, values: string[]][] = [
  ['notifications-', ON_OFF],
  ['notification-os-enabled', ON_OFF],
  ['notification-occurrence-', FREQUENCIES],
  ['unread-message-delay', DELAYS],
]

/** The app's own switch over all pushes, which it keeps to itself. */
const UNKNOWN = 'notifications-primary'

export function preferenceErrors(preferences: Record<string, string>) {
  return Object.entries(preferences).flatMap(([name, value]) => {
    if (name === UNKNOWN) return [`${name} is not a preference`]
    const values = VALUES.find(([prefix]) => name.startsWith(prefix))?.[1]
    return values?.includes(value) === false ? [`${name} cannot be "${value}"`] : []
  })
}
