/*
 * Fills a tray with a picture, a heading and a paragraph that explain the change, and leaves the
 * decision to its parent. The props visible, toggle and submit go straight on to the tray, so no
 * state is kept here and nothing is given away by this component itself.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {Image} from '@/ui/Image'
import {FLIP_TO_FREE} from '@/ui/illustrations'
import {Text} from '@/ui/Text'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {metrics} from '@/ui/theme/metrics'

interface FlipToFreeOverlayProps {
  visible: boolean
  toggle: () => void
  submit: () => void
}

/** Says what it means to give away what was for sale, before it happens. */
export function FlipToFreeOverlay(props: FlipToFreeOverlayProps) {
  // The title under this prefix also labels the row in OwnListingMenu that opens the tray, so row
  // and button read alike.
  const t = useTexts('scenes.settingsUserArticles.flipToFree')
  return (
    <TrayOverlay {...props} button={t('title')} showClose hideBorders>
      <View style={styles.content}>
        <Image source={FLIP_TO_FREE} resizeMode="contain" style={styles.picture} />
        <Text accessibilityRole="header" size="xlarge" weight="bold" color="darkGrey" align="center">
          {t('modal.header')}
        </Text>
        <Text color="grey" align="center">
          {t('modal.body')}
        </Text>
      </View>
    </TrayOverlay>
  )
}

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: metrics.halfSpacing, padding: metrics.oneAndAHalfSpacing},
  picture: {width: 200, height: 200},
})
