import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {logger} from '@/core/log'
import type {RootState} from '@/core/store/types'
import {getDelay} from '@/listing/state/makeLiveIn'
import {ARTICLE_STATUS} from '@/listing/state/status'
import {FIELD_ARTICLE_DURATION} from '../formElements'
import {getFormElements} from '../getFormElements'
import {readForm} from './form'
import type {ArticleSaveRequest, FormErrors} from './serialisers'

const log = logger('app:redux:article:utils:validateData')

function validateFormFields(state: RootState, body: ArticleSaveRequest, errors: FormErrors) {
  const elements = getFormElements(readForm(state, 'category'))
  for (const {validate} of elements) validate.add(state, body, errors)
  // Every listing ends at some time, also of the kinds for which nobody chooses it.
  if (!elements.includes(FIELD_ARTICLE_DURATION)) FIELD_ARTICLE_DURATION.validate.add(state, body, errors)
}

/** Checks the listing form and makes the request that saves it. */
export function validateData(state: RootState, errors: FormErrors = {}) {
  const {id: formId, isCloning, isRelisting = false, ...form} = readForm(state)
  const body: ArticleSaveRequest = {article: {}, pickup_location: {}}
  const {article} = body
  if (isCloning) {
    const {lastListed, listItemFor, makeLiveInDelay, status} = form
    const event = {articleId: formId, lastListed, listItemFor, makeLiveInDelay, status}
    MixPanel.trackWithProperties(ANALYTICS_EVENTS.ARTICLE_BEFORE_CLONE_VALIDATE, event)
  }
  validateFormFields(state, body, errors)
  const hasErrors = Object.keys(errors).length > 0
  if (hasErrors) log('Article failed client validation', errors)

  const id = Number(formId) || 0
  // Whoever saves a listing again wants it to be seen, unless it is to go live later.
  if (id > 0 && getDelay(form.lastListed) === 0) article.status = ARTICLE_STATUS.ACTIVE
  if (isCloning) {
    const {expiry, last_listed: lastListed, section, status} = article
    const event = {articleId: id, expiry, lastListed, section, status}
    MixPanel.trackWithProperties(ANALYTICS_EVENTS.ARTICLE_AFTER_CLONE_VALIDATE, event)
  }
  return {id, body, errors, hasErrors, isCloning, isRelisting}
}
