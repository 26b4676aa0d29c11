/*
 * Shows one figure, the free listings that a person has received in the last four weeks, under two
 * headings. The figure is read straight from the store, and this component doesn't ask for it
 * itself, so something else has to have put it there.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {readUsers} from '@/profiles/state/users'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/** The free things that somebody has lately had from their neighbours. */
export function LastFourWeeks({userId}: {userId?: number}) {
  const t = useTexts('components.userImpact.lastFourWeeks')
  // Without a user id, or with 0, the store isn't consulted and the result is `undefined`.
  const impact = useSelector((state) => (userId ? readUsers(state, 'items', userId, 'impact') : undefined))
  // The figure has no fallback. Until the impact is known its place stays blank, which keeps "not
  // known yet" apart from a real 0.
  return (
    <View style={styles.wrapper}>
      <Text accessibilityRole="header" size="medium" weight="medium" paragraph>
        {t('header')}
      </Text>
      <Text weight="medium" paragraph>
        {t('subheader')}
      </Text>
      <View style={styles.information}>
        <Text size="xlarge" weight="medium" hexColor={colors.core.primary}>
          {impact?.four_weeks?.articles.recent_received_pickups}
        </Text>
        <Text size="small" color="darkGrey">
          {t('received')}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  wrapper: {marginTop: metrics.spacing},
  information: {
    paddingLeft: metrics.halfSpacing,
    borderLeftWidth: 2,
    borderLeftColor: metrics.colors.lightGrey,
  },
})
