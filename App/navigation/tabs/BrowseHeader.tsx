import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useSelector} from 'react-redux'
import styled from 'styled-components/native'
import {useTranslator} from '@/core/i18n/t'
import {BrowseTabs} from '@/discovery/components/BrowseTabs'
import {isAndroid, isIOS} from '@/platform/checks'
import {HeaderButton} from '@/ui/HeaderButton'
import {HeaderButtons} from '@/ui/HeaderButtons'
import {ICON_ARTICLES_MAP_BLACK, ICON_SEARCH_BLACK, NOTIFICATION_BELL} from '@/ui/images'
import {metrics} from '@/ui/theme/metrics'
import {DrawerButton} from '../headerOptions'
import {redirectToArticleSearch, redirectToMapAll} from '../redirects/articles'
import {redirectToActivityStream} from '../redirects/community'
import {hasUnreadActivity} from '../unread'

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
  const {t} = useTranslator()
  const unread = useSelector(hasUnreadActivity)
  const {top} = useSafeAreaInsets()
  return (
    // Android draws apps beneath its status bar.
    <Row style={isAndroid() && {paddingTop: top}}>
      <HeaderButtons>
        <HeaderButton
          icon={NOTIFICATION_BELL}
          dot={unread}
          accessible
          accessibilityLabel={t('scenes.activityStream.title')}
          onPress={() => redirectToActivityStream()}
        />
        <HeaderButton
          icon={ICON_SEARCH_BLACK}
          accessible
          accessibilityLabel={t('components.search.icon.accessibilityLabel')}
          onPress={() => redirectToArticleSearch()}
        />
        <HeaderButton
          icon={ICON_ARTICLES_MAP_BLACK}
          accessible
          accessibilityLabel={t('components.map.icon.accessibilityLabel')}
          onPress={() => redirectToMapAll()}
        />
        <DrawerButton />
      </HeaderButtons>
      <Sections>
        <BrowseTabs />
      </Sections>
    </Row>
  )
}
