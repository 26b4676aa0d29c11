/*
 * Shows one badge, picked by the route's id. BadgeInformation reads the record from the store and
 * hands it to Information, or shows Missing while there is none. Missing asks for the badge and
 * keeps only the failure reason in its own state. The badge itself comes back through the store,
 * which makes BadgeInformation switch to Information.
 */
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {origin} from '@/analytics/vocabulary'
import {errorType} from '@/core/api/errors'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {ActionButton} from '@/navigation/actionButton/ActionButton'
import {useParams} from '@/navigation/routeParams'
import {Layout} from '@/ui/Layout'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {Badge} from '../components/Badge'
import {type BadgeRecord, isEarned, readBadges} from '../state/badges'
import {fetchBadge} from '../state/fetchBadges'

/** What a badge is for, or how to earn it. */
export function BadgeInformation() {
  const {id} = useParams('BadgeInformation')
  const badge = useSelector((state) => readBadges(state, 'items', id))
  return badge ? <Information badge={badge} /> : <Missing id={id} />
}

/** An address may lead here before any badge has been loaded. */
function Missing({id}: {id: number}) {
  const dispatch = useDispatch()
  const [reason, setReason] = useState<string>()
  // No reason means that a request is under way. Retry sets the reason back to undefined, which
  // turns this true again and so makes the effect send a new request.
  const isWaiting = reason === undefined
  useEffect(() => {
    if (isWaiting) dispatch(fetchBadge(id)).catch((failure) => setReason(errorType(failure)))
  }, [dispatch, id, isWaiting])
  return (
    <Layout.Center>
      {isWaiting ? <LoadingSpinner /> : <LoadFailure reason={reason} onRetry={() => setReason(undefined)} />}
    </Layout.Center>
  )
}

function Information({badge}: {badge: BadgeRecord}) {
  // Only a count of exactly 0 withholds the id from the buttons below. A badge without user data
  // still passes it on.
  const {id, name, user} = badge
  // With an earnedCount of 2 the texts come from earned, with 0 or no user at all from howToEarn.
  // If that group is absent, the empty object leaves no description and no buttons.
  const {description, actionButton = []} = (isEarned(badge) ? badge.earned : badge.howToEarn) ?? {}
  return (
    <Layout.Scroll contentContainerStyle={styles.content}>
      <Badge id={id} size="large" disableTouch />
      <Text accessibilityRole="header" size="xlarge" hexColor={colors.core.primary} align="center" first paragraph>
        {name}
      </Text>
      <Text size="medium" color="darkGrey" align="center" paragraph>
        {description}
      </Text>
      <View>
        {actionButton.map((spec, index) => (
          <ActionButton
            // biome-ignore lint/suspicious/noArrayIndexKey: the service sends them in order, without ids.
            key={index}
            {...spec}
            badgeId={user?.earnedCount === 0 ? undefined : id}
            origin={origin.BADGE}
          />
        ))}
      </View>
    </Layout.Scroll>
  )
}

const styles = StyleSheet.create({content: {alignItems: 'center', padding: metrics.oneAndAHalfSpacing}})
