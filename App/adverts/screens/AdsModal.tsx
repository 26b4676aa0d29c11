/*
 * Puts a card with two buttons before the user: one goes on to the video, the other goes back. The
 * request for the listing is not made here; `action` is only handed on to the next modal. Opening
 * the screen and pressing either button are tracked with the same parameters.
 */
import {StyleSheet, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {trackWithParams} from '@/analytics/facade'
import {origin, trackingSectionFromSubcategory} from '@/analytics/vocabulary'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {redirectToHouseAdsModal} from '@/navigation/redirects/modals'
import {goBack} from '@/navigation/redirects/redirect'
import {useParams} from '@/navigation/routeParams'
import {Button} from '@/ui/Button'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {useEffectOnce} from '@/ui/useEffectOnce'

const log = logger('app:components:adsmodal')

/** Asks whether the user will watch an advert before they request a listing. Only its buttons close it. */
export function AdsModal() {
  const t = useTexts('components.adsModal')
  const {article, subcategory, videoUrl, action, trackingTag} = useParams('ModalAds')
  // Shared by all three events, so that openings, views and refusals can be compared for the same
  // listing.
  const eventParams = {
    article_section: trackingSectionFromSubcategory(subcategory),
    article_id: article.id,
    collection_id: article.collectionId,
    origin: origin.ADVERT_MODAL_REQUESTING,
  }
  // Once per mount, so that further renders do not count as new openings.
  useEffectOnce(() => trackWithParams({event: ANALYTICS_EVENTS.ADVERT_MODAL_OPEN, eventParams}))

  const watch = () => {
    // An empty address counts as missing, just like `undefined`. The listing is passed on by its
    // id alone, the rest as it came.
    if (videoUrl) return redirectToHouseAdsModal({videoUrl, action, trackingTag, subcategory, id: article.id})
    log('Unable to show video - no URL present')
    // Without a video the modal closes, since staying would leave a button that does nothing.
    return goBack()
  }
  // `accessibilityViewIsModal` keeps VoiceOver on iOS from wandering to the views beside this one.
  return (
    <View accessibilityViewIsModal style={styles.screen}>
      <View style={styles.card}>
        <View>
          <Text role="heading" size="medium" weight="bold" align="center">
            {t('title')}
          </Text>
          <Text size="small" weight="medium" align="center">
            {t('subtitle')}
          </Text>
        </View>
        <Button
          variant="secondary"
          event={ANALYTICS_EVENTS.PRESS_WATCH_ADVERT}
          eventParams={eventParams}
          onPress={watch}
        >
          {t('watchAdButton')}
        </Button>
        <Button
          variant="tertiary"
          event={ANALYTICS_EVENTS.PRESS_DISMISS_ADVERT_MODAL}
          eventParams={eventParams}
          onPress={goBack}
        >
          {t('returnButton')}
        </Button>
      </View>
    </View>
  )
}

/**
 * The card fills the width inside the padding up to 400 and is centred beyond that.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', padding: metrics.oneAndAHalfSpacing},
  card: {
    alignSelf: 'center',
    gap: metrics.spacing,
    width: '100%',
    maxWidth: 400,
    padding: metrics.oneAndAHalfSpacing,
    borderRadius: metrics.borderRadius.large,
    backgroundColor: metrics.colors.white,
  },
})
