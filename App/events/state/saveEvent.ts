import {sendOnce} from '@/core/api/sendOnce'
import {ARTICLE_STATUS} from '@/listing/state/status'
import {createArticleBody, createEventBody} from './bodies'
import type {EventForm} from './eventForm'
import {type EventIds, type EventOccurrence, OCCURRENCE_STATUS} from './records'
import {
  articleQuery,
  createArticle,
  createOccurrence,
  updateArticleMutation,
  updateEventOccurrenceMutation,
  userEvents,
} from './requests'

/** Finds the listing that an earlier try has left behind: nobody has seen it yet, and it has no time. */
async function findUnfinished(title: string) {
  const events = await userEvents()
  return events.find(
    (event) => event.title === title && event.status === ARTICLE_STATUS.INACTIVE && !event.occurrence_id,
  )
}

async function saveListing(form: EventForm, key: object) {
  const {article, ...place} = createArticleBody(form)
  const listing = await sendOnce({
    key,
    before: form.name,
    send: () => createArticle({article: {...article, status: ARTICLE_STATUS.INACTIVE}, ...place}),
    find: async (title) => {
      const left = await findUnfinished(title)
      return left && updateArticleMutation(left.id, {article, ...place})
    },
  })
  return listing.id
}

const saveOccurrence = (articleId: number, form: EventForm) => {
  const body = {...createEventBody(form), status: OCCURRENCE_STATUS.ACTIVE}
  return sendOnce({
    key: `event ${articleId}`,
    before: undefined,
    send: () => createOccurrence(articleId, body),
    find: async () => {
      const {occurrence_id: occurrenceId} = await articleQuery(articleId)
      return occurrenceId ? updateEventOccurrenceMutation({articleId, occurrenceId}, body) : undefined
    },
  })
}

/**
 * Adds an event: its listing, then its time and place, and only then shows it to others. `done` remembers the steps
 * that have succeeded, so that another try, maybe with a changed form, makes nothing a second time.
 */
export async function publishEvent(form: EventForm, done: Partial<EventIds>): Promise<EventOccurrence> {
  if (done.articleId) await updateArticleMutation(done.articleId, createArticleBody(form))
  else done.articleId = await saveListing(form, done)
  const {articleId, occurrenceId} = done
  const occurrence = await (occurrenceId
    ? updateEventOccurrenceMutation({articleId, occurrenceId}, createEventBody(form))
    : saveOccurrence(articleId, form))
  done.occurrenceId = occurrence.id
  await updateArticleMutation(articleId, {article: {status: ARTICLE_STATUS.ACTIVE}})
  return occurrence
}

/** Changes a stored event, and shows it to others again if it is to be back. */
export async function updateEvent(form: EventForm, ids: EventIds, isBack: boolean): Promise<EventOccurrence> {
  const {article, ...place} = createArticleBody(form)
  const occurrence = createEventBody(form)
  if (isBack) {
    article.status = ARTICLE_STATUS.ACTIVE
    occurrence.status = OCCURRENCE_STATUS.ACTIVE
  }
  await updateArticleMutation(ids.articleId, {article, ...place})
  return updateEventOccurrenceMutation(ids, occurrence)
}
