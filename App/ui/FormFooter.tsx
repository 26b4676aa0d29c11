import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {KeyboardFoot} from '@/platform/keyboard'
import {Layout} from './Layout'
import {metrics} from './theme/metrics'

/** Stays in sight below a form that scrolls, with the button that sends it. */
export const FormFooter = ({children}: {children: ReactNode}) => (
  <KeyboardFoot>
    <View style={styles.footer}>
      <Layout.MaxWidth style={styles.actions}>{children}</Layout.MaxWidth>
    </View>
  </KeyboardFoot>
)

const styles = StyleSheet.create({
  footer: {borderTopWidth: 1, borderTopColor: metrics.colors.lighterGrey, backgroundColor: metrics.colors.white},
  actions: {paddingHorizontal: metrics.spacing, paddingVertical: metrics.threeQuarterSpacing},
})
