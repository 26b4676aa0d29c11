import {View} from 'react-native'
import {GestureDetector, usePanGesture} from 'react-native-gesture-handler'
import type {DraggableProps} from './types'

const HOLD_MILLISECONDS = 250
/** A finger that has moved so far up or down before scrolls. */
const SLACK: [number, number] = [-10, 10]

/** Something that can be dragged sideways. */
export function Draggable({atOnce, onStart, onMove, onEnd, children}: DraggableProps) {
  const pan = usePanGesture({
    disableReanimated: true,
    activateAfterLongPress: atOnce ? undefined : HOLD_MILLISECONDS,
    activeOffsetX: atOnce ? SLACK : undefined,
    failOffsetY: atOnce ? SLACK : undefined,
    onActivate: onStart,
    onUpdate: ({translationX}) => onMove(translationX),
    onDeactivate: onEnd,
  })
  return (
    <GestureDetector gesture={pan}>
      <View>{children}</View>
    </GestureDetector>
  )
}
