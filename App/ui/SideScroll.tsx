import type {ComponentProps} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {metrics} from './theme/metrics'

type SideScrollProps = Pick<
  ComponentProps<typeof ScrollView>,
  'ref' | 'children' | 'onLayout' | 'onScroll' | 'onContentSizeChange'
>

/** A row that scrolls sideways when it does not fit. Whatever scrolls cuts off what lies outside, such as focus rings. */
export const SideScroll = (props: SideScrollProps) => (
  <ScrollView
    {...props}
    horizontal
    scrollEventThrottle={16}
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={styles.content}
  />
)

const RING = metrics.quarterSpacing
const styles = StyleSheet.create({row: {marginVertical: -RING}, content: {paddingVertical: RING}})
