import {RefreshControl as PullToRefresh} from 'react-native'
import {colors} from '@/ui/theme/colors'
import type {RefreshControlProps} from './types'

const tint = colors.core.primary

/** Pulling down reloads. Goes into the `refreshControl` of a list or a scroll view. */
export const RefreshControl = (props: RefreshControlProps) => (
  <PullToRefresh tintColor={tint} colors={[tint]} {...props} />
)
