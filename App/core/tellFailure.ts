import {alert} from '@/platform/alert'
import {t} from './i18n/t'

/** Says that something the user asked for has not worked, and that they may try again. */
export const tellFailure = () => alert('', t('global.error.tryAgain'))
