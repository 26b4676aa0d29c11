import '@/core/i18n/i18n'
import {type ReactNode, Suspense} from 'react'
import {Provider} from 'react-redux'
import type {Store} from 'redux'
import {PersistGate} from 'redux-persist/integration/react'
import {useTranslator} from '@/core/i18n/t'
import {persistor, store} from '@/core/store/store'
import {useAwaitedCode} from '@/navigation/useAwaitedCode'
import {ActionSheetHost} from '@/platform/actionSheet'
import {AlertHost} from '@/platform/alert'
import {KeyboardToolbarHost} from '@/platform/keyboardToolbar'
import {PlatformRoot} from '@/platform/runtime'
import {Toast} from '@/ui/Toast'
import {Main} from './Main'
import {RootBoundary} from './RootBoundary'

/**
 * The texts finish loading above everything else: a tree that waits during its first draw is thrown away and made
 * again, and would start the app twice.
 */
function Texts({children}: {children: ReactNode}) {
  useTranslator()
  return children
}

/** A stored session is read back together with its code. */
function ReadingBack() {
  useAwaitedCode(true)
  return null
}

/** The root of the app: nothing shows before the texts and the stored state are there. */
export const MainContainer = () => (
  <Suspense fallback={null}>
    <Texts>
      <PlatformRoot>
        <Provider store={store as Store}>
          <PersistGate persistor={persistor} loading={<ReadingBack />}>
            <RootBoundary>
              <Main />
            </RootBoundary>
            <Toast />
            <AlertHost />
            <ActionSheetHost />
            <KeyboardToolbarHost />
          </PersistGate>
        </Provider>
      </PlatformRoot>
    </Texts>
  </Suspense>
)
