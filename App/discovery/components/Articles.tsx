import {useState} from 'react'
import {isWeb} from '@/platform/checks'
import {Layout} from '@/ui/Layout'
import {BrowseTabs} from './BrowseTabs'
import {Bar} from './filter/Bar'
import {ArticleList} from './list/ArticleList'

/** The browse list with its filters. On phones the header above it holds the tabs. */
export function Articles() {
  const [filterModalVisible, setFilterModalVisible] = useState(false)
  const toggleFilter = () => setFilterModalVisible((isVisible) => !isVisible)
  return (
    <Layout.Full>
      {isWeb() && <BrowseTabs />}
      <Bar toggleFilter={toggleFilter} />
      <ArticleList />
    </Layout.Full>
  )
}
