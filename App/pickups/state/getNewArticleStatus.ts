import {ACTIVE, type ArticleStatus, INACTIVE} from '@/listing/state/status'
import {CANCEL_RELIST, CANCEL_UNLIST, type CancelChoice} from './choices'

/** What becomes of a listing when its pickup is cancelled. */
export function getNewArticleStatus(status: ArticleStatus | undefined, choice: CancelChoice) {
  if (status === ACTIVE) return choice === CANCEL_UNLIST ? INACTIVE : ACTIVE
  return choice === CANCEL_RELIST ? ACTIVE : status
}
