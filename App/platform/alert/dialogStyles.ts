/*
 * Lays out the alert as a centred card at most 400 wide. The words may shrink inside it, so a long
 * message scrolls and the buttons stay in view. The stacked style is laid over the row of buttons
 * and turns it into a column.
 */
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
    flexShrink: 1,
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
  words: {flexGrow: 0, flexShrink: 1},
  stacked: {flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch'},
})
