import {createStackNavigator, type StackNavigationOptions} from '@react-navigation/stack'
import type {ComponentType} from 'react'
import {isWeb} from '@/platform/checks'
import {defaultNavigationOptions, hideShadowNavigationOptions, navigationOptions} from '../headerOptions'
import {ROUTE_NAMES} from '../routeNames'
import {PageLayout, ScreenLayout} from '../ScreenLayout'
import {SCENES} from '../scenes'
import {BrowseHeader} from './BrowseHeader'

const Stack = createStackNavigator()

interface TabStackProps {
  screen: string
  // biome-ignore lint/suspicious/noExplicitAny: each screen reads route params of its own.
  component: ComponentType<any>
  layout?: typeof PageLayout
  stackOptions?: StackNavigationOptions
  screenOptions?: StackNavigationOptions
}

/** The one screen of a tab, with a header of its own, whose place the bar above the screens takes in browsers. */
const TabStack = ({screen, component, layout = PageLayout, stackOptions, screenOptions}: TabStackProps) => (
  <Stack.Navigator
    screenLayout={layout}
    screenOptions={{...defaultNavigationOptions, headerShown: !isWeb(), ...stackOptions}}
  >
    <Stack.Screen
      name={screen}
      component={component}
      options={navigationOptions({...hideShadowNavigationOptions, ...screenOptions})}
    />
  </Stack.Navigator>
)

export const BrowseStack = () => (
  <TabStack
    screen={ROUTE_NAMES.MAIN_BROWSE}
    component={SCENES.Browse}
    layout={ScreenLayout}
    stackOptions={{headerMode: 'screen'}}
    screenOptions={{header: () => <BrowseHeader />}}
  />
)

export const ChallengesStack = () => (
  <TabStack screen={ROUTE_NAMES.CHALLENGES} component={SCENES.Challenges} stackOptions={{headerMode: 'float'}} />
)

export const FeedStack = () => <TabStack screen={ROUTE_NAMES.FEED} component={SCENES.Feed} />

export const ConversationsStack = () => <TabStack screen={ROUTE_NAMES.CONVERSATIONS} component={SCENES.Conversations} />
