import {facebookEvents} from '@/platform/facebookEvents'
import {attempt} from '../attempt'
import {type EventProperties, record} from '../recorder'

/** The name under which the logger's own reports know a finished introduction. */
export const COMPLETED_TUTORIAL = 'fb_mobile_tutorial_completion'

/** The advertising service's app events. */
export const facebookEventsLogger = {
  logEvent(name: string, parameters?: EventProperties) {
    record('facebook', name, parameters)
    return attempt(() => facebookEvents.logEvent(name, parameters))
  },
}
