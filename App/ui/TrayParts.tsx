/*
 * Supplies the header and footer that frame a tray's scrolling content. Both draw nothing when
 * they have nothing to offer: the header needs a title or a close button, the footer a button
 * label. They hold no state and pass presses to the callbacks they are given, so the tray decides
 * what closing and submitting mean.
 */
import type {ReactNode} from 'react'
import {StyleSheet, TouchableOpacity, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {Button} from './Button'
import {ringInside} from './focusRing'
import {Image} from './Image'
import {CLOSE_BLACK, WARNING} from './images'
import {Layout} from './Layout'
import {Text} from './Text'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'

interface TrayHeaderProps {
  title?: string
  showClose?: boolean
  /**
   * The tray hands the same flag to header and footer, so it removes both rules together.
   */
  hideBorders?: boolean
  onClose: () => void
}

export function TrayHeader({title, showClose, hideBorders, onClose}: TrayHeaderProps) {
  const {t} = useTranslator()
  // An empty title counts as none.
  if (!title && !showClose) return null
  const closeButton = (
    <TouchableOpacity
      {...ringInside}
      accessibilityRole="button"
      accessibilityLabel={t('components.modal.close.accessibilityLabel')}
      onPress={onClose}
      style={styles.close}
    >
      <Image source={CLOSE_BLACK} style={styles.cross} />
    </TouchableOpacity>
  )
  // Without a title the button is returned bare. Its absolute position then refers to the tray
  // itself, so it takes up no height and lies over the content's top right corner.
  if (!title) return closeButton
  return (
    <View style={[styles.header, !hideBorders && styles.ruleBelow]}>
      <Layout.MaxWidth>
        {closeButton}
        <Text weight="medium" align="center" style={styles.title}>
          {title}
        </Text>
      </Layout.MaxWidth>
    </View>
  )
}

export interface TrayFooterProps {
  /** The label of the button; without it there is no footer. */
  button?: string
  /** Stands after the label. */
  icon?: ReactNode
  showWarning?: boolean
  /**
   * The tray redraws only when its children or `showWarning` change, so a new text alone does not
   * appear there.
   */
  warningText?: string
  hideBorders?: boolean
  /**
   * Left out of the tray's own props, since the tray passes its `submit` handler here.
   */
  onPress: () => void
}

export function TrayFooter({button, icon, showWarning, warningText, hideBorders, onPress}: TrayFooterProps) {
  // Comes before the warning is considered, so `showWarning` has no effect without a button.
  if (!button) return null
  return (
    <View style={!hideBorders && styles.ruleAbove}>
      <Layout.MaxWidth style={styles.footer}>
        {showWarning ? (
          <Layout.MaxWidth accessibilityLiveRegion="polite" style={styles.warning}>
            <Image source={WARNING} style={styles.warningIcon} />
            <Text size="xsmall" hexColor={colors.system.errorBackground} style={styles.warningText}>
              {warningText}
            </Text>
          </Layout.MaxWidth>
        ) : null}
        <Button rightContent={icon} onPress={onPress}>
          {button}
        </Button>
      </Layout.MaxWidth>
    </View>
  )
}

const rule = metrics.colors.lighterGrey
const styles = StyleSheet.create({
  header: {minHeight: 50},
  ruleBelow: {borderBottomWidth: 1, borderBottomColor: rule},
  ruleAbove: {borderTopWidth: 1, borderTopColor: rule},
  title: {paddingVertical: metrics.spacing, paddingHorizontal: metrics.tripleSpacing},
  close: {position: 'absolute', top: 0, right: 0, zIndex: 1, padding: metrics.spacing},
  cross: {width: 24, height: 24},
  footer: {padding: metrics.spacing, paddingBottom: metrics.oneAndAHalfSpacing},
  warning: {flexDirection: 'row', alignItems: 'center', marginBottom: metrics.oneAndAHalfSpacing},
  warningIcon: {width: 18, height: 15},
  warningText: {flexShrink: 1, marginLeft: metrics.halfSpacing},
})
