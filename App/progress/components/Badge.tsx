/*
 * Draws a single badge from its id and lets a press open more about it. The badge is read from the
 * store, and an id that the store lacks is queued for fetching, so the component first draws
 * nothing and then appears once the store holds the record. A press reports the view to analytics
 * and then navigates.
 */
import {useEffect} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {sendEvent} from '@/analytics/facade'
import {origin, TRACKING_KEYS} from '@/analytics/vocabulary'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {navigationService} from '@/navigation/navigationService'
import {redirectToBadgeInformation} from '@/navigation/redirects/profile'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {Image} from '@/ui/Image'
import {Text, type TextProps} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {type BadgeRecord, readBadges} from '../state/badges'
import {queueBadgeFetch} from '../state/fetchBadges'

/**
 * The cell is 20 wider than the picture in every size, for example 110 against 90, which leaves 10
 * free on either side.
 */
const SIZES = {
  normal: {cell: 80, picture: 60},
  large: {cell: 110, picture: 90},
  xlarge: {cell: 180, picture: 160},
} as const

/**
 * Analytics origins by the route on which a badge is pressed. A route that is not listed here is
 * reported with an empty origin.
 */
const ORIGINS: Record<string, string> = {
  [ROUTE_NAMES.USER_PROFILE]: origin.PUBLIC_PROFILE,
  [ROUTE_NAMES.USER_BADGES]: origin.MY_BADGES,
}

interface BadgeProps {
  id: number
  size?: keyof typeof SIZES
  /** Draws the badge's name under the picture. */
  showTitle?: boolean
  /** Otherwise a press tells more about the badge. */
  disableTouch?: boolean
  fontSize?: TextProps['size']
  weight?: TextProps['weight']
  /** False greys a badge that the user has not earned. */
  isPublic?: boolean
}

/** The badge behind an id, which is asked for when the store lacks it. */
export function useBadge(id: number) {
  const dispatch = useDispatch()
  const badge = useSelector((state) => readBadges(state, 'items', id))
  // The effect depends on this boolean and not on the record, so an update to a badge that is
  // already there does not run it again. A new id that is also missing does.
  const isMissing = !badge
  useEffect(() => {
    if (isMissing) dispatch(queueBadgeFetch(id))
  }, [dispatch, id, isMissing])
  return badge
}

function open({id, name}: BadgeRecord) {
  // The route is read before the redirect, while the screen that showed the badge is still the
  // current one.
  const route = navigationService.getCurrentRoute()?.name ?? ''
  sendEvent(TRACKING_KEYS.VIEW_BADGE, {origin: ORIGINS[route] ?? '', title: name})
  redirectToBadgeInformation(id)
}

/** The one picture of a badge. It draws nothing until the badge is there. */
export function Badge({id, size = 'normal', showTitle, disableTouch = false, ...props}: BadgeProps) {
  const badge = useBadge(id)
  if (!badge) return null
  const {name, display, user} = badge
  // Greying needs both an explicit false and an earned count of exactly 0. With isPublic left out,
  // or with no user data on the badge, the coloured picture is used.
  const isGreyed = props.isPublic === false && user?.earnedCount === 0
  const {cell, picture} = SIZES[size]
  const drawing = (
    <>
      <Image
        source={{uri: isGreyed ? display?.unearnedImage : display?.image}}
        accessibilityLabel={showTitle ? undefined : name}
        resizeMode="contain"
        style={{width: picture, height: picture}}
      />
      {showTitle && (
        <Text size={props.fontSize ?? 'xsmall'} weight={props.weight} color="black" align="center" style={styles.title}>
          {name}
        </Text>
      )}
    </>
  )
  // Shared by both variants, so a badge takes the same room whether or not it can be pressed.
  const style = [styles.cell, {width: cell}]
  if (disableTouch) return <View style={style}>{drawing}</View>
  return (
    <Pressable accessibilityRole="button" onPress={() => open(badge)} style={style}>
      {drawing}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  cell: {alignItems: 'center'},
  title: {marginTop: metrics.quarterSpacing},
})
