/*
 * Announces a coming feature, with a text that scrolls above two fixed buttons. One button opens a
 * tray laid over the screen, the other a feedback form outside the app. The cross and Escape both
 * go back, and the route's parameters go along with the events of both buttons.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {links} from '@/core/config/links'
import {addTexts} from '@/core/i18n/i18n'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {goBack} from '@/navigation/redirects/redirect'
import {useParams} from '@/navigation/routeParams'
import {isAndroid} from '@/platform/checks'
import {Button} from '@/ui/Button'
import {CloseButton} from '@/ui/CloseButton'
import {Image} from '@/ui/Image'
import {CLOSE_BLACK, COMING_SOON_ICON} from '@/ui/images'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {useCloseOnEscape} from '@/ui/useCloseOnEscape'
import {useIsLow} from '@/ui/useIsLow'
import {NotifyOverlay} from '../components/NotifyOverlay'
import {ScrollUpperFixedLower} from '../components/ScrollUpperFixedLower'
import usageModelTexts from '../usageModelTexts'

// Runs when the module is loaded, so the texts are there before the first render asks for them.
addTexts(usageModelTexts)

/** Announces that whoever gives more away will be able to pick up more. */
export function ComingSoonModal() {
  const t = useTexts('components.usageModel.comingSoonModal')
  const dispatch = useDispatch()
  // The parameters are passed on whole as event properties, so whatever the caller of the redirect
  // puts in ends up in the tracking. They may be missing altogether.
  const eventParams = useParams('ComingSoonModal')
  const [isTrayShown, setTrayShown] = useState(false)
  // The button and the tray share this one function: the first press opens the tray and the tray's
  // own call closes it. Working from the previous value keeps it right even if it is called twice
  // before a render.
  const toggleTray = () => setTrayShown((isShown) => !isShown)
  // On a phone on its side two rows of buttons would leave no room for the text.
  const isLow = useIsLow()
  // Gives people with a keyboard the same way out as the cross.
  useCloseOnEscape(goBack)
  return (
    <ScrollUpperFixedLower backgroundColor={colors.tonal.palePeach_50}>
      <CloseButton type={CLOSE_BLACK} size={28} onPress={goBack} style={styles.close} />
      <ScrollUpperFixedLower.Upper>
        <View style={styles.column}>
          <Image source={COMING_SOON_ICON} resizeMode="contain" style={styles.picture} />
          <Text accessibilityRole="header" size="xxlarge" weight="medium" align="center">
            {t('heading')}
          </Text>
          <Text weight="medium" align="center">
            {t('title')}
          </Text>
          <Text align="center">{t('body')}</Text>
        </View>
      </ScrollUpperFixedLower.Upper>
      <ScrollUpperFixedLower.Lower>
        <View style={[styles.buttons, isLow && styles.besideEachOther]}>
          <Button
            variant="secondary"
            event={ANALYTICS_EVENTS.PRESS_ADD_TO_LIFT_NOTIFY_ME}
            eventParams={eventParams}
            onPress={toggleTray}
          >
            {t('notifyMeButton')}
          </Button>
          <Button
            variant="secondary"
            event={ANALYTICS_EVENTS.PRESS_ADD_TO_LIFT_GIVE_FEEDBACK}
            eventParams={eventParams}
            onPress={() => dispatch(redirectToExternalUrl(links.ADD_TO_LIFT_FEEDBACK_FORM))}
          >
            {t('giveFeedbackButton')}
          </Button>
        </View>
      </ScrollUpperFixedLower.Lower>
      <NotifyOverlay visible={isTrayShown} toggle={toggleTray} />
    </ScrollUpperFixedLower>
  )
}

/**
 * `close` only moves the button; its distance from the top is larger on platforms other than
 * Android. The platform is asked once, when the styles are created. `besideEachOther` is laid over
 * `buttons` and keeps its gap, which then separates the buttons sideways instead of vertically.
 */
const styles = StyleSheet.create({
  close: {top: isAndroid() ? metrics.spacing : metrics.tripleSpacing, right: metrics.threeQuarterSpacing},
  column: {alignItems: 'center', gap: metrics.oneAndAHalfSpacing},
  picture: {width: 220, height: 180},
  buttons: {gap: metrics.spacing},
  besideEachOther: {flexDirection: 'row', justifyContent: 'center'},
})
