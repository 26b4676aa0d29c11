import {type ReactElement, type ReactNode, Suspense, useEffect, useState} from 'react'
import {ActivityIndicator} from 'react-native'
import {ErrorBoundaryContainer, ErrorBoundaryFallback} from '@/ui/ErrorBoundary'
import {Layout} from '@/ui/Layout'
import {metrics} from '@/ui/theme/metrics'
import {ReadableColumn} from './ReadableColumn'

const PATIENCE = 300

/** A screen's code mostly arrives at once; only a slow connection gets to see the spinner. */
function Loading() {
  const [slow, setSlow] = useState(false)
  useEffect(() => {
    const timer = setTimeout(setSlow, PATIENCE, true)
    return () => clearTimeout(timer)
  }, [])
  return <Layout.Center>{slow && <ActivityIndicator color={metrics.loader.color} />}</Layout.Center>
}

/** A screen that fails to draw must not take the others with it. */
class ScreenBoundary extends ErrorBoundaryContainer {
  override render() {
    return this.state.failed ? <ErrorBoundaryFallback /> : (this.props.children as ReactElement)
  }
}

interface ScreenLayoutProps {
  children: ReactNode
}

/** Surrounds every screen, whose code may still have to load. */
export const ScreenLayout = ({children}: ScreenLayoutProps) => (
  <ScreenBoundary>
    <Suspense fallback={<Loading />}>{children}</Suspense>
  </ScreenBoundary>
)

/** For screens that are read rather than looked over: on wide windows their lines stay short. */
export const PageLayout = ({children}: ScreenLayoutProps) => (
  <ScreenLayout>
    <ReadableColumn>{children}</ReadableColumn>
  </ScreenLayout>
)
