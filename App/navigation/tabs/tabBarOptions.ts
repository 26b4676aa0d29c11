import type {BottomTabNavigationOptions} from '@react-navigation/bottom-tabs'
import {isAndroid, isIOS} from '@/platform/checks'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

const {bottomNavBar, fonts, fontSizes, widescreen} = metrics

export const pictureStyle = {width: 24, height: 24}

/** The look of the bar in a window of the given width. On wide ones the tabs stay together in the middle. */
export const tabBarOptions = (windowWidth: number): BottomTabNavigationOptions => ({
  headerShown: false,
  tabBarActiveTintColor: colors.core.primary,
  tabBarInactiveTintColor: metrics.colors.black,
  tabBarLabelPosition: 'below-icon',
  tabBarLabelStyle: {fontFamily: fonts.bold, fontSize: fontSizes.tiny},
  // Centres picture and label in the bar, whose padding leaves room for the phone's own bar.
  tabBarItemStyle: {top: metrics.threeQuarterSpacing},
  tabBarStyle: {
    height: isIOS() ? bottomNavBar.iOSHeight : bottomNavBar.androidHeight,
    paddingBottom: isAndroid() ? bottomNavBar.androidPaddingBottom : bottomNavBar.iOSPaddingBottom,
    paddingHorizontal: Math.max(0, (windowWidth - widescreen.minWidth) / 2),
  },
})
