import type {ReactNode} from 'react'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {Layout} from '@/ui/Layout'
import {Environment} from './Environment'

/** The whole screen, with the navigators and what lies above them. */
export const App = ({children}: {children: ReactNode}) => (
  <Layout.Full testID="navigationContainer">
    {children}
    <Environment env={EnvironmentConfig.ENV} />
  </Layout.Full>
)
