import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {Layout} from '@/ui/Layout'
import {SafeArea} from '@/ui/SafeArea'
import {metrics} from '@/ui/theme/metrics'

interface PartProps {
  children?: ReactNode
}

/** Takes the height that is left, and scrolls. */
const Upper = ({children}: PartProps) => (
  // The keyboard scrolls only what it can reach.
  <Layout.Scroll tabIndex={0} style={styles.upper} contentContainerStyle={styles.centred}>
    <Layout.MaxWidth mobile>{children}</Layout.MaxWidth>
  </Layout.Scroll>
)

/** Stays in sight below. */
const Lower = ({children}: PartProps) => (
  <Layout.MaxWidth mobile padded>
    {children}
  </Layout.MaxWidth>
)

/** A full screen of something to read over its buttons. */
const Screen = ({backgroundColor, children}: PartProps & {backgroundColor: string}) => (
  <View accessibilityViewIsModal style={[styles.screen, {backgroundColor}]}>
    <SafeArea>{children}</SafeArea>
  </View>
)

export const ScrollUpperFixedLower = Object.assign(Screen, {Upper, Lower})

const styles = StyleSheet.create({
  screen: {flex: 1},
  upper: {flex: 1},
  centred: {flexGrow: 1, justifyContent: 'center', padding: metrics.oneAndAHalfSpacing},
})
