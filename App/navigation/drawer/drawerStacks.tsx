/*
 * Gives items of the drawer a stack navigator of their own, with a header, a menu button and room
 * for pages above the first screen. The exported components differ only in the props they hand to
 * ItemStack, which translates the title, chooses the layout and builds the navigator. The router
 * is wrapped by openedByItsName, which answers one kind of navigation itself and leaves the rest
 * to the stack's own router.
 */
import type {ParamListBase, Router, StackNavigationState} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import type {ComponentType, ReactNode} from 'react'
import {type TextKey, type Translate, useTranslator} from '@/core/i18n/t'
import {defaultNavigationOptions, navigationOptionsWithDrawer, navigationOptionsWithTitle} from '../headerOptions'
import {DRAWER_ROUTE_NAMES as ITEMS, ROUTE_NAMES} from '../routeNames'
import {PageLayout, ScreenLayout} from '../ScreenLayout'
import {SCENES} from '../scenes'

const Stack = createStackNavigator()

type StackRouter = Router<StackNavigationState<ParamListBase>, {type: string; payload?: object}>

/**
 * A redirect to a drawer item names the item once more in place of a screen, and means the first screen of its stack,
 * whatever was left open above it.
 */
const openedByItsName = (item: string) => (router: StackRouter) => ({
  getStateForAction: ((state, action, options) => {
    // Actions such as going back may carry no payload; the empty object then leaves the name
    // undefined, and the action falls through to the stack's router.
    const {name} = (action.payload ?? {}) as {name?: string}
    // With the badge page open above the badges, the stack holds two routes at index 1; this
    // leaves one route at index 0. The first route object is reused, so it keeps its key and
    // params.
    if (action.type === 'NAVIGATE' && name === item) return {...state, index: 0, routes: state.routes.slice(0, 1)}
    return router.getStateForAction(state, action, options)
  }) as StackRouter['getStateForAction'],
})

interface ItemStackProps {
  /**
   * The drawer's name for this stack, which the router compares with the name in the action; the
   * name of the first screen inside the stack is given separately.
   */
  item: string
  screen: string
  // biome-ignore lint/suspicious/noExplicitAny: each screen reads route params of its own.
  component: ComponentType<any>
  /**
   * A key rather than a text, because the function that translates it comes from a hook inside
   * ItemStack.
   */
  titleKey: TextKey
  /** For a map, which takes all the room there is. */
  wide?: boolean
  /** Screens that open above the first. */
  above?: (t: Translate) => ReactNode
}

/** A drawer item's own small stack: a title, and the button that opens the menu again. */
function ItemStack({item, screen, component, titleKey, wide, above}: ItemStackProps) {
  const {t} = useTranslator()
  return (
    <Stack.Navigator
      screenOptions={defaultNavigationOptions}
      screenLayout={wide ? ScreenLayout : PageLayout}
      UNSTABLE_router={openedByItsName(item)}
    >
      <Stack.Screen name={screen} component={component} options={navigationOptionsWithDrawer({title: t(titleKey)})} />
      {above?.(t)}
    </Stack.Navigator>
  )
}

export const UserImpactStack = () => (
  <ItemStack
    item={ITEMS.USER_IMPACT}
    screen={ROUTE_NAMES.USER_IMPACT}
    component={SCENES.UserImpact}
    titleKey="scenes.userImpact.title"
  />
)

/**
 * A plain function that ItemStack calls, not a component: a navigator accepts only screens, groups
 * and fragments as its children. A title in the route's params replaces the one given here.
 */
const badgeInformation = (t: Translate) => (
  <Stack.Screen
    name={ROUTE_NAMES.BADGE_INFORMATION}
    component={SCENES.BadgeInformation}
    options={navigationOptionsWithTitle({
      title: t('scenes.badgeInformation.title'),
      ...defaultNavigationOptions,
      headerShown: true,
    })}
  />
)

export const UserBadgesStack = () => (
  <ItemStack
    item={ITEMS.USER_BADGES}
    screen={ROUTE_NAMES.USER_BADGES}
    component={SCENES.UserBadges}
    titleKey="scenes.userBadges.title"
    above={badgeInformation}
  />
)

export const UserLevelsStack = () => (
  <ItemStack
    item={ITEMS.USER_LEVELS}
    screen={ROUTE_NAMES.LEVELS}
    component={SCENES.Levels}
    titleKey="scenes.levels.title"
  />
)

export const SettingsUserArticlesStack = () => (
  <ItemStack
    item={ITEMS.SETTINGS_USER_ARTICLES}
    screen={ROUTE_NAMES.SETTINGS_USER_ARTICLES}
    component={SCENES.SettingsUserArticles}
    titleKey="scenes.settingsUserArticles.title"
  />
)

export const UserEventsStack = () => (
  <ItemStack
    item={ITEMS.USER_EVENTS}
    screen={ROUTE_NAMES.USER_EVENTS}
    component={SCENES.UserEvents}
    titleKey="scenes.userEvents.title"
  />
)

export const SettingsProfileStack = () => (
  <ItemStack
    item={ITEMS.SETTINGS_PROFILE}
    screen={ROUTE_NAMES.SETTINGS_PROFILE}
    component={SCENES.SettingsProfile}
    titleKey="scenes.settingsProfile.title"
  />
)

export const SettingsAccountStack = () => (
  <ItemStack
    item={ITEMS.SETTINGS_ACCOUNT}
    screen={ROUTE_NAMES.SETTINGS_ACCOUNT}
    component={SCENES.SettingsAccount}
    titleKey="scenes.settingsAccount.title"
  />
)

/**
 * The title is taken from the menu's own texts, where the other stacks use a text of their scene.
 */
export const NotificationPreferencesStack = () => (
  <ItemStack
    item={ITEMS.NOTIFICATION_PREFERENCES}
    screen={ROUTE_NAMES.NOTIFICATION_PREFERENCES}
    component={SCENES.NotificationPreferences}
    titleKey="navigation.drawer.notificationPreferences"
  />
)

/**
 * The wide flag selects ScreenLayout in place of PageLayout.
 */
export const SettingsLocationStack = () => (
  <ItemStack
    item={ITEMS.SETTINGS_LOCATION}
    screen={ROUTE_NAMES.SETTINGS_LOCATION}
    component={SCENES.SettingsLocation}
    titleKey="scenes.setLocation.title"
    wide
  />
)

export const NearbyUsersStack = () => (
  <ItemStack
    item={ITEMS.NEARBY_USERS}
    screen={ROUTE_NAMES.NEARBY_USERS}
    component={SCENES.NearbyUsers}
    titleKey="scenes.nearbyUsers.title"
  />
)

/**
 * Has no entry in drawerPaths, so the link table does not lead here.
 */
export const HelpCentreStack = () => (
  <ItemStack
    item={ITEMS.HELP_CENTRE}
    screen={ROUTE_NAMES.HELP_CENTRE}
    component={SCENES.HelpCentre}
    titleKey="scenes.helpCentre.title"
  />
)
