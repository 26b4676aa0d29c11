/*
 * Puts the activity totals in a panel under a heading with the person's name. If the impact
 * figures could not be loaded, the reason takes the panel's place, with load as the way to try
 * again.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {TotalActivity} from '@/progress/components/impact/TotalActivity'
import {useUserImpact} from '@/progress/state/useUserImpact'
import {LoadFailure} from '@/ui/LoadFailure'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {ProfileSection} from './ProfileSection'

/** What somebody has given to the neighbourhood, and what it has given to them. */
export function UserActivity({userId, name}: {userId: number; name: string}) {
  const t = useTexts('scenes.publicProfile')
  // The figures themselves are not read here but left to TotalActivity. Without a failure the
  // panel is drawn at once, whether or not they have arrived.
  const {failure, load} = useUserImpact(userId)
  return (
    <ProfileSection title={t('userImpactHeader', {name})}>
      {failure ? (
        <LoadFailure reason={failure} onRetry={load} />
      ) : (
        <View style={styles.panel}>
          <TotalActivity userId={userId} inPublicProfile />
        </View>
      )}
    </ProfileSection>
  )
}

const styles = StyleSheet.create({
  panel: {
    padding: metrics.spacing,
    borderRadius: metrics.borderRadius.normal,
    backgroundColor: colors.tonal.paleLilac_50,
  },
})
