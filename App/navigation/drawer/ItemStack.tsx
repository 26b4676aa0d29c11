import type {ParamListBase, Router, StackNavigationState} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import type {ReactNode} from 'react'
import {type TextKey, type Translate, useTranslator} from '@/core/i18n/t'
import {defaultNavigationOptions, navigationOptionsWithDrawer, navigationOptionsWithTitle} from '../headerOptions'
import {ROUTE_NAMES} from '../routeNames'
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
    const {name} = (action.payload ?? {}) as {name?: string}
    if (action.type === 'NAVIGATE' && name === item) return {...state, index: 0, routes: state.routes.slice(0, 1)}
    return router.getStateForAction(state, action, options)
  }) as StackRouter['getStateForAction'],
})

export interface ItemStackProps {
  item: string
  screen: keyof typeof SCENES
  titleKey: TextKey
  /** For a map, which takes all the room there is. */
  wide?: boolean
  /** Screens that open above the first. */
  above?: (t: Translate) => ReactNode
}

/** A drawer item's own small stack: a title, and the button that opens the menu again. */
export function ItemStack({item, screen, titleKey, wide, above}: ItemStackProps) {
  const {t} = useTranslator()
  return (
    <Stack.Navigator
      screenOptions={defaultNavigationOptions}
      screenLayout={wide ? ScreenLayout : PageLayout}
      UNSTABLE_router={openedByItsName(item)}
    >
      <Stack.Screen
        name={screen}
        component={SCENES[screen]}
        options={navigationOptionsWithDrawer({title: t(titleKey)})}
      />
      {above?.(t)}
    </Stack.Navigator>
  )
}

/** Above the list of badges. */
export const badgeInformation = (t: Translate) => (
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
