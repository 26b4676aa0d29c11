/*
 * Draws a row of tabs and the content of the current one below. The bar holds the current number
 * and clones its children to give each its state, its press handler and its place in the
 * keyboard's order. A press changes that number first, then tells the bar's owner and then the tab
 * itself.
 */
import {Children, cloneElement, isValidElement, memo, type ReactElement, type ReactNode, useState} from 'react'
import {Pressable, View, type ViewStyle} from 'react-native'
import {isIOS} from '@/platform/checks'
import {ringInside} from './focusRing'
import {Image} from './Image'
import {ICON_CONVERSATIONS, ICON_CONVERSATIONS_ACTIVE, ICON_FOOD, ICON_FOOD_ACTIVE} from './images'
import {chooseByArrows, pressOnSpace} from './keyboard'
import {Layout} from './Layout'
import type {Picture} from './picture'
import {Text} from './Text'
import {colors} from './theme/colors'
import {metrics} from './theme/metrics'

const icons = {
  free: {active: ICON_FOOD_ACTIVE, inactive: ICON_FOOD},
  conversations: {active: ICON_CONVERSATIONS_ACTIVE, inactive: ICON_CONVERSATIONS},
}

const pictures = (icon: NonNullable<TabProps['icon']>) => (typeof icon === 'string' ? icons[icon] : icon)

interface TabProps {
  /** The label. */
  children: string
  /** What the bar shows below itself while this tab is the current one. */
  content?: ReactNode
  icon?: keyof typeof icons | {active: Picture; inactive: Picture}
  /**
   * Runs at each press, even when this tab is the current one already.
   */
  onSelect?: () => void
  small?: boolean
  /** Set by the bar, as is `onPress`. */
  active?: boolean
  onPress?: () => void
  tabIndex?: 0 | -1
}

const {primary} = colors.core
const {white, black, greyDark} = colors.base

const tabStyles = {
  regular: {flex: 1, alignItems: 'center', justifyContent: 'center', borderBottomWidth: 4},
  small: {alignItems: 'flex-start', marginRight: 36, borderBottomWidth: 3},
} satisfies Record<string, ViewStyle>

const iconStyle = {width: 26, height: 26, marginBottom: metrics.quarterSpacing}

/**
 * The bottom border is there in both states, in white while the tab is inactive, so selecting a
 * tab changes colours and does not move the label.
 */
export const Tab = memo(function Tab({children, icon, small = false, active = false, ...press}: TabProps) {
  const inactiveColor = small ? greyDark : black
  return (
    <Pressable
      {...ringInside}
      accessibilityRole="tab"
      aria-selected={active}
      {...press}
      {...pressOnSpace(press.onPress)}
      style={[small ? tabStyles.small : tabStyles.regular, {borderBottomColor: active ? primary : white}]}
    >
      {icon && <Image source={pictures(icon)[active ? 'active' : 'inactive']} resizeMode="contain" style={iconStyle} />}
      <Text
        size={small ? 'normal' : 'small'}
        weight={small ? 'bold' : 'medium'}
        hexColor={active ? primary : inactiveColor}
        style={small && {marginBottom: metrics.halfSpacing}}
      >
        {children}
      </Text>
    </Pressable>
  )
})

interface TabBarProps {
  /** `Tab` elements, numbered from 0. */
  children: ReactNode
  /** The tab to select at first, and again whenever this changes. */
  tab?: number
  /**
   * Shapes the bar alone. The tabs are not handed it and need a `small` of their own.
   */
  small?: boolean
  /**
   * Called for presses, not when a new `tab` moves the selection.
   */
  setActiveTab?: (tab: number) => void
}

function barStyle(small: boolean): ViewStyle {
  return {
    zIndex: 1,
    backgroundColor: white,
    ...metrics.shadow.default,
    ...(isIOS() && {shadowOffset: {width: 0, height: small ? 12 : 0}}),
    ...(small ? {paddingHorizontal: metrics.oneAndAHalfSpacing} : {height: 65}),
  }
}

/** A row of tabs with the content of the current one below it. */
export function TabBar({children, tab = 0, small = false, setActiveTab}: TabBarProps) {
  const [current, setCurrent] = useState(tab)
  const [asked, setAsked] = useState(tab)
  // `asked` is the last number from outside. While it stays 0, a press on tab 1 holds through
  // further renders; when `tab` itself changes, it overrules the press.
  if (asked !== tab) {
    setAsked(tab)
    setCurrent(tab)
  }

  // False for a number such as 7 with two tabs. The first tab then takes the keyboard's place, or
  // the keyboard could not enter the bar.
  const hasCurrent = current < Children.count(children)
  let content: ReactNode = null
  // A child that is null or false still takes a number, so a tab left out by a condition does not
  // shift those after it. The loop also fills `content`, so it must run before the return.
  const tabs = Children.map(children, (child, index) => {
    if (!isValidElement(child)) return null
    const element = child as ReactElement<TabProps>
    const active = index === current
    if (active) content = element.props.content
    const onPress = () => {
      setCurrent(index)
      setActiveTab?.(index)
      element.props.onSelect?.()
    }
    // The keyboard reaches the bar at one tab and goes on with the arrows.
    const tabIndex = active || (!hasCurrent && index === 0) ? 0 : -1
    // These three replace what the child had, so an `onPress` set on a tab is lost; `onSelect` is
    // the one to use.
    return cloneElement(element, {active, onPress, tabIndex})
  })

  return (
    <>
      <View style={barStyle(small)}>
        <Layout.MaxWidth {...chooseByArrows} accessibilityRole="tablist" style={{flexDirection: 'row', flexGrow: 1}}>
          {tabs}
        </Layout.MaxWidth>
      </View>
      {content}
    </>
  )
}
