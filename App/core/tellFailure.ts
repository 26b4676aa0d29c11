import {alert} from '@/platform/alert'
import {errorType, OFFLINE} from './api/errors'
import {t} from './i18n/t'

/** What a failure means for the user. */
export const failureText = (failure?: unknown) =>
  t(errorType(failure) === OFFLINE ? 'global.error.offline' : 'global.error.tryAgain')

/** Says that something the user asked for has not worked, and that they may try again. */
export const tellFailure = (failure?: unknown) => alert('', failureText(failure))
