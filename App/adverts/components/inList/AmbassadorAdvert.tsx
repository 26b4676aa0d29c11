/*
 * Draws a card with a title, a short text and a button that opens an outside page. The card gets
 * no `onPress`, so only that button and the cross react to a press. It passes no category either,
 * so the cross hides the adverts of `ArticleCategory.FREE`, the default in `HideButton`.
 */
import {StyleSheet, View} from 'react-native'
import {sendEvent} from '@/analytics/facade'
import {origin, TRACKING_KEYS} from '@/analytics/vocabulary'
import {useTexts, useTranslator} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {alignSelf, Button, size} from '@/ui/Button'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {Advert} from './Advert'

/** Invites people to tell others about Tavo, where there is little to share yet. */
export function AmbassadorAdvert() {
  const t = useTexts('components.ambassadorAdvert')
  // The address lies outside `components.ambassadorAdvert`, so it needs a translator that is not
  // bound to that group.
  const {t: translate} = useTranslator()
  const dispatch = useDispatch()
  const open = () => {
    sendEvent(TRACKING_KEYS.BECOME_AN_AMBASSADOR, {origin: origin.SECTION_BANNER})
    dispatch(redirectToExternalUrl(translate('urls.helpGrowTavo')))
  }
  return (
    <Advert>
      <View style={styles.words}>
        <Text size="xlarge" weight="medium">
          {t('title')}
        </Text>
        <Text size="small" color="darkGrey">
          {t('content')}
        </Text>
        <Button size={size.SMALL} alignSelf={alignSelf.FLEX_START} onPress={open} style={styles.button}>
          {t('button')}
        </Button>
      </View>
    </Advert>
  )
}

/**
 * The padding on the right keeps the words clear of the cross, which `Advert` lays over the top
 * corner.
 */
const styles = StyleSheet.create({
  words: {gap: metrics.quarterSpacing, paddingRight: metrics.oneAndAHalfSpacing},
  button: {marginTop: metrics.halfSpacing},
})
