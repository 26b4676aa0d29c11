import {frozen} from '../theme/frozen'

/** What the success screen can confirm. */
export const successModalType = frozen({
  ARTICLE_CREATE: 'article-create',
  STORY_CREATE: 'story-create',
  REPORT_CREATE: 'report-create',
  VERIFICATION_SMS: 'verification-sms',
  CONVERSATION_INVITE_ACCEPT: 'conversation-invite-accept',
  CHALLENGE_COMPLETE: 'challenge-complete',
  EVENT_CREATE: 'event-create',
})
export const {
  ARTICLE_CREATE,
  STORY_CREATE,
  REPORT_CREATE,
  VERIFICATION_SMS,
  CONVERSATION_INVITE_ACCEPT,
  CHALLENGE_COMPLETE,
  EVENT_CREATE,
} = successModalType

/** What the success screen is opened with: the thing that worked, and the details it shows of it. */
export type SuccessModalParams =
  | {type: typeof ARTICLE_CREATE; meta: {id: number; title: string; goesLiveAt?: string}}
  | {type: typeof CONVERSATION_INVITE_ACCEPT; meta: {conversationId: number}}
  | {type: typeof CHALLENGE_COMPLETE; meta: {id: number}}
  | {
      type: typeof EVENT_CREATE
      meta: {
        id: number
        occurrenceId: number
        title?: string
        description?: string
        location?: unknown
        /** Absent when the event has no start. */
        dateAndTime?: string
      }
    }
  | {type: typeof STORY_CREATE | typeof REPORT_CREATE | typeof VERIFICATION_SMS; meta?: undefined}
