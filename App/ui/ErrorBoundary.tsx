/*
 * Catches what its children throw while they render, shows a notice in their place and reports the
 * error. React first derives the failed state, so that the next render draws the fallback, and
 * then calls componentDidCatch, where the side effects belong. Nothing sets the state back: the
 * children return only when the boundary is mounted anew, for example under another key.
 */
import {Component, type ComponentType, type ReactNode} from 'react'
import {type ImageSourcePropType, StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {isWeb} from '@/platform/checks'
import {crashReporter} from '@/platform/crashReporter'
import {removeLaunchPicture} from '@/platform/launchPicture'
import {Image} from './Image'
import {ERROR_BOUNDARY_NOTIFICATION} from './illustrations'
import {Text} from './Text'
import {metrics} from './theme/metrics'
import {CENTER} from './theme/names'

const log = logger('app:components:error-boundary')

function report(error: unknown) {
  const message = (error instanceof Error && error.message) || 'EMPTY_ERROR_MESSAGE'
  log(message)
  crashReporter.log(message)
  // An Error keeps its own stack; any other value is wrapped, and the stack then begins here.
  crashReporter.recordError(error instanceof Error ? error : new Error(message))
}

interface ErrorBoundaryFallbackProps {
  title?: string
  message?: string
  image?: ImageSourcePropType
}

export function ErrorBoundaryFallback({title, message, image}: ErrorBoundaryFallbackProps) {
  const t = useTexts('components.errorBoundary')
  return (
    <View style={[styles.ground, styles.notice]}>
      <Image source={image ?? ERROR_BOUNDARY_NOTIFICATION} resizeMode="contain" style={styles.image} />
      <Text weight="bold" size="medium" align={CENTER}>
        {title ?? t('title')}
      </Text>
      <Text align={CENTER} style={styles.message}>
        {message ?? t('message')}
      </Text>
    </View>
  )
}

interface ErrorBoundaryContainerProps {
  /**
   * Drawn without props, so it has to bring its own words, as the default one does through its
   * translations.
   */
  Fallback?: ComponentType
  children?: ReactNode
}

/** Shows a notice in place of a part of the screen that fails to draw, and reports the failure. */
export class ErrorBoundaryContainer extends Component<ErrorBoundaryContainerProps, {failed: boolean}> {
  override state = {failed: false}

  /**
   * Runs during rendering, so it may only compute the state.
   */
  static getDerivedStateFromError = () => ({failed: true})

  override componentDidCatch(error: unknown) {
    report(error)
    removeLaunchPicture()
  }

  override render() {
    const {Fallback = ErrorBoundaryFallback, children} = this.props
    return this.state.failed ? <Fallback /> : <View style={styles.ground}>{children}</View>
  }
}

const styles = StyleSheet.create({
  ground: {backgroundColor: metrics.colors.paleGrey},
  notice: {
    alignItems: 'center',
    paddingTop: metrics.quadrupleSpacing,
    paddingBottom: isWeb() ? 120 : metrics.quadrupleSpacing,
  },
  image: {marginBottom: metrics.oneAndAHalfSpacing, ...(isWeb() && {width: 50, height: 50})},
  message: {maxWidth: '90%', marginTop: metrics.halfSpacing},
})
