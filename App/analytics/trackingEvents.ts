/*
 * Reports a completed registration and an opened push notification, both by direct call instead of
 * through an action.
 */
import {logger} from '@/core/log'
import {ANALYTICS_EVENTS} from './events'
import {identify, sendEvent} from './facade'
import {crashMonitor} from './providers/crashMonitor'
import {MixPanel} from './providers/MixPanel'

const log = logger('app:helpers:tracking:events')

/**
 * The event waits for identify to finish, so the user is known before the registration is
 * reported. If identify rejects, the event is not sent and the caller's promise rejects as well.
 */
export async function signupSuccess(userId: string | number, type: string) {
  log('signupSuccess', userId, type)
  crashMonitor.setUserIdentifier(userId)
  await identify(String(userId))
  sendEvent('REGISTRATION_SUCCESS', {type})
}

/**
 * The filter is a JSON array in text form: '["borrow","food"]' gives 'borrow'. Anything that is
 * not text, does not parse or is not an array gives undefined instead of throwing.
 */
function firstOf(filter?: unknown) {
  if (typeof filter !== 'string' || filter === '') return undefined
  try {
    const sections: unknown = JSON.parse(filter)
    return Array.isArray(sections) ? sections[0] : undefined
  } catch {
    return undefined
  }
}

/** A push that the user opened. */
export function trackNotificationOpened({notification_type, filter}: {notification_type?: string; filter?: unknown}) {
  const isAboutListings = notification_type === 'new_items'
  const article_section = isAboutListings ? firstOf(filter) : undefined
  // Spreading false adds nothing, so without a section the key is absent from the event, not
  // present with an undefined value.
  MixPanel.trackWithProperties(ANALYTICS_EVENTS.NOTIFICATION_OPENED, {
    notification_type: isAboutListings ? 'new_articles' : notification_type,
    ...(article_section !== undefined && {article_section}),
  })
}
