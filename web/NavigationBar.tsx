import type {NavigationState} from '@react-navigation/native'
import type {StackNavigationOptions} from '@react-navigation/stack'
import {useEffect, useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {type KeyBelow, useTranslator} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {BrowseButtons} from '@/navigation/BrowseButtons'
import {setDrawerState, sidebarToggled} from '@/navigation/drawer/actions'
import {type FrameProps, isOnboardingStep, isPassing, tabInFront} from '@/navigation/frontRoute'
import {isPlainHeader} from '@/navigation/headerOptions'
import {navigationService} from '@/navigation/navigationService'
import {goBack} from '@/navigation/redirects/redirect'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {HeaderButton} from '@/ui/HeaderButton'
import {HeaderButtons} from '@/ui/HeaderButtons'
import {CHEVRON_LEFT, HAMBURGER} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

/**
 * What the bar shows for the screen in front. Headers with more to show than that have stayed, and show it themselves,
 * unless the screen has hidden its header here.
 */
function useFrontOptions() {
  const [options, setOptions] = useState<StackNavigationOptions>({})
  useEffect(() => {
    const follow = (latest: StackNavigationOptions) => {
      if (!isPassing(navigationService.getCurrentRoute()?.name)) setOptions(isPlainHeader(latest) ? latest : {})
    }
    return navigationService.followOptions(follow)
  }, [])
  return options
}

const tabNames: Record<string, KeyBelow<'navigation.tabsWeb'>> = {
  [ROUTE_NAMES.BROWSE_TAB]: 'browse',
  [ROUTE_NAMES.CHALLENGES_TAB]: 'challenges',
  [ROUTE_NAMES.FEED_TAB]: 'feed',
  [ROUTE_NAMES.CONVERSATIONS_TAB]: 'conversations',
}

/** Nothing may lead around these. */
const withoutBar: string[] = [
  ROUTE_NAMES.MODAL_FORCED_UPGRADE,
  // Goes back one step at a time, with controls of its own.
  ROUTE_NAMES.VERIFICATION_SMS,
]

interface FrontProps {
  state: NavigationState
  options: StackNavigationOptions
}

/** Where the user is, or the way back. */
function Place({state, options}: FrontProps) {
  const {t} = useTranslator()
  const {title = '', headerTitle: Title} = options
  const tab = tabNames[tabInFront(state) ?? '']
  if (tab)
    return (
      <Text role="heading" size="xlarge" weight="bold" style={styles.heading}>
        {t(`navigation.tabsWeb.${tab}`)}
      </Text>
    )
  return (
    <View style={styles.way}>
      <HeaderButton icon={CHEVRON_LEFT} accessible accessibilityLabel={t('navigation.back')} onPress={() => goBack()} />
      {typeof Title === 'function' ? (
        <View style={styles.title}>
          <Title>{title}</Title>
        </View>
      ) : (
        <Text role="heading" size="medium" weight="medium" numberOfLines={2} style={[styles.title, styles.lines]}>
          {title}
        </Text>
      )}
    </View>
  )
}

function MenuButton({page = ''}: {page?: string}) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page that opens from the menu would lie below it.
  useEffect(() => () => void dispatch(setDrawerState('closed')), [dispatch, page])
  const open = () => {
    dispatch(setDrawerState('open'))
    dispatch(sidebarToggled())
  }
  return (
    <HeaderButton
      icon={HAMBURGER}
      accessible
      accessibilityLabel={t('navigation.drawer.hamburgerAccessibilityLabel')}
      onPress={open}
    />
  )
}

/** The ways to elsewhere, after the buttons of the screen. On a narrow one those of a page take their place. */
function Buttons({state, options}: FrontProps) {
  const isNarrow = useWindowDimensions().width < metrics.widescreen.minWidth
  // Both may be components with hooks of their own.
  const Own = options.headerRight
  const Row = Own && isNarrow && !tabInFront(state) ? HeaderButtons : BrowseButtons
  return (
    <Row>
      {Own && <Own />}
      <MenuButton page={state.routes[state.index]?.key} />
    </Row>
  )
}

/** Browsers' one bar above all signed-in screens. It leads wherever the headers of the phones' tabs lead. */
export function NavigationBar({state, children}: FrameProps) {
  const options = useFrontOptions()
  const front = state.routes[state.index]?.name ?? ''
  const isShown = !isOnboardingStep(front) && !withoutBar.includes(front)
  return (
    <View style={styles.page}>
      {isShown && (
        <View role="navigation" style={styles.bar}>
          <Layout.MaxWidth style={styles.column}>
            <Place state={state} options={options} />
            <Buttons state={state} options={options} />
          </Layout.MaxWidth>
        </View>
      )}
      <View key="screens" style={styles.page}>
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  bar: {borderBottomWidth: 1, borderBottomColor: metrics.colors.lighterGrey, backgroundColor: metrics.colors.white},
  // As wide as the lists below it.
  column: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: metrics.web.navigationBarHeight - 1,
    paddingHorizontal: metrics.halfSpacing,
  },
  way: {flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center'},
  heading: {marginLeft: metrics.halfSpacing, textTransform: 'capitalize'},
  title: {flex: 1, minWidth: 0},
  // Two of them fit into the bar.
  lines: {lineHeight: 22},
})
