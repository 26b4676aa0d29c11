/*
 * A card in the feed that opens the support address when pressed. The title, the body and the
 * address itself all come from the translations, so each language can lead to its own page. The
 * press is reported through the event properties of the Pressable, apart from the navigation in
 * onPress.
 */
import {StyleSheet} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {origin} from '@/analytics/vocabulary'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {Card} from '@/ui/Card'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {TextWithEmphasis} from '@/ui/TextWithEmphasis'
import {metrics} from '@/ui/theme/metrics'

/**
 * Passed to TextWithEmphasis together with the translated body, so the translations have to use
 * this same mark around the words that stand out.
 */
const EMPHASIS = '~~'

/** Leads to the help centre, for those who wonder before they post. */
export function StoryFAQ() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  return (
    <Card flush>
      <Pressable
        accessibilityRole="button"
        event={ANALYTICS_EVENTS.PRESS_FAQ}
        eventParams={{origin: origin.FORUM}}
        onPress={() => dispatch(redirectToExternalUrl(t('urls.support')))}
        style={styles.card}
      >
        <Text weight="medium">{t('scenes.storyFAQ.title')}</Text>
        <Text size="small" color="darkGrey">
          <TextWithEmphasis emphasis={EMPHASIS} size="small">
            {t('scenes.storyFAQ.body')}
          </TextWithEmphasis>
        </Text>
      </Pressable>
    </Card>
  )
}

const styles = StyleSheet.create({
  card: {padding: metrics.spacing, borderRadius: metrics.borderRadius.normal, backgroundColor: metrics.colors.offWhite},
})
