import type {ReactNode} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {KeyboardFoot} from '@/platform/keyboard'
import {AboveKeyboard} from '@/ui/KeyboardSafeView'
import {Layout} from '@/ui/Layout'
import {metrics} from '@/ui/theme/metrics'
import {Loader} from './Loader'

interface FormPageProps {
  /** Stands at the foot of a phone's screen, and in wide windows right under the form. */
  footer?: ReactNode
  /** A request is running. */
  loading?: boolean
  children: ReactNode
}

/** The frame of every form that people fill in before they are signed in. */
export function FormPage({footer, loading = false, children}: FormPageProps) {
  const isWide = useWindowDimensions().width >= metrics.widescreen.minWidth
  return (
    <AboveKeyboard>
      <Loader visible={loading} />
      <Layout.Scroll keyboardShouldPersistTaps="handled">
        <Layout.MaxWidth mobile padded>
          {children}
          {isWide && footer ? <View style={styles.actions}>{footer}</View> : null}
        </Layout.MaxWidth>
      </Layout.Scroll>
      {!isWide && footer ? (
        <KeyboardFoot>
          <Layout.MaxWidth mobile padded>
            {footer}
          </Layout.MaxWidth>
        </KeyboardFoot>
      ) : null}
    </AboveKeyboard>
  )
}

const styles = StyleSheet.create({actions: {marginTop: metrics.doubleSpacing}})
