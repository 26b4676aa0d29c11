import {RefreshControl as PullToRefresh} from 'react-native'
import {colors} from '@/ui/theme/colors'
import type {RefreshControl as Control} from './types'

const tint = colors.core.primary

export const RefreshControl: Control = (props) => <PullToRefresh tintColor={tint} colors={[tint]} {...props} />
