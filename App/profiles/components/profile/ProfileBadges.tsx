/*
 * Loads somebody's badges on mounting and whenever the user changes, and shows the first few with
 * their total and a link to the whole list. What is fetched is read back from the store, so the
 * component keeps no state of its own. A failed load is logged here, while the flag in the store
 * decides whether the section disappears and tells useRecovery about the failure.
 */
import {useCallback, useEffect} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {useRecovery} from '@/core/api/recovery'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {redirectToBadges} from '@/navigation/redirects/profile'
import {Badge} from '@/progress/components/Badge'
import {getUserBadges} from '@/progress/state/badges'
import {fetchUserBadges} from '@/progress/state/fetchBadges'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {ProfileSection} from './ProfileSection'

const log = logger('app:components:profile-badges')

const MAX_BADGES = 5
const MAX_BADGES_SMALL_SCREEN = 4
const SMALL_MOBILE_WIDTH = 400

/** The first of somebody's badges, and the way to all of them. */
export function ProfileBadges({userId}: {userId: number}) {
  const t = useTexts('components.profileBadges')
  const dispatch = useDispatch()
  // The total and the failure flag may be absent and get defaults. The order has none, since its
  // length is read below and the selector has to supply a list.
  const {order, total = 0, hasLoaded, hasFailed = false} = useSelector((state) => getUserBadges(state, userId))
  const {width} = useWindowDimensions()
  // The limit is inclusive: a width of 400 shows four badges, 401 shows five. The hook renders
  // again when the window changes, so the number follows a rotation.
  const most = width <= SMALL_MOBILE_WIDTH ? MAX_BADGES_SMALL_SCREEN : MAX_BADGES

  // The braces matter: load is used as an effect, and React would take a returned promise for a
  // clean-up function. The rejection is caught here because nobody waits for the result.
  const load = useCallback(() => {
    dispatch(fetchUserBadges(userId)).catch((failure) => log('Failed to load badges', failure))
  }, [dispatch, userId])
  // The callback changes with dispatch or userId, so the effect does not run again on other
  // renders.
  useEffect(load, [load])
  useRecovery(hasFailed, load)
  // Nothing is said of badges that nobody could ask for.
  if (hasFailed && order.length === 0) return null

  // With a total of 0 this is false, which React draws as nothing in the heading's line.
  const viewAll = total > 0 && (
    <Text weight="bold" underline hexColor={colors.core.primary} onPress={() => redirectToBadges(userId)}>
      {t('viewAll')}
    </Text>
  )
  return (
    <ProfileSection title={t('header')} action={viewAll}>
      {total > 0 && (
        <Text size="small" color="darkGrey">
          {total === 1 ? t('unlocked.single') : t('unlocked.multiple', {total})}
        </Text>
      )}
      {order.length > 0 ? (
        <View style={styles.badges}>
          {order.slice(0, most).map((id) => (
            <Badge key={`badge-${id}`} id={id} />
          ))}
        </View>
      ) : (
        <Text color="grey">{hasLoaded ? t('none') : ''}</Text>
      )}
    </ProfileSection>
  )
}

const styles = StyleSheet.create({
  // A badge is narrower than its place, and the first begins where the texts do.
  badges: {flexDirection: 'row', marginHorizontal: -metrics.halfSpacing},
})
