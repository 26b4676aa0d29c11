import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

interface FieldFrameProps {
  children: ReactNode
  /** What the house rules say about the field. */
  rule?: string
}

/** The room around an input of the listing form, and the rule below it. */
export const FieldFrame = ({children, rule}: FieldFrameProps) => (
  <Layout.MaxWidth style={styles.frame}>
    {children}
    {rule ? (
      <Text size="small" color="darkGrey" style={styles.rule}>
        {rule}
      </Text>
    ) : null}
  </Layout.MaxWidth>
)

const styles = StyleSheet.create({
  frame: {paddingTop: metrics.spacing, paddingHorizontal: metrics.spacing},
  rule: {marginBottom: metrics.spacing},
})
