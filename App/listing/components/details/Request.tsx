/*
 * Shows the bar at the foot of a listing: a button for a listing that can still be acted on, or a
 * line saying how soon it was taken. A press asks `decideRequest` for the name of a step, and
 * `steps` maps that name to what happens: opening conversations or messages, showing the cap
 * modal, offering an advert, or going on to the request. The account's pickup count, the quota
 * limit and advert eligibility are read from state and feed that choice. An advert that cannot be
 * offered falls back to the plain request.
 */
import {useState} from 'react'
import {HardCapModal} from '@/adverts/components/HardCapModal'
import {shouldShowAd, useAdsEligibility} from '@/adverts/state/eligibility'
import {usePickupQuotaCaps} from '@/adverts/state/pickupQuota'
import {trackingSectionFromSubcategory} from '@/analytics/vocabulary'
import {fetchConversations} from '@/conversations/state/fetchConversations'
import {setArticle} from '@/conversations/state/filters'
import {isUsageModelApplied} from '@/core/config/featureFlags'
import {useTexts, useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {
  redirectToConversations,
  redirectToMessages,
  redirectToRequestArticle,
  redirectToRequestWithTime,
} from '@/navigation/redirects/conversations'
import {readAccount} from '@/profiles/state/account'
import {Button} from '@/ui/Button'
import {Text} from '@/ui/Text'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {isFree, isWanted} from '../../state/kinds'
import {getGoneInTime, isGone} from '../../state/listingTimes'
import {offerAdvert} from '../../state/offerAdvert'
import {decideRequest, getRequestId, getRequestLabel} from '../../state/requestDecision'
import {ARTICLE_STATUS} from '../../state/status'
import type {ListingPartProps} from './parts'
import {RequestBar} from './RequestBar'

const log = logger('app:components:request-article')

/** Free things are requested with a time for the pickup, everything else with a message. */
const redirectToRequest = (id: number, subcategory: string) =>
  isFree(subcategory) ? redirectToRequestWithTime(id) : redirectToRequestArticle(id)

/** How soon a listing was taken, in place of the button of one that can no longer be had. */
function GoneNote({article, subcategory}: ListingPartProps) {
  // A listing with another status, such as an expired one, or one without a known time renders
  // nothing, not even an empty bar.
  const {t} = useTranslator()
  const time = getGoneInTime(article, t)
  if (article.status !== ARTICLE_STATUS.PICKUP_ARRANGED || !time) return null
  return (
    <RequestBar>
      <Text weight="medium" align="center" color="darkGrey">
        {t(`components.requestArticle.${isWanted(subcategory) ? 'foundIn' : 'goneIn'}`, {time})}
      </Text>
    </RequestBar>
  )
}

/** The button that turns looking into talking. What a press means depends on who presses it, and on the listing. */
export function Request({article, subcategory}: ListingPartProps) {
  // An account without the counter counts as having received 0 pickups.
  const t = useTexts('components.requestArticle')
  const dispatch = useDispatch()
  const [isCapShown, setCapShown] = useState(false)
  const {hardCapLimit} = usePickupQuotaCaps()
  const received = useSelector((state) => readAccount(state, 'activity', 'articles', 'recent_received_pickups')) ?? 0
  const isEligible = useAdsEligibility()

  const {id} = article
  const eventParams = {article_section: trackingSectionFromSubcategory(subcategory), article_id: id}

  // The article filter is set before the fetch starts. The redirect does not wait for the answer,
  // so a failed fetch is only logged and the user still arrives at the conversations.
  const showConversations = () => {
    dispatch(setArticle(id))
    dispatch(fetchConversations()).catch((failure: unknown) => log('The conversations did not come', failure))
    redirectToConversations()
  }
  const steps = {
    conversations: showConversations,
    // The cast relies on `decideRequest` choosing this step just for listings that have a request
    // id.
    messages: () => redirectToMessages(getRequestId(article) as number),
    cap: () => setCapShown(true),
    advert: async () => {
      if (!(await dispatch(offerAdvert(article, eventParams)))) redirectToRequest(id, subcategory)
    },
    request: () => redirectToRequest(id, subcategory),
  }
  // The limit itself is already over the cap: with a limit of 200, a count of 199 passes and 200
  // does not. Awaiting the step keeps the handler's promise pending while an advert is being
  // offered.
  const handleRequest = useOneAtATime(async () => {
    const isOverCap = isUsageModelApplied() && received >= hardCapLimit
    await steps[decideRequest(article, {subcategory, isOverCap, showAd: shouldShowAd(article, isEligible)})]()
  })

  // A listing that is gone can still have a label, for instance "View messages" for somebody who
  // asked for it. It then gets the quieter tertiary button instead of the note.
  const label = getRequestLabel(article, subcategory)
  if (!label) return <GoneNote article={article} subcategory={subcategory} />
  return (
    <RequestBar>
      <Button variant={isGone(article.status) ? 'tertiary' : 'primary'} onPress={handleRequest}>
        {t(label)}
      </Button>
      <HardCapModal
        visible={isCapShown}
        toggle={() => setCapShown(false)}
        limit={hardCapLimit}
        eventParams={eventParams}
      />
    </RequestBar>
  )
}
