/*
 * Lays out the top row of the browse screen and keeps it clear of the system's bars by padding it
 * with the safe area's insets.
 */
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {BrowseTabs} from '@/discovery/components/BrowseTabs'
import {isIOS} from '@/platform/checks'
import {metrics} from '@/ui/theme/metrics'
import {BrowseButtons} from '../BrowseButtons'
import {DrawerButton} from '../headerOptions'

/** Stands over the browse list: its sections at the left, the ways to elsewhere at the right. */
export function BrowseHeader() {
  const {top, left, right} = useSafeAreaInsets()
  // On iOS the padding never falls below the header height from the metrics, even with a top inset
  // of 0; elsewhere the inset counts alone.
  const paddingTop = isIOS() ? Math.max(top, metrics.browseHeaderHeight) : top
  return (
    <View style={[styles.row, {paddingTop, paddingLeft: left, paddingRight: right}]}>
      <BrowseButtons>
        <DrawerButton />
      </BrowseButtons>
      <View style={styles.sections}>
        <BrowseTabs />
      </View>
    </View>
  )
}

/**
 * The reversed row puts the buttons, which come first in the tree, at the right.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row-reverse',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: metrics.colors.white,
  },
  sections: {flex: 1},
})
