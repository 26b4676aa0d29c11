/*
 * Lays a scrollable card over a pressable backdrop inside a transparent modal. The backdrop and
 * the modal's close request lead to `onRequestClose`, the button to `openFeature`. Nothing here
 * hides the card after the button is pressed, so `openFeature` has to see to that as well.
 */
import {Pressable, ScrollView, StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {isWeb} from '@/platform/checks'
import {Button} from './Button'
import {Image} from './Image'
import {Modal} from './Modal'
import {Text} from './Text'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'
import {fontColors} from './theme/names'

const FEATURE_IMAGE = require('../Assets/NewFeatureImage.png')

interface NewFeaturesViewProps {
  visible: boolean
  openFeature: () => void
  onRequestClose: () => void
}

/** The card that announces the feature. */
export function NewFeaturesView({visible, openFeature, onRequestClose}: NewFeaturesViewProps) {
  const {t} = useTranslator()
  // Serves as the modal's accessible name and as the visible title.
  const header = t('components.newFeatures.header')
  // The backdrop comes before the card, so the card lies on top and a press on it does not reach
  // the backdrop. In browsers a `tabIndex` of -1 takes the backdrop out of the tab order, though
  // it can still be clicked.
  return (
    <Modal visible={visible} accessibilityLabel={header} onRequestClose={onRequestClose}>
      <View style={styles.screen}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('components.modal.close.accessibilityLabel')}
          tabIndex={isWeb() ? -1 : undefined}
          style={[StyleSheet.absoluteFill, styles.backdrop]}
          onPress={onRequestClose}
        />
        <ScrollView style={styles.card} contentContainerStyle={styles.content}>
          <Image source={FEATURE_IMAGE} style={styles.picture} />
          <Text size="large" weight="medium" align="center" hexColor={colors.core.primary}>
            {header}
          </Text>
          <Text align="center" color={fontColors.DARK_GREY}>
            {t('components.newFeatures.body')}
          </Text>
          <Button onPress={openFeature}>{t('components.newFeatures.button')}</Button>
        </ScrollView>
      </View>
    </Modal>
  )
}

/**
 * `flexGrow: 0` overrides the growth a ScrollView has by default, so the card is no taller than
 * its content and leaves backdrop to press around it. In a window 360 wide the card fills what the
 * padding leaves; in one 1000 wide it stops at 400.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: metrics.spacing},
  backdrop: {backgroundColor: metrics.colors.backdrop.light},
  card: {
    flexGrow: 0,
    width: '100%',
    maxWidth: 400,
    borderRadius: metrics.borderRadius.small,
    backgroundColor: metrics.colors.white,
  },
  content: {alignItems: 'center', gap: metrics.spacing, padding: metrics.oneAndAHalfSpacing},
  picture: {width: 200, height: 184},
})
