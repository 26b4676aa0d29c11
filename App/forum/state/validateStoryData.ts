/*
 * Checks a new post on the device and prepares what is sent. `validateStoryData` returns errors,
 * fields and photo together and stops nothing itself, so `hasErrors` has to be looked at before
 * `buildStoryRequest` gets the rest.
 */
import {ERROR_CODES} from '@/core/api/errorCodes'
import {logger} from '@/core/log'
import type {RootState} from '@/core/store/types'
import {toFilePart} from '@/platform/filePart'
import {readStories} from './stories'
import {readStory, type StoryForm, type StoryPhoto} from './story'
import type {StoryErrors} from './storyPayloads'

const log = logger('app:redux:modules:story:create')

export const MINIMUM_CONTENT_LENGTH = 5
export const URL_REGEX = /^https?:\/\/.{3,}$/i

const SCHEME_LENGTH = 5

const {content, category, local, url} = ERROR_CODES.story

/**
 * Four characters are too short, five pass.
 */
const contentError = (text: string) => {
  if (!text) return content.BLANK
  return text.length < MINIMUM_CONTENT_LENGTH ? content.TOO_SHORT : undefined
}

/**
 * No choice and a choice that the store holds no record of get different codes.
 */
function categoryError(state: RootState, id: number | null) {
  if (id === null) return category.BLANK
  return readStories(state, 'categories', id) ? undefined : category.INVALID
}

/** Phones begin an address with a capital, which not every reader of links takes. */
const withPlainScheme = (link: string) => link.slice(0, SCHEME_LENGTH).toLowerCase() + link.slice(SCHEME_LENGTH)

/** Checks the whole form, and gives what there is to send. */
export function validateStoryData(state: RootState) {
  const form: StoryForm = readStory(state)
  const text = form.content.value ?? ''
  const link = withPlainScheme(form.linkUrl.value ?? '')
  const codes: StoryErrors = {
    content: contentError(text),
    categoryId: categoryError(state, form.categoryId.value),
    local: form.local.value === null ? local.BLANK : undefined,
    linkUrl: link && !URL_REGEX.test(link) ? url.INVALID : undefined,
  }
  // Drops the fields without a code, so that counting the keys tells whether anything is wrong.
  const errors: StoryErrors = Object.fromEntries(Object.entries(codes).filter(([, code]) => code))
  const hasErrors = Object.keys(errors).length > 0
  if (hasErrors) log('Story failed client validation', errors)
  // While a choice is missing, its field holds the text 'null', so these are fit to send only
  // without errors.
  const fields: [name: string, value: string][] = [
    ['content', text],
    ['category_id', String(form.categoryId.value)],
    ['local', String(form.local.value)],
  ]
  if (link) fields.push(['link_url', link])
  return {fields, photo: form.banner.value?.data, errors, hasErrors}
}

/** The post as the service takes it: the photo travels along. */
export async function buildStoryRequest(
  fields: readonly (readonly [name: string, value: string])[],
  photo?: StoryPhoto['data'],
) {
  const body = new FormData()
  for (const [name, value] of fields) body.append(name, value)
  if (photo) body.append('banner', await toFilePart({path: photo.uri, name: photo.name, type: photo.type}))
  return body
}
