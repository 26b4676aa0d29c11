/*
 * Offers a list of ready-made answers and reports the chosen one as text; the parent puts it into
 * the field and closes the list. The list can be left by choosing, by the back button, by Escape
 * or by pressing the backdrop, which is a separate component that the parent draws behind the bar.
 */
import {useEffect} from 'react'
import {Pressable, ScrollView, StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {onBackPress} from '@/platform/backHandler'
import {isWeb} from '@/platform/checks'
import {ringInside} from '@/ui/focusRing'
import {Pressable as DimmingPressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

/**
 * Each name leads to two texts: "pleaseRate" is the label in the list and "pleaseRateText" the
 * words that go into the field. A new entry needs both. The order here is the order on screen.
 */
const replies = [
  'stillAvailable',
  'alreadyGone',
  'nextInQueue',
  'requestProfile',
  'pleaseRate',
  'checkListingDetails',
  'useByDateItem',
] as const

/** Whoever opens the list by keyboard goes on inside it. */
const takeFocus = (row: {focus: () => void} | null) => {
  // Given only to the first row, and only in browsers. It is a constant outside the component, so
  // React calls it when the row appears and not on each render, which would pull the focus back to
  // the top.
  if (isWeb()) row?.focus()
}

interface QuickRepliesProps {
  onChoose: (text: string) => void
  onClose: () => void
}

/** Ready-made answers, above the field that takes them. */
export function QuickReplies({onChoose, onClose}: QuickRepliesProps) {
  const t = useTexts('components.messageThread.quickAdd')
  useEffect(
    () =>
      onBackPress(() => {
        onClose()
        // Tells the handler that the press has been dealt with, so that it closes the list and
        // does not leave the screen as well.
        return true
      }),
    [onClose],
  )
  return (
    <View
      style={styles.card}
      onKeyDown={({nativeEvent}) => {
        if (nativeEvent.key === 'Escape') onClose()
      }}
    >
      <ScrollView keyboardShouldPersistTaps="always">
        {replies.map((name, index) => (
          <DimmingPressable
            key={name}
            {...ringInside}
            ref={index === 0 ? takeFocus : undefined}
            onPress={() => onChoose(t(`${name}Text`))}
            style={[styles.row, index > 0 && styles.rule]}
          >
            <Text size="small">{t(name)}</Text>
          </DimmingPressable>
        ))}
      </ScrollView>
    </View>
  )
}

/** Closes the list when people press beside it. */
export const QuickRepliesBackdrop = ({onPress}: {onPress: () => void}) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.backdrop} />
)

/**
 * The card hangs above the bar, as its bottom edge is set at the full height of its parent. Beyond
 * a height of 180 the rows scroll.
 */
const styles = StyleSheet.create({
  backdrop: {...StyleSheet.absoluteFill, zIndex: 1, cursor: 'auto'},
  card: {
    position: 'absolute',
    bottom: '100%',
    left: metrics.halfSpacing,
    right: metrics.halfSpacing,
    maxHeight: 180,
    marginBottom: metrics.spacing,
    overflow: 'hidden',
    borderRadius: metrics.borderRadius.normal,
    backgroundColor: metrics.colors.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)',
  },
  row: {paddingVertical: metrics.threeQuarterSpacing, paddingHorizontal: metrics.spacing},
  rule: {borderTopWidth: 1, borderTopColor: metrics.colors.lighterGrey},
})
