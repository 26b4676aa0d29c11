import {useSafeAreaInsets} from 'react-native-safe-area-context'
import styled from 'styled-components/native'
import {BrowseTabs} from '@/discovery/components/BrowseTabs'
import {isAndroid, isIOS} from '@/platform/checks'
import {metrics} from '@/ui/theme/metrics'
import {BrowseButtons} from '../BrowseButtons'
import {DrawerButton} from '../headerOptions'

const Row = styled.View`
  flex-flow: row-reverse wrap;
  align-items: center;
  justify-content: space-between;
  padding-top: ${isIOS() ? metrics.browseHeaderHeight : 0}px;
  background-color: ${metrics.colors.white};
`
const Sections = styled.View`
  flex: 1;
`

/** Stands over the browse list: its sections at the left, the ways to elsewhere at the right. */
export function BrowseHeader() {
  const {top} = useSafeAreaInsets()
  return (
    // Android draws apps beneath its status bar.
    <Row style={isAndroid() && {paddingTop: top}}>
      <BrowseButtons>
        <DrawerButton />
      </BrowseButtons>
      <Sections>
        <BrowseTabs />
      </Sections>
    </Row>
  )
}
