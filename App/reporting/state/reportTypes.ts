/** Why something is reported, as the service knows it. Its codes mix hyphens and underscores. */
export const ReportReason = {
  OFFENSIVE: 'offensive',
  BLOCK: 'block',
  REPORT: 'report',
  INAPPROPRIATE: 'inappropriate',
  TEST: 'test',
  SECTION: 'section',
  SAFETY: 'safety',
  USE_BY: 'use_by',
  MONEY: 'money',
  SELLING: 'selling',
  SCAM: 'scam',
  MONEY_UPFRONT: 'money-upfront',
  COMMUNICATE_OUTSIDE: 'communicate-outside',
  UNRESPONSIVE: 'unresponsive',
  CONTENT: 'content',
  LOCALISE: 'localise',
  ARTICLE: 'article',
  BEGGING: 'begging',
  PERSONAL_DATA: 'personal_data',
  PROHIBITED: 'prohibited',
  PRESCRIPTION_MEDS: 'prescription_meds',
  DISCOUNT_COUPON: 'discount_coupon',
  PETS: 'pets',
  PET_MEDICINE_SERVICE: 'pet-medicine-service',
  VIOLENT_GRAPHIC_SEXUAL_BANNED: 'violent-graphic-sexual-banned',
  FOOD: 'food',
  BRAND_NEW: 'brand-new',
  FORBIDDEN_BEHAVIOUR: 'forbidden-behaviour',
  FORBIDDEN_ITEM: 'forbidden-item',
  RUDE: 'rude',
  NOT_MADE: 'not_made',
  ADVERT: 'advert',
  PROHIBITED_ITEM: 'prohibited_item',
  FORBIDDEN: 'forbidden',
  OTHER: 'other',
  DATE_NOT_PICTURED: 'date_not_pictured',
  STORAGE: 'storage',
  EVENT_PROBLEM: 'event-problem',
} as const

/**
 * Short name for the tables below, which are made of these codes. Because ReportReason is `as
 * const`, each entry keeps its literal type, such as 'money-upfront', instead of widening to
 * string.
 */
const R = ReportReason
/**
 * Shared by listings, stories and comments. Reason and description are both 'other', and the
 * description is what matters to createReport: when it equals ReportReason.OTHER, the user is
 * asked for words instead of being thanked at once.
 */
const other = {name: R.OTHER, description: {other: R.OTHER}} as const

/**
 * Each entry pairs a reason with its closer descriptions. The keys serve the code, while the
 * values are service codes, and the two can differ: `discount` stands for 'discount_coupon', and
 * `general` repeats the reason itself, 'prohibited'. A description is not unique, so it says
 * enough only together with its reason: 'scam' occurs under 'money' and under
 * 'forbidden-behaviour'. The `other` inside forbiddenBehaviour and forbiddenItem keeps the
 * narrower reason but has the description 'other', so createReport asks for words there too.
 */
const article = {
  type: 'Article',
  offensive: {name: R.OFFENSIVE, description: {offensive: R.OFFENSIVE, inappropriate: R.INAPPROPRIATE}},
  /** The section that the listing should stand in. */
  section: {
    name: R.SECTION,
    description: {food: 'food', product: 'product', made_food: 'made_food', made_product: 'made_product'},
  },
  safety: {
    name: R.SAFETY,
    description: {use_by: R.USE_BY, date_not_pictured: R.DATE_NOT_PICTURED, storage: R.STORAGE},
  },
  money: {name: R.MONEY, description: {selling: R.SELLING, scam: R.SCAM, begging: R.BEGGING}},
  prohibited: {
    name: R.PROHIBITED,
    description: {
      prescription: R.PRESCRIPTION_MEDS,
      discount: R.DISCOUNT_COUPON,
      pets: R.PETS,
      not_made: R.NOT_MADE,
      advert: R.ADVERT,
      prohibited_item: R.PROHIBITED_ITEM,
      general: R.PROHIBITED,
    },
  },
  forbiddenBehaviour: {
    name: R.FORBIDDEN_BEHAVIOUR,
    description: {
      money_upfront: R.MONEY_UPFRONT,
      communicate_outside: R.COMMUNICATE_OUTSIDE,
      scam: R.SCAM,
      other: R.OTHER,
    },
  },
  forbiddenItem: {
    name: R.FORBIDDEN_ITEM,
    description: {
      pet_medicine_service: R.PET_MEDICINE_SERVICE,
      violent_graphic_sexual_banned: R.VIOLENT_GRAPHIC_SEXUAL_BANNED,
      food: R.FOOD,
      brand_new: R.BRAND_NEW,
      other: R.OTHER,
    },
  },
  other,
} as const

/**
 * The keys are in camel case here, while the listing's table has `money_upfront` for the same code
 * 'money-upfront', so a key cannot be carried over from one table to the other. There is no
 * `other` reason at the top: the open choice sits inside `forbidden` and gives the pair
 * 'forbidden' and 'other', which still makes createReport ask for words. Blocking has one
 * description, equal to its reason.
 */
const message = {
  type: 'Message',
  forbidden: {
    name: R.FORBIDDEN,
    description: {
      unresponsive: R.UNRESPONSIVE,
      moneyUpfront: R.MONEY_UPFRONT,
      communicateOutside: R.COMMUNICATE_OUTSIDE,
      scam: R.SCAM,
      violentGraphicSexualBanned: R.VIOLENT_GRAPHIC_SEXUAL_BANNED,
      rude: R.RUDE,
      other: R.OTHER,
    },
  },
  block: {name: R.BLOCK, description: {block: R.BLOCK}},
} as const

/** What can be reported, and for each kind the reasons with their closer descriptions. */
export const reportTypes = {
  user: {type: 'User', offensive: {name: R.OFFENSIVE, description: {block: R.BLOCK}}},
  article,
  /** An event is reported in words, so there is one reason for all. */
  event: {type: 'Article', generic: {name: R.EVENT_PROBLEM, description: R.OTHER}},
  message,
  story: {
    type: 'Story',
    money: {name: R.MONEY, description: {selling: R.SELLING}},
    content: {name: R.CONTENT, description: {localise: R.LOCALISE, article: R.ARTICLE}},
    offensive: {name: R.OFFENSIVE, description: {report: R.REPORT, test: R.TEST, begging: R.BEGGING}},
    other,
  },
  comment: {
    type: 'Comment',
    safety: {name: R.SAFETY, description: {personal_data: R.PERSONAL_DATA}},
    offensive: {name: R.OFFENSIVE, description: {inappropriate: R.INAPPROPRIATE, test: R.TEST}},
    other,
  },
} as const

/** The menus, by which screens ask for them. Listings have one for each kind: see `articleRoute`. */
export const ReportRoute = {
  USER: 'user',
  USER_BLOCK: 'user-block',
  USER_REPORT: 'user-report',
  ARTICLE: 'article',
  ARTICLE_SECTION: 'article-section',
  ARTICLE_SAFETY: 'article-safety',
  MESSAGE: 'message',
  MESSAGE_FORBIDDEN: 'message-forbidden',
  MESSAGE_BLOCK: 'message-block',
  MESSAGE_NO_SHOW: 'message-no-show',
  MESSAGE_UNRESPONSIVE: 'message-unresponsive',
  STORY: 'story',
  STORY_OFFENSIVE: 'story-offensive',
  COMMENT: 'comment',
  COMMENT_OFFENSIVE: 'comment-offensive',
  SELL_FORBIDDEN_BEHAVIOUR: 'sell-forbidden-behaviour',
  SELL_FORBIDDEN_ITEM: 'sell-forbidden-item',
} as const
