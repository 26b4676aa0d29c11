import {ActivityIndicator, type ActivityIndicatorProps} from 'react-native'
import {t} from '@/core/i18n/t'
import {metrics} from './theme/metrics'

export type LoadingSpinnerProps = Pick<ActivityIndicatorProps, 'color' | 'size' | 'style'>

export function LoadingSpinner({color = metrics.loader.color, size, style}: LoadingSpinnerProps) {
  return (
    <ActivityIndicator
      // Texts may still be loading, too, and a spinner waits for nothing.
      accessibilityLabel={t('components.loadingSpinner.label')}
      color={color}
      size={size}
      style={style}
      testID="loadingSpinner"
    />
  )
}
