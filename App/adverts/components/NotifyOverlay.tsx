/*
 * Shows a short notice in a tray with a single button. Visibility belongs to the parent.
 */
import {StyleSheet} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {Text} from '@/ui/Text'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {metrics} from '@/ui/theme/metrics'

interface NotifyOverlayProps {
  visible: boolean
  /**
   * Serves both closing the tray and pressing its button, so the parent cannot tell the two apart
   * and should only change visibility here.
   */
  toggle: () => void
}

/** Says how the user will hear of the launch. */
export function NotifyOverlay({visible, toggle}: NotifyOverlayProps) {
  const t = useTexts('components.usageModel.comingSoonModal')
  return (
    <TrayOverlay visible={visible} toggle={toggle} submit={toggle} showClose hideBorders button={t('overlayButton')}>
      <Text weight="medium" align="center" style={styles.text}>
        {t('overlayBody')}
      </Text>
    </TrayOverlay>
  )
}

const styles = StyleSheet.create({
  text: {
    paddingTop: metrics.quadrupleSpacing,
    paddingBottom: metrics.spacing,
    paddingHorizontal: metrics.tripleSpacing,
  },
})
