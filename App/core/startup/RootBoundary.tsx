/*
 * Replaces the whole tree by a message and a retry button once something below has thrown.
 */
import type {ReactElement} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {Button} from '@/ui/Button'
import {ErrorBoundaryContainer, ErrorBoundaryFallback} from '@/ui/ErrorBoundary'
import {metrics} from '@/ui/theme/metrics'

function Failed({retry}: {retry: () => void}) {
  const t = useTexts('components.errorBoundary')
  return (
    <View style={styles.page}>
      <ErrorBoundaryFallback message={t('restart')} />
      <View style={styles.action}>
        <Button onPress={retry}>{t('retry')}</Button>
      </View>
    </View>
  )
}

/** Catches what fails around the screens, such as a header, which would otherwise leave nothing but a blank page. */
export class RootBoundary extends ErrorBoundaryContainer {
  /**
   * An arrow property keeps `this` when the button calls it. The fallback had replaced the
   * children, so clearing the flag mounts them anew, with fresh local state.
   */
  retry = () => this.setState({failed: false})

  override render() {
    return this.state.failed ? <Failed retry={this.retry} /> : (this.props.children as ReactElement)
  }
}

/**
 * The page fills the screen because nothing else is drawn while the failure lasts.
 */
const styles = StyleSheet.create({
  page: {flex: 1, justifyContent: 'center', backgroundColor: metrics.colors.paleGrey},
  action: {alignItems: 'center'},
})
