/*
 * Shows a tray explaining that the pickup quota is used up, with the quota on a card above the
 * text. The parent owns visibility and passes the limit, which appears both on the card and in the
 * heading. Showing the content and pressing the button are each reported to analytics with the
 * same listing properties. The button then leads to an external page of explanation.
 */
import {StyleSheet, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {trackWithParams} from '@/analytics/facade'
import {MixPanel} from '@/analytics/providers/MixPanel'
import type {EventProperties} from '@/analytics/recorder'
import {links} from '@/core/config/links'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {Text} from '@/ui/Text'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/** The quota in large figures. */
export function PickupInfoCard({limit}: {limit: number}) {
  // Texts are looked up below this path. The limit is handed over as a parameter, so the wording
  // around the number stays with the texts.
  const t = useTexts('components.usageModel.hardCapModal.panel')
  return (
    <View style={styles.card}>
      <Text size="xlarge" align="center">
        {t('emoji')}
      </Text>
      <Text size="xlarge" weight="bold" align="center">
        {t('limit', {limit})}
      </Text>
      <Text size="small" align="center">
        {t('title')}
      </Text>
      <Text size="small" color="darkGrey" align="center">
        {t('body')}
      </Text>
    </View>
  )
}

/**
 * The component keeps no state of its own, so the parent has to change visible when toggle is
 * called.
 */
interface HardCapModalProps {
  visible: boolean
  /** The tray has closed. */
  toggle: () => void
  limit: number
  /** `article_section` and `article_id` of the listing that was to be requested. */
  eventParams: EventProperties
}

/** Tells somebody who has picked up as much as they may that others come first for a while. */
export function HardCapModal({visible, toggle, limit, eventParams}: HardCapModalProps) {
  const t = useTexts('components.usageModel.hardCapModal')
  const dispatch = useDispatch()
  const explain = () => {
    // Reported before the redirect, so the press is recorded even if opening the page fails.
    trackWithParams({event: ANALYTICS_EVENTS.PRESS_HOW_HARD_CAP_WORKS, eventParams})
    // The redirect is an action for the store, so it has to be dispatched; calling it alone would
    // not open the page.
    dispatch(redirectToExternalUrl(links.FAQ_HARD_CAP))
  }
  return (
    <TrayOverlay
      visible={visible}
      toggle={toggle}
      showClose
      hideBorders
      button={t('button')}
      submit={explain}
      hideOnSubmit={false}
    >
      <View
        style={styles.content}
        onLayout={() => MixPanel.trackWithProperties(ANALYTICS_EVENTS.VIEWED_HARD_CAP_MODAL, eventParams)}
      >
        <PickupInfoCard limit={limit} />
        <Text role="heading" size="xlarge" weight="medium" align="center">
          {t('header', {limit})}
        </Text>
        <Text weight="medium" align="center">
          {t('subheader')}
        </Text>
        <Text>{t('body')}</Text>
        <Text weight="medium" align="center">
          {t('footer')}
        </Text>
      </View>
    </TrayOverlay>
  )
}

/**
 * The minimum width keeps the card from shrinking around a short number, while longer texts can
 * still widen it.
 */
const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: metrics.spacing, padding: metrics.oneAndAHalfSpacing},
  card: {
    minWidth: 140,
    padding: metrics.spacing,
    borderRadius: metrics.borderRadius.normal,
    backgroundColor: colors.tonal.darkLilac_50,
  },
})
