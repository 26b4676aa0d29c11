import {useIsFocused} from '@react-navigation/native'
import {type ReactElement, type ReactNode, Suspense, useEffect} from 'react'
import {removeLaunchPicture} from '@/platform/launchPicture'
import {ErrorBoundaryContainer, ErrorBoundaryFallback} from '@/ui/ErrorBoundary'
import {Layout} from '@/ui/Layout'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {OnlyInFront} from './OnlyInFront'
import {Patient} from './Patient'
import {ReadableColumn} from './ReadableColumn'
import {goBack} from './redirects/redirect'
import {useAwaitedCode} from './useAwaitedCode'

function Loading() {
  useAwaitedCode(useIsFocused(), goBack)
  return (
    <Layout.Center>
      <Patient>
        <LoadingSpinner />
      </Patient>
    </Layout.Center>
  )
}

/** A screen that fails to draw must not take the others with it. */
export class ScreenBoundary extends ErrorBoundaryContainer {
  override render() {
    const {Fallback = ErrorBoundaryFallback, children} = this.props
    return this.state.failed ? <Fallback /> : (children as ReactElement)
  }
}

function Arrival() {
  useEffect(() => void removeLaunchPicture(), [])
  return null
}

interface ScreenLayoutProps {
  children: ReactNode
}

/** Surrounds every screen, whose code may still have to load. */
export const ScreenLayout = ({children}: ScreenLayoutProps) => (
  <OnlyInFront>
    <ScreenBoundary>
      <Suspense fallback={<Loading />}>
        {children}
        <Arrival />
      </Suspense>
    </ScreenBoundary>
  </OnlyInFront>
)

/** For screens that are read rather than looked over: on wide windows their lines stay short. */
export const PageLayout = ({children}: ScreenLayoutProps) => (
  <ScreenLayout>
    <ReadableColumn>{children}</ReadableColumn>
  </ScreenLayout>
)
