/*
 * Draws the bar at the foot of the menu that opens the share sheet with a translated invitation. A
 * press runs invite, which lets one attempt through at a time, and tells the store about it only
 * if the sheet reports that something was shared.
 */
import {useRef} from 'react'
import {StyleSheet} from 'react-native'
import {AnalyticsTouchableOpacity} from '@/analytics/AnalyticsTouchableOpacity'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import {share} from '@/platform/share'
import {Image} from '@/ui/Image'
import {useInsets} from '@/ui/SafeArea'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {inviteAFriend} from '../actionButton/requests'

const log = logger('components:invite-friend')

const INVITE_FRIEND = require('../../Assets/InviteFriend.png')

/** Invites friends through the phone's share sheet, one sheet at a time. */
export function InviteFriend() {
  const t = useTexts('components.inviteFriend')
  const dispatch = useDispatch()
  // A ref and not state: it changes at once, so a second press is stopped even before the next
  // render.
  const loading = useRef(false)
  const {bottom} = useInsets()

  const invite = async () => {
    if (loading.current) return log('Already opening share menu')
    loading.current = true
    log('Triggered open invite menu')
    try {
      const title = t('header')
      const outcome = await share({title, message: t('message')})
      // Any other outcome, such as a dismissed sheet, ends here without a request. Awaiting the
      // dispatch keeps the bar locked until it settles and brings its failure to the catch.
      if (outcome === 'shared') await dispatch(inviteAFriend())
    } catch (failure) {
      log('Failed inviting a friend', failure)
    } finally {
      // Runs after a failure too; otherwise the bar would ignore presses until it is mounted
      // again.
      loading.current = false
    }
  }
  return (
    <AnalyticsTouchableOpacity
      style={[styles.bar, {paddingBottom: metrics.threeQuarterSpacing + bottom}]}
      accessibilityRole="button"
      accessibilityLabel={t('header')}
      event={ANALYTICS_EVENTS.PRESS_REFER_FRIEND}
      eventParams={{origin: 'main-menu'}}
      onPress={invite}
    >
      <Image source={INVITE_FRIEND} resizeMode="contain" style={[styles.picture, {bottom}]} />
      <Text size="medium" weight="medium" color="white" style={styles.heading}>
        {t('header')}
      </Text>
    </AnalyticsTouchableOpacity>
  )
}

/**
 * The picture is positioned absolutely and takes up no room, so the left padding of 160 keeps the
 * heading clear of its 143. Both the bar's padding and the picture are raised by the bottom inset.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    padding: metrics.threeQuarterSpacing,
    paddingLeft: 160,
    backgroundColor: colors.core.primary,
  },
  picture: {position: 'absolute', left: metrics.quarterSpacing, width: 143, height: 76},
  heading: {lineHeight: metrics.fontSizes.medium * 1.25},
})
