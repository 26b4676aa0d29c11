import type {BottomTabNavigationOptions} from '@react-navigation/bottom-tabs'
import {isWeb} from '@/platform/checks'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

const {bottomNavBar, fonts, fontSizes, widescreen} = metrics

export const pictureStyle = {width: 24, height: 24}

/**
 * The look of the bar in a window of the given width, above the phone's own bar. On wide windows the tabs stay together
 * in the middle.
 */
export const tabBarOptions = (windowWidth: number, bottomInset: number): BottomTabNavigationOptions => ({
  headerShown: false,
  tabBarActiveTintColor: colors.core.primary,
  tabBarInactiveTintColor: metrics.colors.black,
  tabBarLabelPosition: 'below-icon',
  tabBarLabelStyle: {fontFamily: fonts.bold, fontSize: fontSizes.tiny},
  // Centres picture and label in the bar.
  tabBarItemStyle: {top: metrics.threeQuarterSpacing},
  tabBarStyle: {
    ...(isWeb()
      ? {height: bottomNavBar.webHeight, paddingBottom: bottomNavBar.webPaddingBottom}
      : {height: bottomNavBar.height + bottomInset, paddingBottom: bottomInset}),
    paddingHorizontal: Math.max(0, (windowWidth - widescreen.minWidth) / 2),
  },
})
