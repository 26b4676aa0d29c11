import {View} from 'react-native'
import {GestureDetector, usePanGesture} from 'react-native-gesture-handler'
import type {DraggableProps} from './types'

const HOLD_MILLISECONDS = 250

/** Something that can be dragged sideways. */
export function Draggable({onStart, onMove, onEnd, children}: DraggableProps) {
  const pan = usePanGesture({
    disableReanimated: true,
    activateAfterLongPress: HOLD_MILLISECONDS,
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
