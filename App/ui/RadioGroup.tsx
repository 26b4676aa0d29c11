import {Children, cloneElement, isValidElement, type ReactElement, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {chooseByArrows} from './keyboard'
import {direction as directions, type RadioDirection} from './radioNames'
import {metrics} from './theme/metrics'

export {directions as direction}

/** The keyboard reaches a group at its chosen button and goes on with the arrows. */
function withOneStop(buttons: ReactNode[]) {
  const isButton = (button: ReactNode): button is ReactElement<{isSelected?: boolean; tabIndex?: 0 | -1}> =>
    isValidElement<object>(button) && 'label' in button.props
  const stop = buttons.find((button) => isButton(button) && button.props.isSelected) ?? buttons.find(isButton)
  return buttons.map((button) =>
    isButton(button) ? cloneElement(button, {tabIndex: button === stop ? 0 : -1}) : button,
  )
}

interface RadioGroupProps {
  children?: ReactNode
  /** Above and below each button, so neighbours are twice as far apart. */
  spacing?: number
  direction?: RadioDirection
  /** What the buttons choose. */
  accessibilityLabel?: string
}

/** Radio buttons with even room between them. */
export function RadioGroup({children, accessibilityLabel, ...look}: RadioGroupProps) {
  const {spacing = metrics.spacing, direction = directions.COLUMN} = look
  const buttons = withOneStop(Children.toArray(children))
  const inRow = direction === directions.ROW
  return (
    <View
      {...chooseByArrows}
      accessibilityRole="radiogroup"
      accessibilityLabel={accessibilityLabel}
      style={[styles.group, inRow && styles.row]}
    >
      {buttons.map((button, index) => {
        const before = index === 0 ? 0 : spacing
        const after = index === buttons.length - 1 ? 0 : spacing
        const margins = inRow ? {marginLeft: before, marginRight: after} : {marginTop: before, marginBottom: after}
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: only the place of a button decides its margins.
          <View key={index} style={margins}>
            {button}
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  group: {padding: metrics.spacing},
  row: {flexDirection: 'row', flexWrap: 'wrap'},
})
