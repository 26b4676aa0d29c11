import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'

const WEB = ['http:', 'https:']
/** What people write in listings, posts and messages may only lead to pages and mail. */
const OPEN_TO_PEOPLE = [...WEB, 'mailto:']
const OPEN_TO_THE_APP = [...OPEN_TO_PEOPLE, 'tel:', 'sms:', 'tavo:', 'tavolab:']

/** What decides is the scheme the address really has, not one that merely occurs in it. */
function schemeOf(address: string) {
  try {
    return new URL(address).protocol
  } catch {
    return ''
  }
}

export const isWebLink = (address: string) => WEB.includes(schemeOf(address))

/** The one rule for which addresses open. A link in words that a user wrote must pass with "people". */
export const isLink = (address: string, writtenBy: 'app' | 'people' = 'app') =>
  (writtenBy === 'people' ? OPEN_TO_PEOPLE : OPEN_TO_THE_APP).includes(schemeOf(address))

const isHelpPage = (address: string) => {
  if (!isWebLink(address)) return false
  const {hostname} = new URL(address)
  return hostname.replace(/^www\./, '') === EnvironmentConfig.HELP_SITE_DOMAIN
}

/** The help site asks about cookies unless the address says that the page shows inside the app. */
export const inAppAddress = (address: string) =>
  isHelpPage(address) ? `${address}${address.includes('?') ? '&' : '?'}no-cookie-banner` : address

/** "lmtfi" signs its bearer in once, so it must reach neither logs nor analytics. */
export const withoutSignInToken = (address: string) =>
  address
    .replace(/(?<=[?&])lmtfi=[^&#]*&/gi, '')
    .replace(/[?&]lmtfi=[^&#]*/gi, '')
    // An address inside another one is encoded.
    .replace(/(%3F|%26)lmtfi%3D[^&#]*/gi, '')
