import type {Translate} from '@/core/i18n/t'
import {
  notificationFrequency,
  notificationFrequencyPrevious,
  UNREAD_MESSAGE_DELAY,
  UNREAD_MESSAGE_DELAY_PREVIOUS,
} from '@/profiles/state/preferenceKeys'

/** The account's preferences, all of them texts. */
export type Preferences = Readonly<Record<string, string>>

export const ListingAlertFrequency = {
  FREQUENT: 'frequent',
  ONCE_HOURLY: 'once_hourly',
  ONCE_DAILY: 'once_daily',
  TWICE_DAILY: 'twice_daily',
  DISABLED: 'disabled',
  DEFAULT: 'frequent',
} as const

const {FREQUENT, ONCE_HOURLY, TWICE_DAILY, ONCE_DAILY, DISABLED, DEFAULT} = ListingAlertFrequency

export const notificationFrequencies = (t: Translate) => [
  {value: FREQUENT, label: t('components.notificationPreferences.push.listings.frequencyOptions.frequent')},
  {value: ONCE_HOURLY, label: t('components.notificationPreferences.push.listings.frequencyOptions.hourly')},
  {value: TWICE_DAILY, label: t('components.notificationPreferences.push.listings.frequencyOptions.twiceDaily')},
  {value: ONCE_DAILY, label: t('components.notificationPreferences.push.listings.frequencyOptions.daily')},
]

/** How long a message may stay unread before an e-mail tells of it, in minutes. */
export const unreadMessageFrequencies = {
  IMMEDIATE: '0',
  HALF_HOUR: '30',
  ONE_HOUR: '60',
  TWO_HOUR: '120',
  FOUR_HOUR: '240',
  EIGHT_HOUR: '480',
} as const

export const unreadMessageDelayOptions = (t: Translate) => [
  {value: unreadMessageFrequencies.IMMEDIATE, label: t('global.options.unreadMessage.noDelay')},
  {value: unreadMessageFrequencies.HALF_HOUR, label: t('global.options.unreadMessage.thirtyMinutes')},
  {value: unreadMessageFrequencies.ONE_HOUR, label: t('global.options.unreadMessage.oneHour')},
  {value: unreadMessageFrequencies.TWO_HOUR, label: t('global.options.unreadMessage.twoHours')},
  {value: unreadMessageFrequencies.FOUR_HOUR, label: t('global.options.unreadMessage.fourHours')},
  {value: unreadMessageFrequencies.EIGHT_HOUR, label: t('global.options.unreadMessage.eightHours')},
]

/** A choice that can be switched off, and then remembers under a second key what it was. */
function switchable(preferences: Preferences, key: string, previousKey: string, usual: string) {
  const chosen = (value?: string) => (value === DISABLED ? undefined : value) || undefined
  const remembered = chosen(preferences[previousKey]) ?? usual
  const isEnabled = preferences[key] !== DISABLED
  const selected = isEnabled ? (chosen(preferences[key]) ?? usual) : remembered
  return {
    isEnabled,
    selected,
    /** The preferences that change when it is switched off, on, or to another value. */
    off: {[key]: DISABLED, [previousKey]: selected},
    on: {[key]: remembered},
    choose: (value: string) => ({[key]: value}),
  }
}

export type AlertCategory = keyof typeof notificationFrequency

/** How often new listings of a category are announced. */
export const listingAlerts = (preferences: Preferences, category: AlertCategory) =>
  switchable(preferences, notificationFrequency[category], notificationFrequencyPrevious[category], DEFAULT)

export const messageReminders = (preferences: Preferences) =>
  switchable(preferences, UNREAD_MESSAGE_DELAY, UNREAD_MESSAGE_DELAY_PREVIOUS, unreadMessageFrequencies.TWO_HOUR)
