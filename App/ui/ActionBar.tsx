import {Children, type ReactNode} from 'react'
import {View, type ViewStyle} from 'react-native'
import {Layout} from './Layout'
import {metrics} from './theme/metrics'

interface ActionBarProps {
  children?: ReactNode
  /** Spreads the actions, the first at the left end and the last at the right. */
  hasLeftContent?: boolean
  /** Stacks the actions, each across the whole width. */
  newLine?: boolean
}

const ROW: ViewStyle = {minHeight: 42, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end'}
const SPREAD: ViewStyle = {justifyContent: 'space-between'}
const STACK: ViewStyle = {flexDirection: 'column', alignItems: 'stretch', justifyContent: 'center'}

/** A strip of actions across the screen. */
export function ActionBar({children, hasLeftContent = false, newLine = false}: ActionBarProps) {
  const itemStyle = {marginLeft: hasLeftContent || newLine ? 0 : metrics.spacing}
  return (
    <View style={{width: '100%', backgroundColor: metrics.colors.offWhite}}>
      <Layout.MaxWidth style={[ROW, hasLeftContent && SPREAD, newLine && STACK]}>
        {Children.map(children, (action) => action && <View style={itemStyle}>{action}</View>)}
      </Layout.MaxWidth>
    </View>
  )
}
