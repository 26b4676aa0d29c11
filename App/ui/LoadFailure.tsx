import {StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import type {RootState} from '@/core/store/types'
import {Button} from './Button'
import {Text} from './Text'
import {metrics} from './theme/metrics'

/** Stands where a list or a record is missing because it could not be loaded. */
export function LoadFailure({onRetry}: {onRetry: () => void}) {
  const {t} = useTranslator()
  const isConnected = useSelector(({app}: RootState) => app.isConnected)
  return (
    <View accessibilityRole="alert" style={styles.notice}>
      <Text align="center" color="grey">
        {t(isConnected ? 'global.error.tryAgain' : 'global.error.offline')}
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
