/*
 * Holds the state that the filter button and the filter sheet share, so that the sheet can tell
 * the bar when it is saving.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {isWeb} from '@/platform/checks'
import {Layout} from '@/ui/Layout'
import {metrics} from '@/ui/theme/metrics'
import {BrowseTabs} from './BrowseTabs'
import {ArticlesFilter} from './filter/ArticlesFilter'
import {Bar} from './filter/Bar'
import {ArticleList} from './list/ArticleList'

/** The browse list with its filters. On phones the header above it holds the tabs. */
export function Articles() {
  const [filterModalVisible, setFilterModalVisible] = useState(false)
  // Kept here because the sheet closes before it saves and draws nothing by then.
  const [isApplying, setIsApplying] = useState(false)
  // Starts from the latest value, so one function serves both to open and to close.
  const toggleFilter = () => setFilterModalVisible((isVisible) => !isVisible)
  return (
    <Layout.Full>
      {isWeb() && (
        <Layout.MaxWidth style={styles.tabs}>
          <BrowseTabs />
        </Layout.MaxWidth>
      )}
      <Bar toggleFilter={toggleFilter} isApplying={isApplying} />
      <ArticleList />
      <ArticlesFilter visible={filterModalVisible} toggle={toggleFilter} onApplying={setIsApplying} />
    </Layout.Full>
  )
}

const styles = StyleSheet.create({tabs: {paddingTop: metrics.halfSpacing}})
