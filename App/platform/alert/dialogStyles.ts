import {StyleSheet} from 'react-native'
import {metrics} from '@/ui/theme/metrics'

export const dialogStyles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: metrics.oneAndAHalfSpacing,
    backgroundColor: metrics.colors.backdrop.light,
  },
  card: {
    width: '100%',
    maxWidth: 400,
    padding: metrics.oneAndAHalfSpacing,
    borderRadius: metrics.borderRadius.large,
    backgroundColor: metrics.colors.white,
  },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: metrics.halfSpacing,
    marginTop: metrics.oneAndAHalfSpacing,
  },
  stacked: {flexDirection: 'column', alignItems: 'stretch'},
})
