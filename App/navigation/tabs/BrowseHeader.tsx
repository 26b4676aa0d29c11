import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {BrowseTabs} from '@/discovery/components/BrowseTabs'
import {isAndroid, isIOS} from '@/platform/checks'
import {metrics} from '@/ui/theme/metrics'
import {BrowseButtons} from '../BrowseButtons'
import {DrawerButton} from '../headerOptions'

/** Stands over the browse list: its sections at the left, the ways to elsewhere at the right. */
export function BrowseHeader() {
  const {top} = useSafeAreaInsets()
  return (
    // Android draws apps beneath its status bar.
    <View style={[styles.row, isAndroid() && {paddingTop: top}]}>
      <BrowseButtons>
        <DrawerButton />
      </BrowseButtons>
      <View style={styles.sections}>
        <BrowseTabs />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row-reverse',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: isIOS() ? metrics.browseHeaderHeight : 0,
    backgroundColor: metrics.colors.white,
  },
  sections: {flex: 1},
})
