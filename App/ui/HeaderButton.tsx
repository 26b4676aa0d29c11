import type {ImageSourcePropType} from 'react-native'
import styled from 'styled-components/native'
import {isWeb} from '@/platform/checks'
import {Image} from './Image'
import {Pressable} from './Pressable'
import {Text} from './Text'
import {metrics} from './theme/metrics'
import {type FontColor, type FontWeight, LEFT, RIGHT} from './theme/names'

interface HeaderButtonProps {
  onPress?: () => void
  icon?: ImageSourcePropType
  label?: string
  color?: FontColor
  /** Wins over `color`. */
  hexColor?: string
  weight?: FontWeight
  dot?: boolean
  visible?: boolean
  accessible?: boolean
  accessibilityLabel?: string
  /** The side on which the button keeps its distance. */
  align?: typeof LEFT | typeof RIGHT
}

const Surface = styled(Pressable)<{$align?: string}>`
  justify-content: center;
  align-items: center;
  padding: ${metrics.halfSpacing}px;
  margin-left: ${({$align}) => ($align === LEFT ? metrics.halfSpacing : 0)}px;
  margin-right: ${({$align}) => ($align === RIGHT ? metrics.halfSpacing : 0)}px;
  background-color: ${metrics.colors.white};
  border-radius: 100px;
`

const Dot = styled.View`
  position: absolute;
  top: 7px;
  right: 10px;
  z-index: 1;
  width: 7px;
  height: 7px;
  border-radius: 4px;
  background-color: ${metrics.colors.red};
`

const iconStyle = isWeb() ? {width: 24, height: 24} : undefined

/** A round white button of a navigation header. */
export function HeaderButton({visible = true, color = 'black', weight = 'family', ...props}: HeaderButtonProps) {
  if (visible !== true) return null
  return (
    <Surface
      $align={props.align}
      onPress={props.onPress}
      accessible={props.accessible}
      accessibilityLabel={props.accessibilityLabel}
      hitSlop={metrics.quarterSpacing}
    >
      {props.label ? (
        <Text size="medium" color={color} hexColor={props.hexColor} weight={weight}>
          {props.label}
        </Text>
      ) : null}
      {props.dot && <Dot testID="dot" />}
      {props.icon ? <Image source={props.icon} resizeMode="contain" style={iconStyle} /> : null}
    </Surface>
  )
}
