import type {ImageStyle, StyleProp} from 'react-native'
import styled from 'styled-components/native'
import {useSelector} from '@/core/store/hooks'
import type {RootState} from '@/core/store/types'
import {Image} from '@/ui/Image'
import {metrics} from '@/ui/theme/metrics'
import {ROUTE_NAMES} from '../routeNames'
import {hasUnreadConversations} from '../unread'
import {icons, type TabName} from './tabIcons'

interface TabBarIconProps {
  icon: TabName
  active: boolean
  style?: StyleProp<ImageStyle>
}

const Dot = styled.View<{$right: number}>`
  position: absolute;
  top: 0;
  right: ${({$right}) => $right}px;
  width: 6px;
  height: 6px;
  border-radius: 6px;
  background-color: ${metrics.colors.red};
`

/** A tab's picture. The conversations carry a dot while one of them is unread. */
export function TabBarIcon({icon, active, style}: TabBarIconProps) {
  const isConversations = icon === ROUTE_NAMES.CONVERSATIONS_TAB
  const unread = useSelector((state: RootState) => isConversations && hasUnreadConversations(state))
  return (
    <>
      <Image source={icons[icon][active ? 'active' : 'inactive']} resizeMode="contain" style={style} />
      {unread && <Dot testID="unread" $right={-3} />}
    </>
  )
}
