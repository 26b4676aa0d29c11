import type {BottomTabNavigationOptions} from '@react-navigation/bottom-tabs'
import {isAndroid, isIOS} from '@/platform/checks'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

const {bottomNavBar, fonts, fontSizes} = metrics

export const pictureStyle = {width: 24, height: 24}

export const tabBarOptions = (): BottomTabNavigationOptions => ({
  headerShown: false,
  tabBarActiveTintColor: colors.core.primary,
  tabBarInactiveTintColor: metrics.colors.black,
  tabBarLabelPosition: 'below-icon',
  tabBarLabelStyle: {fontFamily: fonts.bold, fontSize: fontSizes.tiny},
  tabBarStyle: {
    height: isIOS() ? bottomNavBar.iOSHeight : bottomNavBar.androidHeight,
    paddingBottom: isAndroid() ? bottomNavBar.androidPaddingBottom : bottomNavBar.iOSPaddingBottom,
  },
})
