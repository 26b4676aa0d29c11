/*
 * Draws the tabs for free food and free things, and leads to the matching view when one is
 * pressed. It keeps no state of its own: the route name picks the active view out of the store,
 * and that view decides which tab looks chosen. A press only dispatches a redirect, so the mark
 * moves once the active view has changed.
 */
import {StyleSheet, View} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {AnalyticsTouchableOpacity} from '@/analytics/AnalyticsTouchableOpacity'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {AIRSHIP, MIXPANEL} from '@/analytics/providers/providerKeys'
import {TrackingSection} from '@/analytics/vocabulary'
import {browseDefaultSection} from '@/core/config/featureFlags'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {isFood, isProduct, SceneView} from '@/listing/state/kinds'
import {redirectToSceneView} from '@/navigation/redirects/articles'
import {chooseByArrows} from '@/ui/keyboard'
import {SideScroll} from '@/ui/SideScroll'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {activeSceneView} from '../state/activeView'
import {withRouteName} from './withRouteName'

/**
 * The name is also the last part of the path to the label, so a new tab needs a text of that name
 * under components.filters.labels. The isSet test, not a comparison with sceneView, decides
 * whether a tab is marked.
 */
const tabs = [
  {name: 'food', isSet: isFood, sceneView: SceneView.BROWSE_FREE_FOOD, section: TrackingSection.FREE_FOOD},
  {name: 'product', isSet: isProduct, sceneView: SceneView.BROWSE_FREE_PRODUCT, section: TrackingSection.FREE_PRODUCT},
] as const

/** Food or things: the first choice of everybody who looks around. */
export const BrowseTabs = withRouteName(function BrowseTabs({routeName}: {routeName: string}) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  // Where the route has no active view, the default section stands in for it.
  const activeView = useSelector((state) => activeSceneView(state, routeName)) ?? browseDefaultSection()
  return (
    <SafeAreaView edges={['left', 'right']}>
      <SideScroll>
        <View {...chooseByArrows} role="tablist" style={styles.tabs}>
          {tabs.map(({name, isSet, sceneView, section}) => (
            <AnalyticsTouchableOpacity
              key={name}
              role="tab"
              aria-selected={isSet(activeView)}
              event={ANALYTICS_EVENTS.SELECT_TAB}
              eventParams={{section}}
              analyticsProviders={[MIXPANEL, AIRSHIP]}
              onPress={() => dispatch(redirectToSceneView({sceneView}))}
              style={[styles.tab, isSet(activeView) && styles.set]}
            >
              <Text size="xlarge" weight="bold" color={isSet(activeView) ? 'dark' : 'grey'}>
                {t(`components.filters.labels.${name}`)}
              </Text>
            </AnalyticsTouchableOpacity>
          ))}
        </View>
      </SideScroll>
    </SafeAreaView>
  )
})

/**
 * The chosen tab gets both styles, and the later one wins, so its border grows from 0 to 3.
 */
const styles = StyleSheet.create({
  tabs: {flexDirection: 'row', gap: metrics.spacing, paddingHorizontal: metrics.spacing},
  tab: {borderBottomWidth: 0, borderBottomColor: metrics.colors.dark},
  set: {borderBottomWidth: 3},
})
