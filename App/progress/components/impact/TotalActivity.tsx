/*
 * Shows how much a person has given and received, as one large sum beside a chart of its two
 * parts. Both amounts come from the store, where something else has to have put them; the chart
 * below it includes `SharedWith`, which goes through `useUserImpact`.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {formatNumber} from '@/listing/format'
import {readUsers} from '@/profiles/state/users'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {ActivityChart} from './ActivityChart'

interface TotalActivityProps {
  userId?: number
  /** Under a heading of the profile's own. */
  inPublicProfile?: boolean
}

/** How much somebody has given and received, all in all. */
export function TotalActivity({userId, inPublicProfile}: TotalActivityProps) {
  const t = useTexts('components.userImpact')
  const total = useSelector((state) => (userId ? readUsers(state, 'items', userId, 'impact') : undefined))?.total
  // Negative amounts are raised to 0 before they are added up. With -2 given and 4 received, the
  // sum is 4 and the shares are 0 and 1; without this the sum would be 2 and the shares -1 and 2.
  const offered = Math.max(0, total?.articles.offered ?? 0)
  const received = Math.max(0, total?.articles.received ?? 0)
  // Adding the two cleaned amounts here keeps the sum and the bars in agreement, which
  // `ActivityChart` relies on.
  const totalValue = offered + received
  return (
    <View>
      {!inPublicProfile && (
        <Text size="large" weight="medium" align="center" paragraph>
          {t('stats.header')}
        </Text>
      )}
      <Text size="medium" weight="medium" paragraph>
        {t('totalActivity.header')}
      </Text>
      <View style={styles.columns}>
        <View style={styles.total}>
          <Text size="xxxlarge" weight="bold" color={totalValue === 0 ? 'darkGrey' : 'black'}>
            {formatNumber(totalValue)}
          </Text>
        </View>
        <ActivityChart totalValue={totalValue} offered={offered} received={received} userId={userId} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  columns: {flexDirection: 'row', gap: metrics.spacing},
  total: {flex: 1},
})
