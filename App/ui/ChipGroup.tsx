import {type ComponentRef, createContext, type ReactNode, useEffect, useMemo, useRef} from 'react'
import {type LayoutChangeEvent, type LayoutRectangle, type ScrollView, StyleSheet, View} from 'react-native'
import {prefersReducedMotion} from '@/platform/reducedMotion'
import {SideScroll} from './SideScroll'
import {metrics} from './theme/metrics'

/** Hears from the active chip where it stands. */
export const ActiveChipLayout = createContext<((event: LayoutChangeEvent) => void) | undefined>(undefined)

interface ChipGroupProps {
  children?: ReactNode
  /** Lets the row scroll sideways when its chips do not fit. It begins where the active one can be seen. */
  scroll?: boolean
  /** Scrolls back to the first chip whenever this turns true. */
  shouldResetToStart?: boolean
}

export function ChipGroup({children, scroll, shouldResetToStart}: ChipGroupProps) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  useEffect(() => {
    if (shouldResetToStart) list.current?.scrollTo({x: 0, animated: !prefersReducedMotion()})
  }, [shouldResetToStart])
  const {onActiveLayout, onRowLayout} = useMemo(() => revealActive(list), [])

  const chips = <View style={styles.chips}>{children}</View>
  if (!scroll) return chips
  return (
    <ActiveChipLayout value={onActiveLayout}>
      <SideScroll ref={list} onLayout={onRowLayout}>
        {chips}
      </SideScroll>
    </ActiveChipLayout>
  )
}

/** The row and its chips are laid out in no certain order. */
function revealActive(list: {current: ComponentRef<typeof ScrollView> | null}) {
  let row: LayoutRectangle | undefined
  let chip: LayoutRectangle | undefined
  const reveal = () => {
    // Behind another screen, browsers give the row no width.
    if (!row?.width || !chip) return
    const hidden = chip.x + chip.width + 2 * metrics.spacing - row.width
    if (hidden > 0) list.current?.scrollTo({x: hidden, animated: false})
  }
  return {
    onRowLayout: ({nativeEvent}: LayoutChangeEvent) => {
      row = nativeEvent.layout
      reveal()
    },
    onActiveLayout: ({nativeEvent}: LayoutChangeEvent) => {
      chip = nativeEvent.layout
      reveal()
    },
  }
}

const styles = StyleSheet.create({
  // With the margin of the chips themselves, the first one stands at the edge of everything else.
  chips: {flexDirection: 'row', marginHorizontal: metrics.spacing - metrics.quarterSpacing},
})
