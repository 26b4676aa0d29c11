/*
 * Builds what stands inside four tabs. Each exported component hands a route name, a title key and
 * a scene to TabStack, which makes them the single screen of a stack navigator. Options are merged
 * from the general to the particular, so what a tab passes wins over the shared defaults.
 */
import {createStackNavigator, type StackNavigationOptions} from '@react-navigation/stack'
import type {ComponentType} from 'react'
import {type TextKey, useTranslator} from '@/core/i18n/t'
import {isWeb} from '@/platform/checks'
import {defaultNavigationOptions, hideShadowNavigationOptions, navigationOptions} from '../headerOptions'
import {ROUTE_NAMES} from '../routeNames'
import {PageLayout, ScreenLayout} from '../ScreenLayout'
import {SCENES} from '../scenes'
import {BrowseHeader} from './BrowseHeader'

const Stack = createStackNavigator()

interface TabStackProps {
  screen: string
  titleKey: TextKey
  // biome-ignore lint/suspicious/noExplicitAny: each screen reads route params of its own.
  component: ComponentType<any>
  /**
   * Without one, the tab gets PageLayout; of the tabs here, Browse alone passes another.
   */
  layout?: typeof PageLayout
  /**
   * Spread after the defaults and `headerShown`, so it can override both.
   */
  stackOptions?: StackNavigationOptions
  /**
   * Spread last, so it can replace even the translated title.
   */
  screenOptions?: StackNavigationOptions
}

/** The one screen of a tab, with a header of its own, whose place the bar above the screens takes in browsers. */
function TabStack({screen, titleKey, component, layout = PageLayout, stackOptions, screenOptions}: TabStackProps) {
  const {t} = useTranslator()
  return (
    <Stack.Navigator
      screenLayout={layout}
      screenOptions={{...defaultNavigationOptions, headerShown: !isWeb(), ...stackOptions}}
    >
      <Stack.Screen
        name={screen}
        component={component}
        options={navigationOptions({...hideShadowNavigationOptions, title: t(titleKey), ...screenOptions})}
      />
    </Stack.Navigator>
  )
}

/**
 * The header is a function that draws BrowseHeader, in place of the one the stack would draw from
 * the title.
 */
export const BrowseStack = () => (
  <TabStack
    screen={ROUTE_NAMES.MAIN_BROWSE}
    titleKey="navigation.tabs.browse"
    component={SCENES.Browse}
    layout={ScreenLayout}
    stackOptions={{headerMode: 'screen'}}
    screenOptions={{header: () => <BrowseHeader />}}
  />
)

export const ChallengesStack = () => (
  <TabStack
    screen={ROUTE_NAMES.CHALLENGES}
    titleKey="navigation.tabs.challenges"
    component={SCENES.Challenges}
    stackOptions={{headerMode: 'float'}}
  />
)

export const FeedStack = () => (
  <TabStack screen={ROUTE_NAMES.FEED} titleKey="navigation.tabs.feed" component={SCENES.Feed} />
)

export const ConversationsStack = () => (
  <TabStack
    screen={ROUTE_NAMES.CONVERSATIONS}
    titleKey="navigation.tabs.conversations"
    component={SCENES.Conversations}
  />
)
