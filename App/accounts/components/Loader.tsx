/*
 * Lays a centred spinner over its parent while `visible` is true, and renders nothing otherwise.
 */
import {StyleSheet, View} from 'react-native'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {metrics} from '@/ui/theme/metrics'

/** Covers a screen while its request runs. */
export const Loader = ({visible}: {visible: boolean}) =>
  visible ? (
    <View style={styles.cover}>
      <LoadingSpinner size="large" />
    </View>
  ) : null

/**
 * The zIndex keeps the cover above siblings that are rendered after it, such as the form in
 * FormPage.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 200,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: metrics.loader.backgroundColor,
  },
})
