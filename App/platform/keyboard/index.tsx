import {type ComponentProps, createContext, type ReactNode, type Ref, useContext, useMemo, useState} from 'react'
import {type ScrollView, StyleSheet} from 'react-native'
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardStickyView,
} from 'react-native-keyboard-controller'
import {useWindowInsets} from '@/ui/SafeArea'
import {metrics} from '@/ui/theme/metrics'
import {useToolbarHeight} from '../keyboardToolbar'

interface Area {
  /** What rises with the keyboard covers as much above it. */
  footHeight: number
  setFootHeight?: (height: number) => void
  /** The screen itself makes room, so its parts must not do so again. */
  endsAtKeyboard?: boolean
}

const AreaContext = createContext<Area>({footHeight: 0})
const ENDING_AT_KEYBOARD: Area = {footHeight: 0, endsAtKeyboard: true}

/** Surrounds a `KeyboardScroll` and the `KeyboardFoot` below it. */
export function FormArea({children}: {children: ReactNode}) {
  const [footHeight, setFootHeight] = useState(0)
  const area = useMemo(() => ({footHeight, setFootHeight}), [footHeight])
  return <AreaContext value={area}>{children}</AreaContext>
}

/** Brings the field in use into sight above the keyboard. */
export function KeyboardScroll({ref, ...props}: ComponentProps<typeof ScrollView>) {
  const {footHeight, endsAtKeyboard} = useContext(AreaContext)
  const toolbarHeight = useToolbarHeight()
  return (
    <KeyboardAwareScrollView
      enabled={!endsAtKeyboard}
      extraKeyboardSpace={toolbarHeight}
      bottomOffset={footHeight + toolbarHeight + metrics.spacing}
      {...props}
      ref={ref as Ref<KeyboardAwareScrollViewRef>}
    />
  )
}

/** Stands below a form, and rises with the keyboard. */
export function KeyboardFoot({children}: {children: ReactNode}) {
  const {setFootHeight} = useContext(AreaContext)
  const toolbarHeight = useToolbarHeight()
  // The keyboard covers the phone's own bar, which the foot stands clear of.
  const {bottom} = useWindowInsets()
  return (
    <KeyboardStickyView
      offset={{opened: bottom - toolbarHeight}}
      onLayout={({nativeEvent}) => setFootHeight?.(nativeEvent.layout.height)}
      style={styles.foot}
    >
      {children}
    </KeyboardStickyView>
  )
}

interface EndAtKeyboardProps {
  /** Of the header above. */
  headerHeight?: number
  children: ReactNode
}

/** Gives up the room that the keyboard takes. */
export const EndAtKeyboard = ({headerHeight, children}: EndAtKeyboardProps) => (
  <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={headerHeight} style={styles.full}>
    <AreaContext value={ENDING_AT_KEYBOARD}>{children}</AreaContext>
  </KeyboardAvoidingView>
)

const styles = StyleSheet.create({
  full: {flex: 1},
  foot: {backgroundColor: metrics.colors.white},
})
