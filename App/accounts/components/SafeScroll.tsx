import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import {Layout} from '@/ui/Layout'
import {SafeArea} from '@/ui/SafeArea'

interface SafeScrollProps {
  children: ReactNode
  /** The ways on, which stay in sight below. */
  footer: ReactNode
  /** In the middle of the free height. */
  centred?: boolean
}

/** A step on the way to a complete account: a scrolling column clear of the notch, over its buttons. */
export const SafeScroll = ({children, footer, centred}: SafeScrollProps) => (
  <SafeArea>
    <Layout.Scroll
      keyboardShouldPersistTaps="handled"
      style={styles.scroll}
      contentContainerStyle={centred && styles.centred}
    >
      <Layout.MaxWidth mobile padded>
        {children}
      </Layout.MaxWidth>
    </Layout.Scroll>
    <Layout.MaxWidth mobile padded>
      {footer}
    </Layout.MaxWidth>
  </SafeArea>
)

const styles = StyleSheet.create({scroll: {flex: 1}, centred: {flexGrow: 1, justifyContent: 'center'}})
