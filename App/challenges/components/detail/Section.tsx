import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

/** A part of a challenge's page under a title of its own. */
export const Section = ({title, children}: {title: string; children: ReactNode}) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" size="medium" weight="bold">
      {title}
    </Text>
    {children}
  </View>
)

const styles = StyleSheet.create({section: {gap: metrics.halfSpacing, marginTop: metrics.oneAndAHalfSpacing}})
