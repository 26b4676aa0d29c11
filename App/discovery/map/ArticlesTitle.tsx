/*
 * Draws the row of chips that switches the map between kinds of listings. `ArticlesTitle` finds
 * the active view from the store and the route name, and turns a press into a dispatched redirect.
 * `MapCategories` knows neither store nor navigation: it gets both as props, so it can be drawn
 * elsewhere with another `redirect`.
 */
import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {MAP_CATEGORY_FROM_SECTION, SceneView} from '@/listing/state/kinds'
import {redirectToSceneView} from '@/navigation/redirects/articles'
import {Chip} from '@/ui/Chip'
import {ChipGroup} from '@/ui/ChipGroup'
import {Layout} from '@/ui/Layout'
import {metrics} from '@/ui/theme/metrics'
import {withRouteName} from '../components/withRouteName'
import {activeSceneView} from '../state/activeView'

/**
 * In the order of the chips on screen. The second value ends the translation key: 'borrow' gives
 * `scenes.articles.section.borrow`. A new pair therefore needs a text, and a category for the
 * analytics event too.
 */
const CHIPS = [
  [SceneView.MAP_ALL, 'all'],
  [SceneView.MAP_FREE_ALL, 'free'],
  [SceneView.MAP_SELL_PRODUCT, 'sell'],
  [SceneView.MAP_BORROW, 'borrow'],
  [SceneView.MAP_WANTED_PRODUCT, 'wanted'],
] as const

interface MapCategoriesProps {
  /**
   * When it is absent or matches none of the chips, no chip is highlighted.
   */
  activeSceneView?: SceneView
  redirect: (target: {sceneView: SceneView}) => void
}

/** Chooses what the map shows. */
export const MapCategories = memo(function MapCategories({activeSceneView: active, redirect}: MapCategoriesProps) {
  const {t} = useTranslator()
  return (
    <View style={styles.row}>
      <Layout.MaxWidth>
        <ChipGroup scroll>
          {CHIPS.map(([sceneView, label]) => (
            <Chip
              key={sceneView}
              isActive={sceneView === active}
              event={ANALYTICS_EVENTS.SELECT_MAP_SECTION_CATEGORY}
              eventParams={{section_category: MAP_CATEGORY_FROM_SECTION[sceneView]}}
              onPress={() => redirect({sceneView})}
            >
              {t(`scenes.articles.section.${label}`)}
            </Chip>
          ))}
        </ChipGroup>
      </Layout.MaxWidth>
    </View>
  )
})

/**
 * The wrapper fills in `routeName`, so a parent may leave it out.
 */
export const ArticlesTitle = withRouteName(function ArticlesTitle({routeName}: {routeName: string}) {
  const dispatch = useDispatch()
  const active = useSelector((state) => activeSceneView(state, routeName))
  return <MapCategories activeSceneView={active} redirect={(target) => void dispatch(redirectToSceneView(target))} />
})

const styles = StyleSheet.create({
  row: {paddingVertical: metrics.halfSpacing, backgroundColor: metrics.colors.white},
})
