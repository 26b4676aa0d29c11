/*
 * Sets a group of settings apart under a heading, with an optional grey description and a thin
 * line above. It holds no state and renders its children as given, so the switches inside get
 * their values from whoever places them.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

interface BlockProps {
  title: string
  description?: string
  children: ReactNode
}

/** Settings that belong together, under their title. */
export const Block = ({title, description, children}: BlockProps) => (
  <View style={styles.block}>
    <Text role="heading" aria-level={3} size="large" weight="medium">
      {title}
    </Text>
    {description && (
      <Text size="small" color="grey">
        {description}
      </Text>
    )}
    {children}
  </View>
)

const styles = StyleSheet.create({
  block: {
    paddingVertical: metrics.spacing,
    borderTopWidth: 1,
    borderTopColor: metrics.colors.lighterGrey,
  },
})
