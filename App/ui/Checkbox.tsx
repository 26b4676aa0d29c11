import {Pressable, StyleSheet, View} from 'react-native'
import styled from 'styled-components/native'
import {isWeb} from '@/platform/checks'
import type {CheckboxSpacing, LabelVerticalPosition} from './checkboxNames'
import {type CheckboxPosition, checkboxPosition, labelVerticalPosition, spacing} from './checkboxNames'
import {Image} from './Image'
import {InputError} from './InputError'
import {TICK_WHITE} from './images'
import {pressOnSpace} from './pressOnSpace'
import {Text} from './Text'
import {TextWithLink} from './TextWithLink'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'
import {accessibilityRoles} from './theme/names'

export {checkboxPosition, labelVerticalPosition, spacing}

/** A press this far outside still counts. */
export const HIT_SLOP = {top: 20, bottom: 20, left: 20, right: 20} as const

const Box = styled.View<{$ticked: boolean}>`
  width: ${metrics.checkbox.height}px;
  height: ${metrics.checkbox.height}px;
  align-items: center;
  justify-content: center;
  border-width: 1px;
  border-radius: ${metrics.checkbox.radius}px;
  border-color: ${({$ticked}) => ($ticked ? colors.core.primary : colors.base.greyDark)};
  background-color: ${({$ticked}) => ($ticked ? colors.core.primary : colors.base.white)};
`
/** Raised, so that the first line stands level with the box. */
const Label = styled.View<{$position: CheckboxPosition}>`
  flex-shrink: 1;
  margin-top: -5px;
  margin-left: ${({$position}) => ($position === checkboxPosition.LEFT ? metrics.spacing : 0)}px;
  margin-right: ${({$position}) => ($position === checkboxPosition.RIGHT ? metrics.spacing : 0)}px;
`
const ErrorBox = styled.View`
  margin-left: 30px;
  padding-left: ${metrics.quarterSpacing}px;
`
const tickStyle = {width: 14, height: 10}

export interface CheckboxProps {
  /** May hold links: "||" address "|" label "||". */
  label: string
  accessibilityLabel?: string
  isSelected?: boolean
  onPress?: () => void
  checkboxPosition?: CheckboxPosition
  spacing?: CheckboxSpacing
  labelVerticalPosition?: LabelVerticalPosition
  error?: string
  testID?: string
}

/** A labelled tick box. Its owner keeps what is ticked. */
export function Checkbox({label, isSelected = false, onPress, error, testID, ...props}: CheckboxProps) {
  const position = props.checkboxPosition ?? checkboxPosition.LEFT
  return (
    <>
      <Pressable
        accessible
        accessibilityLabel={props.accessibilityLabel}
        accessibilityRole={accessibilityRoles.CHECKBOX}
        aria-checked={isSelected}
        hitSlop={HIT_SLOP}
        onPress={onPress}
        testID={testID}
        {...pressOnSpace(onPress)}
        style={[styles.row, position === checkboxPosition.RIGHT && styles.reversed]}
      >
        {isWeb() ? <View style={styles.slop} /> : null}
        <Box $ticked={isSelected}>
          <Image source={TICK_WHITE} style={tickStyle} />
        </Box>
        <Label $position={position}>
          <Text>
            <TextWithLink>{label}</TextWithLink>
          </Text>
        </Label>
      </Pressable>
      {error ? (
        <ErrorBox>
          <InputError text={error} />
        </ErrorBox>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start'},
  reversed: {flexDirection: 'row-reverse'},
  // Browsers know no press margin. Above, it stays clear of what the previous row needs.
  slop: {position: 'absolute', top: -metrics.halfSpacing, bottom: -20, left: -20, right: -20},
})
