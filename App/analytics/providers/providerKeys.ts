/**
 * Names the providers that a pressed control's event can choose between.
 */
export const MIXPANEL = 'mixpanel'
export const AIRSHIP = 'airship'

export type AnalyticsProvider = typeof MIXPANEL | typeof AIRSHIP
