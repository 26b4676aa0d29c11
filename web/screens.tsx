import {Animated, View, type ViewProps} from 'react-native'

interface ScreenProps extends ViewProps {
  /** 0 for a screen that another one covers. */
  activityState?: number
  enabled?: boolean
}

/** What the navigators get for the phones' own screens, whose library would weigh as much as the store. */
const PlainScreen = ({activityState, enabled, style, ...props}: ScreenProps) => (
  <View {...props} style={[style, enabled && {display: activityState === 0 ? 'none' : 'flex'}]} />
)

export const Screen = Animated.createAnimatedComponent(PlainScreen)
export const ScreenContainer = View
/** Tabs and menus then hide their screens by their own means. */
export const screensEnabled = () => false
