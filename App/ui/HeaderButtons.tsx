import type {ReactNode} from 'react'
import {Layout} from './Layout'

/** The buttons at the right of a navigation header, in one row. */
export const HeaderButtons = ({children}: {children?: ReactNode}) => (
  <Layout.Inline align="center">{children}</Layout.Inline>
)
