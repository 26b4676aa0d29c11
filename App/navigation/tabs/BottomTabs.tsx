/*
 * Builds the tab navigator: four tabs with a stack each, and in the middle a place for the button
 * that adds something. That button is drawn as the middle tab's icon in the native apps, but laid
 * over the bar in browsers, so createTab and barWithButton must stay in step. BottomTabs also
 * copies the drawer's status into the store and, in browsers, fetches the code of the tabs after a
 * while.
 */
import {
  BottomTabBar,
  type BottomTabBarButtonProps,
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs'
import {useDrawerStatus} from '@react-navigation/drawer'
import type {NavigationProp, ParamListBase} from '@react-navigation/native'
import {type ReactNode, useEffect} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {originFromRoute} from '@/analytics/vocabulary'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {DEVELOPMENT, STAGING} from '@/core/config/environments'
import {type KeyBelow, type Translate, useTranslator} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {isWeb} from '@/platform/checks'
import {ClearOf, useWindowInsets} from '@/ui/SafeArea'
import {metrics} from '@/ui/theme/metrics'
import {setDrawerState} from '../drawer/actions'
import {navigationService} from '../navigationService'
import {OnlyInFront} from '../OnlyInFront'
import {redirectToChallengesStack} from '../redirects/challenges'
import {ROUTE_NAMES} from '../routeNames'
import {fetchTabs} from '../scenes'
import {ItemCreateButton} from './ItemCreateButton'
import {TabBarIcon} from './TabBarIcon'
import {pictureStyle, tabBarOptions} from './tabBarOptions'
import type {TabName} from './tabIcons'
import {BrowseStack, ChallengesStack, ConversationsStack, FeedStack} from './tabStacks'

const Tabs = createBottomTabNavigator()

/** The middle tab is a button; there is no screen behind it. */
export const ArticleCreateNoop = () => null

type TabText = KeyBelow<'navigation.tabsAccessibilityLabels'>

/**
 * One key serves both the visible title and the label for screen readers, so it must exist under
 * navigation.tabs and under navigation.tabsAccessibilityLabels.
 */
const named = (t: Translate, tab: TabText): BottomTabNavigationOptions => ({
  title: t(`navigation.tabs.${tab}`),
  tabBarAccessibilityLabel: t(`navigation.tabsAccessibilityLabels.${tab}`),
})

/**
 * The route picks the picture and the key picks the texts: BROWSE_TAB goes with 'browse', which
 * reads navigation.tabs.browse.
 */
const tab = (t: Translate, route: TabName, key: TabText): BottomTabNavigationOptions => ({
  ...named(t, key),
  tabBarIcon: ({focused}) => <TabBarIcon icon={route} active={focused} style={pictureStyle} />,
})

/** The button inside must not lie in a link, or browsers would follow that. */
const PlainTab = ({children, style}: BottomTabBarButtonProps) => <View style={style}>{children}</View>

/**
 * In browsers the icon stays empty because barWithButton draws the button. The tab itself must
 * remain there too, to keep the gap over which the button lies.
 */
const createTab = (t: Translate, origin: string): BottomTabNavigationOptions => ({
  ...named(t, 'add'),
  tabBarButton: PlainTab,
  // The bar draws each icon twice, for both states. This tab is never in front.
  tabBarIcon: ({focused}) => (focused || isWeb() ? null : <ItemCreateButton origin={origin} />),
})

/** For browsers, where a list of tabs may hold nothing else: the button lies over its place between them. */
const barWithButton = (origin: string) => (props: BottomTabBarProps) => (
  <View>
    <BottomTabBar {...props} />
    <View style={styles.create}>
      <ItemCreateButton origin={origin} />
    </View>
  </View>
)

/** By then the first listings are there, with which this must not compete. */
const IDLE = 5000

/**
 * Given to the navigator as its screenLayout, so it wraps the contents of each tab.
 */
const drawScene = ({children}: {children: ReactNode}) => (
  <OnlyInFront>
    <ClearOf edges={['bottom']}>{children}</ClearOf>
  </OnlyInFront>
)

/**
 * Never true in browsers, and elsewhere just for the staging and development environments.
 */
const mayOpenEngineeringZone = () => !isWeb() && [STAGING, DEVELOPMENT].includes(EnvironmentConfig.ENV)

interface BottomTabsProps {
  navigation: NavigationProp<ParamListBase>
}

/** The app's main screens, and between them the button that adds something. */
export function BottomTabs({navigation}: BottomTabsProps) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const drawerStatus = useDrawerStatus()
  const {width} = useWindowDimensions()
  const {bottom} = useWindowInsets()
  // Read while rendering, without a subscription: it names the route of the latest render. There
  // may be no current route yet, hence the optional access.
  const origin = originFromRoute(navigationService.getCurrentRoute()?.name)

  // Runs after the first render and again whenever the drawer's status changes, so that the store
  // follows it.
  useEffect(() => {
    dispatch(setDrawerState(drawerStatus))
  }, [dispatch, drawerStatus])

  useEffect(() => {
    if (!isWeb()) return
    // Fires once, 5 seconds after mounting. Leaving earlier clears the timer, so nothing is
    // fetched for tabs that are gone.
    const timer = setTimeout(fetchTabs, IDLE)
    return () => clearTimeout(timer)
  }, [])

  // Going back from another tab leads to the first one, browse. An undefined tabBar makes the
  // library draw its own. Pressing the middle tab is prevented from its default, or the empty
  // ArticleCreateNoop would come to the front. The challenges tab does not prevent it, so its
  // redirect comes on top of the usual switch.
  return (
    <Tabs.Navigator
      backBehavior="initialRoute"
      screenOptions={tabBarOptions(width, bottom)}
      screenLayout={drawScene}
      tabBar={isWeb() ? barWithButton(origin) : undefined}
    >
      <Tabs.Screen
        name={ROUTE_NAMES.BROWSE_TAB}
        component={BrowseStack}
        options={tab(t, ROUTE_NAMES.BROWSE_TAB, 'browse')}
      />
      <Tabs.Screen
        name={ROUTE_NAMES.CHALLENGES_TAB}
        component={ChallengesStack}
        options={tab(t, ROUTE_NAMES.CHALLENGES_TAB, 'challenges')}
        listeners={{tabPress: () => dispatch(redirectToChallengesStack())}}
      />
      <Tabs.Screen
        name={ROUTE_NAMES.ARTICLE_CREATE_TAB}
        component={ArticleCreateNoop}
        options={createTab(t, origin)}
        listeners={{tabPress: (event) => event.preventDefault()}}
      />
      <Tabs.Screen name={ROUTE_NAMES.FEED_TAB} component={FeedStack} options={tab(t, ROUTE_NAMES.FEED_TAB, 'feed')} />
      <Tabs.Screen
        name={ROUTE_NAMES.CONVERSATIONS_TAB}
        component={ConversationsStack}
        options={tab(t, ROUTE_NAMES.CONVERSATIONS_TAB, 'conversations')}
        listeners={{
          // Does nothing where the zone is not allowed. It uses the navigation handed to
          // BottomTabs, not that of a tab.
          tabLongPress: () => {
            if (mayOpenEngineeringZone()) navigation.navigate(ROUTE_NAMES.ENGINEERING_ZONE)
          },
        }}
      />
    </Tabs.Navigator>
  )
}

/**
 * Centred over the bar, which is where the third of five equally wide tabs lies. Being absolute,
 * the button adds nothing to the bar's height.
 */
const styles = StyleSheet.create({
  create: {position: 'absolute', top: metrics.threeQuarterSpacing, alignSelf: 'center'},
})
