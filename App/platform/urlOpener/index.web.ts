import type {OpenUrl} from './types'

export const openUrl: OpenUrl = async (url) => {
  if (!/^https?:/i.test(url)) {
    window.location.assign(url)
    return
  }
  // With "noopener" the browser would not tell whether it blocked the tab, so the tie is cut before the page loads.
  const tab = window.open('', '_blank')
  if (!tab) throw new Error('The browser blocked the new tab')
  tab.opener = null
  tab.location.replace(url)
}
