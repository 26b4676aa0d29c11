import {createDrawerNavigator, type DrawerNavigationOptions} from '@react-navigation/drawer'
import type {ComponentType, ReactNode} from 'react'
import {StyleSheet, View, type ViewStyle} from 'react-native'
import {showEventsFeature} from '@/core/config/featureFlags'
import {type KeyBelow, useTranslator} from '@/core/i18n/t'
import {isWeb} from '@/platform/checks'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {RIGHT} from '@/ui/theme/names'
import {DRAWER_ROUTE_NAMES as ITEMS} from '../routeNames'
import {ScreenLayout} from '../ScreenLayout'
import {BottomTabs} from '../tabs/BottomTabs'
import {Drawer as DrawerContent} from './Drawer'
import {DrawerIcon} from './DrawerIcon'
import {BelowDrawer} from './DrawerSurface'
import type {DrawerIconName} from './drawerIcons'
import {
  HelpCentreStack,
  NearbyUsersStack,
  NotificationPreferencesStack,
  SettingsAccountStack,
  SettingsLocationStack,
  SettingsProfileStack,
  SettingsUserArticlesStack,
  UserBadgesStack,
  UserEventsStack,
  UserImpactStack,
  UserLevelsStack,
} from './drawerStacks'

const Drawer = createDrawerNavigator()

const screenOptions: DrawerNavigationOptions = {
  headerShown: false,
  drawerPosition: RIGHT,
  drawerType: 'front',
  overlayColor: metrics.colors.backdrop.light,
  drawerActiveTintColor: colors.core.primary,
  drawerInactiveTintColor: metrics.colors.black,
  drawerActiveBackgroundColor: metrics.colors.transparent,
  drawerItemStyle: {marginVertical: 0},
  drawerLabelStyle: {
    fontFamily: metrics.fonts.bold,
    fontSize: metrics.fontSizes.small,
    marginLeft: metrics.quarterSpacing,
  },
  ...(isWeb() && {drawerStyle: {width: 300}}),
}

interface Item {
  name: string
  component: ComponentType
  label: KeyBelow<'navigation.drawer'>
  icon?: DrawerIconName
}

const events: Item = {
  name: ITEMS.USER_EVENTS,
  component: UserEventsStack,
  label: 'userEvents',
  icon: ITEMS.SETTINGS_USER_ARTICLES,
}

const items = (): Item[] => [
  {name: ITEMS.TABS, component: BottomTabs as ComponentType, label: 'tabs'},
  {name: ITEMS.USER_IMPACT, component: UserImpactStack, label: 'userImpact'},
  {name: ITEMS.USER_BADGES, component: UserBadgesStack, label: 'userBadges'},
  {name: ITEMS.USER_LEVELS, component: UserLevelsStack, label: 'userLevels'},
  {name: ITEMS.SETTINGS_USER_ARTICLES, component: SettingsUserArticlesStack, label: 'settingsUserArticles'},
  ...(showEventsFeature() ? [events] : []),
  {name: ITEMS.SETTINGS_PROFILE, component: SettingsProfileStack, label: 'profile'},
  {name: ITEMS.SETTINGS_ACCOUNT, component: SettingsAccountStack, label: 'settingsAccount'},
  {name: ITEMS.NOTIFICATION_PREFERENCES, component: NotificationPreferencesStack, label: 'notificationPreferences'},
  {name: ITEMS.SETTINGS_LOCATION, component: SettingsLocationStack, label: 'location'},
  {name: ITEMS.NEARBY_USERS, component: NearbyUsersStack, label: 'nearme'},
  {name: ITEMS.HELP_CENTRE, component: HelpCentreStack, label: 'helpCentre'},
]

const drawScreen = ({children}: {children: ReactNode}) => (
  <BelowDrawer>
    <ScreenLayout>{children}</ScreenLayout>
  </BelowDrawer>
)

/** The main menu. Its first item holds the tabs, each other one a page or settings of the user's own. */
export function DrawerNavigator() {
  const {t} = useTranslator()
  return (
    <View style={styles.frame}>
      <Drawer.Navigator
        initialRouteName={ITEMS.TABS}
        backBehavior="initialRoute"
        screenOptions={screenOptions}
        screenLayout={drawScreen}
        drawerContent={(props) => <DrawerContent {...props} navigationState={props.state} />}
      >
        {items().map(({name, component, label, icon}) => {
          const title = t(`navigation.drawer.${label}`)
          const drawerIcon = ({focused}: {focused: boolean}) => (
            <DrawerIcon icon={icon ?? (name as DrawerIconName)} active={focused} accessibilityLabel={title} />
          )
          return (
            <Drawer.Screen
              key={name}
              name={name}
              component={component}
              options={{drawerLabel: title, title, drawerIcon}}
            />
          )
        })}
      </Drawer.Navigator>
    </View>
  )
}

// The closed menu waits beside the page. Browsers scroll to it there when they bring a chip into view, unless it is clipped.
const clipped = {overflow: 'clip'} as unknown as ViewStyle

const styles = StyleSheet.create({frame: {flex: 1, ...(isWeb() && clipped)}})
