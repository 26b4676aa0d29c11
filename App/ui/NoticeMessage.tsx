import type {ImageSourcePropType} from 'react-native'
import styled from 'styled-components/native'
import {isWeb} from '@/platform/checks'
import {Image} from './Image'
import {Text} from './Text'
import {metrics} from './theme/metrics'

interface NoticeMessageProps {
  icon: ImageSourcePropType
  text: string
  color?: string
  backgroundColor?: string
  isVisible?: boolean
}

const Box = styled.View<{$background: string}>`
  flex-direction: row;
  align-items: center;
  align-self: ${isWeb() ? 'flex-start' : 'auto'};
  margin: ${metrics.halfSpacing}px 0;
  padding: ${metrics.threeQuarterSpacing}px;
  border-radius: ${metrics.borderRadius.normal}px;
  background-color: ${({$background}) => $background};
`

const iconSize = isWeb() ? 18 : 25
const iconStyle = {width: iconSize, height: iconSize, marginRight: metrics.halfSpacing}

/** A notice line, such as what keeps a form from being sent. */
export function NoticeMessage({
  icon,
  text,
  color = metrics.colors.black,
  backgroundColor = metrics.colors.white,
  isVisible = true,
}: NoticeMessageProps) {
  if (!isVisible) return null
  return (
    <Box $background={backgroundColor} accessibilityLiveRegion="polite">
      <Image source={icon} resizeMode="contain" style={iconStyle} />
      <Text size="small" hexColor={color} style={{flex: 1}}>
        {text}
      </Text>
    </Box>
  )
}
