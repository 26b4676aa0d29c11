import {StyleSheet, View} from 'react-native'
import {OFFLINE} from '@/core/api/errors'
import {useRecovery} from '@/core/api/recovery'
import {useTranslator} from '@/core/i18n/t'
import {Button} from './Button'
import {Text} from './Text'
import {metrics} from './theme/metrics'

interface LoadFailureProps {
  /** The kind of the failure. */
  reason?: string
  onRetry: () => void
}

/** Stands where a list or a record is missing because it could not be loaded, until there is hope for another try. */
export function LoadFailure({reason, onRetry}: LoadFailureProps) {
  const {t} = useTranslator()
  useRecovery(true, onRetry)
  return (
    <View accessibilityRole="alert" style={styles.notice}>
      <Text align="center" color="grey">
        {t(reason === OFFLINE ? 'global.error.offline' : 'global.error.tryAgain')}
      </Text>
      <Button variant="secondary" size="small" alignSelf="center" onPress={onRetry}>
        {t('components.loadFailure.retry')}
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  notice: {gap: metrics.spacing, paddingVertical: metrics.doubleSpacing, paddingHorizontal: metrics.spacing},
})
