/*
 * Shows what a user likes and dislikes as two groups of pills, and a group without entries, as
 * when the user has not been loaded, leaves no heading behind.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {Pill} from '@/ui/Pill'
import {metrics} from '@/ui/theme/metrics'
import {useUser} from '../../state/useUser'
import {ProfileSection} from './ProfileSection'

/**
 * Entries are lowercased before the Set drops repeats, so 'Tea' and 'tea' become one pill and each
 * entry can serve as a unique key.
 */
function Group({title, entries = []}: {title: string; entries?: readonly string[]}) {
  if (entries.length === 0) return null
  return (
    <ProfileSection title={title}>
      <View style={styles.pills}>
        {[...new Set(entries.map((entry) => entry.toLowerCase()))].map((entry) => (
          <Pill key={entry} label={entry} background={metrics.colors.offWhite} />
        ))}
      </View>
    </ProfileSection>
  )
}

export function UserLikesDislikes({userId}: {userId: number}) {
  const t = useTexts('components.userLikesDislikes')
  const entries = useUser(userId)?.entries
  return (
    <>
      <Group title={t('likes')} entries={entries?.likes} />
      <Group title={t('dislikes')} entries={entries?.dislikes} />
    </>
  )
}

const styles = StyleSheet.create({pills: {flexDirection: 'row', flexWrap: 'wrap'}})
