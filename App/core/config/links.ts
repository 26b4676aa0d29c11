import {t} from '../i18n/t'
import {EnvironmentConfig} from './EnvironmentConfig'

function mail(fields: {subject?: string; body?: string} = {}) {
  const query = Object.entries(fields).map(([name, text]) => `${name}=${encodeURIComponent(text)}`)
  return `mailto:${t('global.email.contact')}${query.length > 0 ? `?${query.join('&')}` : ''}`
}

const buildLinks = () => ({
  FEEDBACK_URL: mail({subject: t('emails.sendYourFeedback.subject')}),
  CONTACT_US_URL: mail(),
  SEND_BLOCKED_SMS_EMAIL: mail({subject: t('emails.blockedSms.subject'), body: t('emails.blockedSms.body')}),
  CONTACT_URL: t('urls.contact'),
  TERMS_URL: t('urls.terms'),
  SUPPORT: t('urls.support'),
  ALLERGEN_INFORMATION: t('urls.allergenInformation'),
  ARTICLE_CREATE_HELP: t('urls.articleCreate.help'),
  FAQ_EXPIRY_DATES: t('urls.expiryDates'),
  FAQ_RATINGS: t('urls.ratings'),
  FAQ_UNRESPONSIVE: t('urls.unresponsive'),
  FAQ_BLOCK_USERS: t('urls.blockUsers'),
  FAQ_HARD_CAP: t('urls.hardCapFaq'),
  IMPACT_FAQ: t('urls.impactFaq'),
  VOLUNTEER_AMBASSADORS: t('urls.volunteerAmbassadors'),
  /** A path, to be put behind the volunteer hub's address. */
  VOLUNTEER_HUB_JOIN: t('urls.volunteerHubJoin'),
  BORROW_ADVERT_LINK: t('urls.adverts.articles.borrow'),
  WANTED_ADVERT_LINK: t('urls.adverts.articles.wanted'),
  ADD_TO_LIFT_FEEDBACK_FORM: t('urls.addToLiftFeedbackForm'),
  UPGRADE_LINK: EnvironmentConfig.UPGRADE_LINK,
})

type Links = ReturnType<typeof buildLinks>

let built: Links | undefined

/** Links to outside pages and to our mailbox, built when the first is read: before that the texts may not be there. */
export const links = new Proxy({} as Links, {
  get: (_, name) => {
    built ??= buildLinks()
    return built[name as keyof Links]
  },
})
