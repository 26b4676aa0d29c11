import {Children, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {direction as directions, type RadioDirection} from './radioNames'
import {metrics} from './theme/metrics'

export {directions as direction}

interface RadioGroupProps {
  children?: ReactNode
  /** Above and below each button, so neighbours are twice as far apart. */
  spacing?: number
  direction?: RadioDirection
}

/** Radio buttons with even room between them. */
export function RadioGroup({children, spacing = metrics.spacing, direction = directions.COLUMN}: RadioGroupProps) {
  const buttons = Children.toArray(children)
  const inRow = direction === directions.ROW
  return (
    <View accessibilityRole="radiogroup" style={[styles.group, inRow && styles.row]}>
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
