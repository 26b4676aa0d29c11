/*
 * Translates the service's messages about a refused post into the codes of the form's fields. Each
 * field is tested on its own, so several codes can come back together, and an unknown message adds
 * none.
 */
import {ERROR_CODES, SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import {says} from './refusal'
import type {StoryErrors} from './storyPayloads'

const CODES = ERROR_CODES.story
const {story: STORY, user: USER, link: LINK} = SERVER_ERROR_MESSAGES

/**
 * Typed as unknown so that `includes` accepts whatever the service has sent.
 */
const CATEGORY_REFUSALS: readonly unknown[] = [STORY.category.INVALID, STORY.category.NOT_ALLOWED]

const first = (messages: unknown) => (Array.isArray(messages) ? messages[0] : undefined)

/** What the service has refused in a post, as the form's codes. */
export function mapStoryServerErrors(refused: Record<string, unknown> = {}): StoryErrors {
  // `error` is compared as it is, `content` and `user` count only by the first message of a list,
  // and `link_url` is searched through `says`.
  const {error, content, user, link_url} = refused
  return {
    ...(CATEGORY_REFUSALS.includes(error) && {categoryId: CODES.category.INVALID}),
    ...(first(content) === STORY.content.BLANK && {content: CODES.content.BLANK}),
    ...(String(first(user)).endsWith(USER.SUSPENDED) && {error: ERROR_CODES.user.SUSPENDED}),
    ...(says(link_url, LINK.INVALID_URL) && {linkUrl: CODES.url.INVALID}),
  }
}
