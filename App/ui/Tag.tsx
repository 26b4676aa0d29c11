import type {ReactNode} from 'react'
import type {ImageSourcePropType} from 'react-native'
import styled from 'styled-components/native'
import {isWeb} from '@/platform/checks'
import {Image} from './Image'
import {CALENDAR, CLOCK, ID_ICON, LOCATION, LOCATION_PINK, LOCATION_WHITE, TAG, WANTED} from './images'
import {Text} from './Text'
import {type ColorName, metrics, namedColor} from './theme/metrics'
import type {FontColor, FontWeight} from './theme/names'

const icons = {
  locationGrey: LOCATION,
  locationPink: LOCATION_PINK,
  locationWhite: LOCATION_WHITE,
  tag: TAG,
  clock: CLOCK,
  calendar: CALENDAR,
  wanted: WANTED,
  id: ID_ICON,
} satisfies Record<string, ImageSourcePropType>

export type TagIcon = keyof typeof icons

interface TagProps {
  children?: ReactNode
  icon?: TagIcon
  color?: FontColor
  /** Wins over `color`. */
  hexColor?: string
  weight?: FontWeight
  uppercase?: boolean
  underline?: boolean
  /** Without the space that keeps tags apart which stand side by side. */
  flush?: boolean
  backgroundColor?: ColorName
  rounded?: boolean
  opaque?: boolean
}

const Row = styled.View<{$flush?: boolean; $background: string; $rounded?: boolean; $opaque?: boolean}>`
  flex-direction: row;
  align-items: center;
  margin-right: ${({$flush}) => ($flush ? 0 : metrics.halfSpacing)}px;
  background-color: ${({$background}) => $background};
  border-radius: ${({$rounded}) => ($rounded ? metrics.borderRadius.normal : 0)}px;
  padding: ${({$rounded}) => ($rounded ? `${metrics.eighthSpacing}px ${metrics.quarterSpacing}px` : '0px')};
  opacity: ${({$opaque}) => ($opaque ? 0.7 : 1)};
`

const iconStyle = {marginRight: metrics.eighthSpacing, ...(isWeb() && {width: 12, height: 12})}
const textStyle = {letterSpacing: metrics.letterSpacing.small, flexShrink: 1}

/** A small label on one line, such as a distance or a time. */
export function Tag({children, icon, color = 'grey', weight = 'family', ...props}: TagProps) {
  const picture = icon && icons[icon]
  return (
    <Row
      $flush={props.flush}
      $background={namedColor(props.backgroundColor)}
      $rounded={props.rounded}
      $opaque={props.opaque}
    >
      {picture && <Image source={picture} resizeMode="contain" style={iconStyle} />}
      <Text
        size="xsmall"
        color={color}
        hexColor={props.hexColor}
        weight={weight}
        uppercase={props.uppercase}
        underline={props.underline}
        numberOfLines={1}
        maxFontSizeMultiplier={1}
        style={textStyle}
      >
        {children}
      </Text>
    </Row>
  )
}
