/*
 * Offers two ways out of the app for one event: the platform's share dialog with a link, and a
 * Nextdoor address that carries the event's texts. Both take what they need from the route's
 * parameters, where a missing text becomes an empty one. Both report under the same analytics
 * name, told apart by destination, and a failure in either ends in the log.
 */
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {addTexts} from '@/core/i18n/i18n'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {ShareItemModal} from '@/listing/components/ShareItemModal'
import {getArticleLink, getShareURL} from '@/listing/state/share'
import {useParams} from '@/navigation/routeParams'
import {share} from '@/platform/share'
import {openUrl} from '@/platform/urlOpener'
import viewTexts from '../viewTexts'

addTexts(viewTexts)

const log = logger('app:events:share')

/** The ways to tell others about an event. */
export function ShareEvent() {
  const {
    articleId,
    origin,
    title = '',
    description = '',
    location = '',
    dateAndTime = '',
  } = useParams('ShareEventModal')
  const t = useTexts('components.eventShare')
  const record = (destination: 'other' | 'nextdoor') =>
    MixPanel.trackWithProperties(ANALYTICS_EVENTS.EVENT_SHARE_STARTED, {origin, articleId, destination})

  const handleShareBtnPress = async () => {
    const message = t('message', {link: getArticleLink(articleId)})
    try {
      // The dialog can close without anything being shared, so only the answer 'shared' counts.
      if ((await share({title: t('title'), message}, {dialogTitle: t('title')})) === 'shared') record('other')
    } catch (failure) {
      log('Nothing could be shared', failure)
    }
  }
  const handleNextdoorBtnPress = async () => {
    // Recorded before the address opens, so an attempt that then fails is counted too.
    record('nextdoor')
    try {
      await openUrl(getShareURL(articleId, t('nextdoorContent', {title, description, location, dateAndTime})))
    } catch (failure) {
      log('The neighbourhood network did not open', failure)
    }
  }
  return <ShareItemModal handleShareBtnPress={handleShareBtnPress} handleNextdoorBtnPress={handleNextdoorBtnPress} />
}
