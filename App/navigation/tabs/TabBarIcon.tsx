/*
 * Draws the picture for a tab in its active or inactive form, and reads the store for the unread
 * dot.
 */
import type {ImageStyle, StyleProp} from 'react-native'
import {StyleSheet, View} from 'react-native'
import {useSelector} from '@/core/store/hooks'
import {Image} from '@/ui/Image'
import {metrics} from '@/ui/theme/metrics'
import {ROUTE_NAMES} from '../routeNames'
import {hasUnreadConversations} from '../unread'
import {icons, type TabName} from './tabIcons'

interface TabBarIconProps {
  icon: TabName
  active: boolean
  style?: StyleProp<ImageStyle>
}

/** A tab's picture. The conversations carry a dot while one of them is unread. */
export function TabBarIcon({icon, active, style}: TabBarIconProps) {
  const isConversations = icon === ROUTE_NAMES.CONVERSATIONS_TAB
  // For other tabs this stops at false without looking at the conversations, so new messages do
  // not redraw them.
  const unread = useSelector((state) => isConversations && hasUnreadConversations(state))
  return (
    <>
      <Image source={icons[icon][active ? 'active' : 'inactive']} resizeMode="contain" style={style} />
      {unread && <View style={styles.dot} testID="unread" />}
    </>
  )
}

/**
 * The dot hangs half of its width, 3 of 6, over the right edge of the surrounding view; the
 * fragment adds no box of its own.
 */
const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 0,
    right: -3,
    width: 6,
    height: 6,
    borderRadius: 6,
    backgroundColor: metrics.colors.red,
  },
})
