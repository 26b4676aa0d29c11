import {withoutSignInToken} from '../links'

/** The buttons that the service puts into messages, badges and adverts. */

export const ACTION_BUTTON_PROTOCOL = {
  URL: 'url',
  INTERNAL_NAVIGATE: 'app_navigate',
  INTERNAL_ACTION: 'app_action',
  API_REQUEST: 'api_request',
  LARGE: 'large',
  MEDIUM: 'medium',
  SMALL: 'small',
  internalLink: {
    BROWSE: 'browse',
    CHALLENGES: 'challenges',
    CHALLENGES_INCOMPLETE: 'challenges-incomplete',
    CHALLENGES_COMPLETED: 'challenges-completed',
    CREATE_STORY: 'create-story',
    GUIDE: 'guide',
    NEW_ARTICLE: 'add-article',
    SET_LOCATION: 'set-location',
    NOTIFICATION_SETTINGS: 'settings-notifications',
    UPDATE_PROFILE: 'update-profile',
    USER_IMPACT: 'user-impact',
    USER_PROFILE: 'public-profile',
    USER_BADGES: 'user-badges',
    FEED: 'feed',
    CONVERSATIONS: 'conversations',
    WANTED_ALL: 'wanted-all',
    BORROW_ALL: 'borrow-all',
    USER_LEVELS: 'user-levels',
    VIEW_ARTICLE: /^article\/(\d+)$/,
    USER_ARTICLE: /^user-article\/(\d+)$/,
    PUBLIC_PROFILE: /^user\/(\d+)$/,
  },
  internalAction: {
    APPLICATION_ACCESS: /^lmtfi-token\/([^/]+)\/(.*)$/,
    INVITE_FRIEND: 'invite-friend',
    USER_RATE: /^user-rate\/(\d+)/,
    CONVERSATION_INVITE: /^conversation-invite\/(.*)$/,
    CUSTOM_USER_EVENT: /^event\/(.+)$/,
  },
} as const

export interface ActionButtonSpec {
  /** A button without one is not drawn. */
  label?: string
  type?: string
  /** A link, an internal link or an internal action, by the type. */
  action?: string
  /** In hex, with or without "#". */
  colour?: string
  size?: 'large' | 'medium' | 'small'
  /** The rating that a "user-rate" action gives. */
  value?: string | number
  /** For "api_request": a path of the service. */
  endpoint?: string
  method?: string
  /** Handed on to analytics as it is. */
  tracking?: unknown
}

/** An action as logs and analytics may know it. */
export const withoutOneTimeCodes = (action: string) =>
  withoutSignInToken(action).replace(/^conversation-invite\/.*$/, 'conversation-invite')

/** What a press needs to know: the button and where it stands. */
export interface ActionButtonPress extends Pick<ActionButtonSpec, 'type' | 'action' | 'value' | 'endpoint' | 'method'> {
  badgeId?: number | string
  origin?: string
  conversationId?: number
}
