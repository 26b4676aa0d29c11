import {HeaderHeightContext} from '@react-navigation/elements'
import {createContext, type ReactNode, useContext} from 'react'
import {StyleSheet, View, type ViewProps} from 'react-native'
import {type EdgeInsets, SafeAreaInsetsContext} from 'react-native-safe-area-context'

type Edge = keyof EdgeInsets

const NO_INSETS: EdgeInsets = {top: 0, right: 0, bottom: 0, left: 0}
const ALL_EDGES: readonly Edge[] = ['top', 'right', 'bottom', 'left']

/** The edges of the window that something around a view keeps clear already. */
const KeptClear = createContext<readonly Edge[]>([])

/** How far the phone's own bars and its notch reach into the window. */
export const useWindowInsets = () => useContext(SafeAreaInsetsContext) ?? NO_INSETS

/** The same for a view that would otherwise reach the edges. What is around it may have kept clear of them already. */
export function useInsets(): EdgeInsets {
  const insets = {...useWindowInsets()}
  const keptClear = useContext(KeptClear)
  const hasHeader = Boolean(useContext(HeaderHeightContext))
  for (const edge of keptClear) insets[edge] = 0
  if (hasHeader) insets.top = 0
  return insets
}

interface ClearOfProps {
  edges: readonly Edge[]
  children: ReactNode
}

/** For what stands between its children and an edge, such as the tab bar. */
export const ClearOf = ({edges, children}: ClearOfProps) => (
  <KeptClear value={[...useContext(KeptClear), ...edges]}>{children}</KeptClear>
)

/** Fills its parent, and keeps what it holds clear of the phone's own bars and its notch. */
export function SafeArea({edges = ALL_EDGES, style, ...props}: ViewProps & {edges?: readonly Edge[]}) {
  const insets = useInsets()
  const padding = {
    paddingTop: edges.includes('top') ? insets.top : 0,
    paddingRight: edges.includes('right') ? insets.right : 0,
    paddingBottom: edges.includes('bottom') ? insets.bottom : 0,
    paddingLeft: edges.includes('left') ? insets.left : 0,
  }
  return (
    <ClearOf edges={edges}>
      <View {...props} style={[styles.full, style, padding]} />
    </ClearOf>
  )
}

/** Stands at the end of something that reaches the edge, and takes the room of the phone's own bar there. */
export function Clearance({edge}: {edge: 'top' | 'bottom'}) {
  const height = useInsets()[edge]
  return height > 0 ? <View style={{height}} /> : null
}

/** A window over the app reaches all edges, whatever it was opened from. */
export const WholeWindow = ({children}: {children: ReactNode}) => (
  <HeaderHeightContext value={undefined}>
    <KeptClear value={[]}>{children}</KeptClear>
  </HeaderHeightContext>
)

const styles = StyleSheet.create({full: {flex: 1}})
