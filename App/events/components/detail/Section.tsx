import type {ReactNode} from 'react'
import {View} from 'react-native'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

/** A part of an event's page under a title of its own. */
export const Section = ({title, children}: {title: string; children: ReactNode}) => (
  <View style={{gap: metrics.quarterSpacing}}>
    <Text accessibilityRole="header" size="medium" weight="bold">
      {title}
    </Text>
    {children}
  </View>
)
