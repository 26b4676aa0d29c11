/*
 * Draws one chip for each entry of a fixed list and marks the one whose scene view is active for
 * the current route. A press dispatches the chosen scene view to the store, and the selector reads
 * the active one back from there, so no selection is kept here.
 */
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {AIRSHIP, MIXPANEL} from '@/analytics/providers/providerKeys'
import {getTrackingCategoryFromSectionView} from '@/analytics/vocabulary'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {SceneView} from '@/listing/state/kinds'
import {Chip} from '@/ui/Chip'
import {activeSceneView} from '../../state/activeView'
import {setSectionsView} from '../../state/setSectionsView'
import {withRouteName} from '../withRouteName'

/**
 * Each label is also the last part of a translation key, so a new entry needs a text of that name:
 * 'free' reads components.filters.labels.free.
 */
const sections = [
  {sceneView: SceneView.BROWSE_FREE_PRODUCT, label: 'free'},
  {sceneView: SceneView.BROWSE_SELL_PRODUCT, label: 'sell'},
  {sceneView: SceneView.BROWSE_BORROW, label: 'borrow'},
  {sceneView: SceneView.BROWSE_WANTED_PRODUCT, label: 'wanted'},
] as const

/** The four sections of things, as chips. */
export const SectionsView = withRouteName(function SectionsView({routeName}: {routeName: string}) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const activeView = useSelector((state) => activeSceneView(state, routeName))
  // When the active view is none of these four, no chip is marked.
  return sections.map(({sceneView, label}) => (
    <Chip
      key={sceneView}
      isActive={sceneView === activeView}
      event={ANALYTICS_EVENTS.SELECT_SUBTAB}
      eventParams={{'section-category': getTrackingCategoryFromSectionView(sceneView)}}
      analyticsProviders={[MIXPANEL, AIRSHIP]}
      onPress={() => dispatch(setSectionsView(sceneView))}
    >
      {t(`components.filters.labels.${label}`)}
    </Chip>
  ))
})
