/*
 * Takes the whole scroll view as its child and returns a copy with a reload button before the
 * content. While `refreshing` is true the button is disabled and shows a spinner and another text,
 * so a second press cannot start another reload.
 */
import {cloneElement, isValidElement, type ReactElement, type ReactNode} from 'react'
import {ActivityIndicator, Pressable, StyleSheet} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {Image} from '@/ui/Image'
import {REFRESH} from '@/ui/images'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import type {RefreshControlProps} from './types'

/** Browsers cannot pull a list down, so the list begins with a button that scrolls away with it. */
export function RefreshControl({refreshing, onRefresh, children}: RefreshControlProps) {
  const t = useTexts('components.refresh')
  // Without a single element there is no list to put the button into.
  if (!isValidElement(children)) return null
  const scroller = children as ReactElement<{children?: ReactNode}>
  const button = (
    <Pressable
      accessibilityRole="button"
      aria-busy={refreshing}
      disabled={refreshing}
      onPress={onRefresh}
      style={styles.button}
    >
      {refreshing ? (
        <ActivityIndicator aria-hidden size={ICON - 8} color={colors.base.greyDark} style={styles.icon} />
      ) : (
        <Image source={REFRESH} resizeMode="contain" style={styles.icon} />
      )}
      <Text size="xsmall" weight="medium" color="grey">
        {t(refreshing ? 'running' : 'label')}
      </Text>
    </Pressable>
  )
  // Children given here replace the old ones, so the scroller's own must be passed on after the
  // button. Its other props stay as they are.
  return cloneElement(scroller, undefined, button, scroller.props.children)
}

/**
 * The box for picture and spinner alike, so the text does not shift when they swap; the spinner
 * itself is 24 - 8 = 16 wide.
 */
const ICON = 24

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: metrics.quarterSpacing,
    marginTop: metrics.halfSpacing,
    paddingVertical: metrics.eighthSpacing,
    paddingHorizontal: metrics.threeQuarterSpacing,
    borderRadius: metrics.borderRadius.xlarge,
  },
  icon: {width: ICON, height: ICON},
})
