import {t} from '@/core/i18n/t'
import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'
import {alert} from '@/platform/alert'
import {fetchStory} from './fetchStory'

const log = logger('app:redux:modules:stories:gone')

/** Says that a post, or a comment on it, is no longer there. When it is the post, its page and card go as well. */
export const tellGone =
  (storyId: number): Thunk =>
  (dispatch) => {
    alert('', t('components.storyCard.gone'))
    dispatch(fetchStory(storyId)).catch(() => log('The story is not up to date'))
  }
