/*
 * Builds the main menu as a drawer navigator with the tabs first and then one screen for each
 * entry of items(), each wrapped in an ItemStack of its own. inMenu turns an entry into the label
 * and icon that the drawer lists. A press on an item doesn't take the drawer's built-in path: the
 * listener closes the menu and hands the route name to navigationService. What the menu looks like
 * is left to the Drawer component, which receives the navigator's state.
 */
import {createDrawerNavigator, type DrawerNavigationOptions, type DrawerScreenProps} from '@react-navigation/drawer'
import type {EventArg, ParamListBase} from '@react-navigation/native'
import type {ComponentType} from 'react'
import {showEventsFeature} from '@/core/config/featureFlags'
import {type KeyBelow, type Translate, useTranslator} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {isWeb} from '@/platform/checks'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {RIGHT} from '@/ui/theme/names'
import {navigationService} from '../navigationService'
import {DRAWER_ROUTE_NAMES as ITEMS} from '../routeNames'
import {ScreenLayout} from '../ScreenLayout'
import {BottomTabs} from '../tabs/BottomTabs'
import {setDrawerState} from './actions'
import {Drawer as DrawerContent} from './Drawer'
import {DrawerIcon} from './DrawerIcon'
import type {DrawerIconName} from './drawerIcons'
import {badgeInformation, ItemStack, type ItemStackProps} from './ItemStack'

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
  // In browsers it never shows: what it holds lies on a surface of its own.
  ...(isWeb() && {drawerStyle: {display: 'none'}}),
}

/**
 * One entry serves two readers: inMenu takes item, label and icon, and ItemStack takes the fields
 * that it inherits.
 */
interface Item extends ItemStackProps {
  /**
   * The last part of a text key: userImpact stands for navigation.drawer.userImpact.
   */
  label: KeyBelow<'navigation.drawer'>
  /**
   * Needed only when the route name is not itself the name of an icon.
   */
  icon?: DrawerIconName
}

/**
 * Borrows the icon of the user's articles. It stands apart from the list because it is added only
 * when its feature is on.
 */
const events: Item = {
  item: ITEMS.USER_EVENTS,
  label: 'userEvents',
  icon: ITEMS.SETTINGS_USER_ARTICLES,
  screen: 'UserEvents',
  titleKey: 'scenes.userEvents.title',
}

/**
 * A function, so the feature flag is read at each render of the navigator and not once at import.
 * The order here is the order in the menu, and each item must be unique, as it serves as both
 * route name and key.
 */
const items = (): Item[] => [
  {item: ITEMS.USER_IMPACT, label: 'userImpact', screen: 'UserImpact', titleKey: 'scenes.userImpact.title'},
  {
    item: ITEMS.USER_BADGES,
    label: 'userBadges',
    screen: 'UserBadges',
    titleKey: 'scenes.userBadges.title',
    above: badgeInformation,
  },
  {item: ITEMS.USER_LEVELS, label: 'userLevels', screen: 'Levels', titleKey: 'scenes.levels.title'},
  {
    item: ITEMS.SETTINGS_USER_ARTICLES,
    label: 'settingsUserArticles',
    screen: 'SettingsUserArticles',
    titleKey: 'scenes.settingsUserArticles.title',
  },
  ...(showEventsFeature() ? [events] : []),
  {item: ITEMS.SETTINGS_PROFILE, label: 'profile', screen: 'SettingsProfile', titleKey: 'scenes.settingsProfile.title'},
  {
    item: ITEMS.SETTINGS_ACCOUNT,
    label: 'settingsAccount',
    screen: 'SettingsAccount',
    titleKey: 'scenes.settingsAccount.title',
  },
  {
    item: ITEMS.NOTIFICATION_PREFERENCES,
    label: 'notificationPreferences',
    screen: 'NotificationPreferences',
    titleKey: 'navigation.drawer.notificationPreferences',
  },
  {
    item: ITEMS.SETTINGS_LOCATION,
    label: 'location',
    screen: 'SettingsLocation',
    titleKey: 'scenes.setLocation.title',
    wide: true,
  },
  {item: ITEMS.NEARBY_USERS, label: 'nearme', screen: 'NearbyUsers', titleKey: 'scenes.nearbyUsers.title'},
  {item: ITEMS.HELP_CENTRE, label: 'helpCentre', screen: 'HelpCentre', titleKey: 'scenes.helpCentre.title'},
]

/** How the menu shows an item. */
function inMenu(t: Translate, {item, label, icon}: Pick<Item, 'item' | 'label' | 'icon'>): DrawerNavigationOptions {
  const title = t(`navigation.drawer.${label}`)
  return {
    drawerLabel: title,
    title,
    // The cast silences the compiler: a new item with neither an icon nor a route name found in
    // drawerIcons would compile and show no picture.
    drawerIcon: ({focused}) => (
      <DrawerIcon icon={icon ?? (item as DrawerIconName)} active={focused} accessibilityLabel={title} />
    ),
  }
}

/** The main menu. Its first item holds the tabs, each other one a page or settings of the user's own. */
export function DrawerNavigator() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const listeners = ({navigation, route}: DrawerScreenProps<ParamListBase>) => ({
    // The page in front may want to ask something first.
    drawerItemPress(event: EventArg<'drawerItemPress', true>) {
      // Stops the drawer from switching to the item by itself. That also cancels its own closing,
      // so the next lines have to close the menu.
      event.preventDefault()
      navigation.closeDrawer()
      // Phones follow the drawer's own status, but the browser menu is a dialog that closes
      // through this action, so both calls are needed.
      dispatch(setDrawerState('closed'))
      navigationService.openMenuItem(route.name)
    },
  })
  // The listeners sit on the navigator and so cover the tabs as well. Going back from any other
  // item leads to the tabs first. ItemStack is given through a render callback because an inline
  // function passed as component would be a new type at each render and lose the stack's state.
  return (
    <Drawer.Navigator
      initialRouteName={ITEMS.TABS}
      backBehavior="initialRoute"
      screenOptions={screenOptions}
      screenLayout={ScreenLayout}
      screenListeners={listeners}
      drawerContent={(props) => <DrawerContent {...props} navigationState={props.state} />}
    >
      <Drawer.Screen
        name={ITEMS.TABS}
        component={BottomTabs as ComponentType}
        options={inMenu(t, {item: ITEMS.TABS, label: 'tabs'})}
      />
      {items().map((page) => (
        <Drawer.Screen key={page.item} name={page.item} options={inMenu(t, page)}>
          {() => <ItemStack {...page} />}
        </Drawer.Screen>
      ))}
    </Drawer.Navigator>
  )
}
