import {isWeb} from '@/platform/checks'
import {Layout} from '@/ui/Layout'
import {BrowseTabs} from '../components/BrowseTabs'

/** The home of the app: what the neighbours share. */
export function Browse() {
  return <Layout.Full>{isWeb() && <BrowseTabs />}</Layout.Full>
}
