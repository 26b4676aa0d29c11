import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

interface ProfileSectionProps {
  title: string
  /** Stands at the end of the heading's line. */
  action?: ReactNode
  children: ReactNode
}

/** A heading of the profile, with what belongs to it. */
export const ProfileSection = ({title, action, children}: ProfileSectionProps) => (
  <View style={styles.section}>
    <View style={styles.header}>
      <Text size="medium" weight="medium" accessibilityRole="header">
        {title}
      </Text>
      {action}
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  section: {gap: metrics.halfSpacing, paddingTop: metrics.oneAndAHalfSpacing},
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
})
