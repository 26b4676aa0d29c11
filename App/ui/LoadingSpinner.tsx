import {ActivityIndicator, type ActivityIndicatorProps} from 'react-native'
import {metrics} from './theme/metrics'

export type LoadingSpinnerProps = Pick<ActivityIndicatorProps, 'color' | 'size' | 'style'>

export function LoadingSpinner({color = metrics.loader.color, size, style}: LoadingSpinnerProps) {
  return <ActivityIndicator color={color} size={size} style={style} testID="loadingSpinner" />
}
