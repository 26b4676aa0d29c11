import {t} from '@/core/i18n/t'
import {copyText} from '../clipboard'
import {showToast} from '../toast'
import type {Share} from './types'

/** Phones' browsers bring the system's sheet. Elsewhere the text is copied, ready to paste. */
export const share: Share = async ({title, message, url}) => {
  if (navigator.share) {
    try {
      await navigator.share({title, text: message, url})
      return 'shared'
    } catch (failure) {
      if ((failure as Error).name === 'AbortError') return 'dismissed'
    }
  }
  await copyText([message, url].filter(Boolean).join(' '))
  showToast({type: 'successToast', text1: t('helpers.share.copied')})
  return 'shared'
}
