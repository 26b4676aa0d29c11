import {alert} from '@/platform/alert'
import {AUTHENTICATION_REQUIRED, errorType, OFFLINE} from './api/errors'
import {t} from './i18n/t'

/** What a failure means for the user. */
export function failureText(failure?: unknown) {
  const type = errorType(failure)
  if (type === AUTHENTICATION_REQUIRED) return t('global.error.sessionEnded')
  return t(type === OFFLINE ? 'global.error.offline' : 'global.error.tryAgain')
}

/** Says that something the user asked for has not worked, and that they may try again. */
export const tellFailure = (failure?: unknown) => alert('', failureText(failure))
