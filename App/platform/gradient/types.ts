import type {ViewProps} from 'react-native'

export type GradientProps = ViewProps & {
  /** From the start to the end; at least two. */
  colors: readonly [string, string, ...string[]]
  /** Runs from left to right instead of from top to bottom. */
  horizontal?: boolean
}
