/*
 * Resolves an activity's target to a page and redirects there. Articles lead to the listing, or to
 * an event's details when an occurrence is given, and stories lead to themselves. A comment goes
 * by its parent target, which is split in the same way and opens when it is a story.
 */
import {logger} from '@/core/log'
import {redirectToArticle} from '@/navigation/redirects/articles'
import {redirectToEventDetails, redirectToStory} from '@/navigation/redirects/community'
import {ACTIVITY_TARGET_TYPES, type Activity, splitTarget} from './activities'

const log = logger('app:components:activity-card')

/** Leads to what an activity is about. */
export function openActivity({target, meta}: Pick<Activity, 'target' | 'meta'>) {
  const {kind, id} = splitTarget(target)
  if (kind === ACTIVITY_TARGET_TYPES.ARTICLE) {
    // A missing occurrence_id turns into the text "undefined" and parses to NaN, which is falsy
    // like 0, so the plain article opens. With "12" the event details open for occurrence 12.
    const occurrenceId = Number.parseInt(String(meta?.occurrence_id), 10)
    return occurrenceId ? redirectToEventDetails({articleId: id, occurrenceId}) : redirectToArticle(id)
  }
  if (kind === ACTIVITY_TARGET_TYPES.STORY) return redirectToStory(id)
  if (kind !== ACTIVITY_TARGET_TYPES.COMMENT) return undefined

  // A comment is shown below its post.
  if (!meta?.target) return log('Comment target is missing')
  const parent = splitTarget(meta.target)
  if (parent.kind === ACTIVITY_TARGET_TYPES.STORY) return redirectToStory(parent.id)
  return log('Do not know how to redirect to comment target', parent)
}
