import {type ComponentRef, type ReactNode, useEffect, useRef} from 'react'
import {type ScrollView, StyleSheet, View} from 'react-native'
import {prefersReducedMotion} from '@/platform/reducedMotion'
import {SideScroll} from './SideScroll'
import {metrics} from './theme/metrics'

interface ChipGroupProps {
  children?: ReactNode
  /** Lets the row scroll sideways when its chips do not fit. */
  scroll?: boolean
  /** Scrolls back to the first chip whenever this turns true. */
  shouldResetToStart?: boolean
}

export function ChipGroup({children, scroll, shouldResetToStart}: ChipGroupProps) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  useEffect(() => {
    if (shouldResetToStart) list.current?.scrollTo({x: 0, animated: !prefersReducedMotion()})
  }, [shouldResetToStart])

  const chips = <View style={styles.chips}>{children}</View>
  if (!scroll) return chips
  return <SideScroll ref={list}>{chips}</SideScroll>
}

const styles = StyleSheet.create({
  // With the margin of the chips themselves, the first one stands at the edge of everything else.
  chips: {flexDirection: 'row', marginHorizontal: metrics.spacing - metrics.quarterSpacing},
})
