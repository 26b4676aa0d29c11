import {openTabChannel} from '@/platform/browserTabs'

const celebratedElsewhere = new Set<string>()

const tellTabs = openTabChannel<string>('tavo.celebrated', (news) => void celebratedElsewhere.add(news))

/** Whether no other tab of the browser has celebrated this yet: each finds out by itself what the user has reached. */
export function claimNews(news: string) {
  if (celebratedElsewhere.has(news)) return false
  tellTabs(news)
  return true
}
