/*
 * Draws the strip with the filter button and, outside free food, the chips for the sections. The
 * active view of the route decides what is shown, while the owner says whether filters are being
 * saved. During that time the button is disabled and shows a spinner, so the sheet cannot be
 * opened from here.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {isMap, SceneView} from '@/listing/state/kinds'
import {Chip} from '@/ui/Chip'
import {ChipGroup} from '@/ui/ChipGroup'
import {Image} from '@/ui/Image'
import {FILTER} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {metrics} from '@/ui/theme/metrics'
import {activeSceneView} from '../../state/activeView'
import {withRouteName} from '../withRouteName'
import {SectionsView} from './SectionsView'

interface BarProps {
  routeName: string
  toggleFilter: () => void
  /** The chosen filters are being saved. */
  isApplying: boolean
}

/** Above the list: opens the filters, and switches between the sections of things. The map has no use for it. */
export const Bar = withRouteName(function Bar({routeName, toggleFilter, isApplying}: BarProps) {
  const t = useTexts('scenes.articles.filter')
  const sceneView = useSelector((state) => activeSceneView(state, routeName))
  // Stays below the hooks, since React needs the same hooks to run at every render, also when the
  // view changes to the map.
  if (isMap(sceneView)) return null
  const isFood = sceneView === SceneView.BROWSE_FREE_FOOD
  // Shares its style of 35 by 35 with the spinner that takes its place, so the swap asks for no
  // other size.
  const picture = <Image source={FILTER} resizeMode="contain" style={styles.icon} />
  return (
    <View style={styles.bar}>
      <Layout.MaxWidth>
        <ChipGroup scroll shouldResetToStart={isFood}>
          <Chip
            icon={isApplying ? <LoadingSpinner style={styles.icon} /> : picture}
            disabled={isApplying}
            aria-busy={isApplying}
            accessibilityLabel={t('accessibilityLabel')}
            onPress={toggleFilter}
            style={styles.filter}
          >
            {t('text')}
          </Chip>
          {!isFood && <SectionsView />}
        </ChipGroup>
      </Layout.MaxWidth>
    </View>
  )
})

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    paddingVertical: metrics.spacing,
    borderBottomWidth: 1,
    borderBottomColor: metrics.colors.lighterGrey,
    backgroundColor: metrics.colors.white,
  },
  // The picture brings the rest of the padding with it.
  filter: {paddingHorizontal: metrics.halfSpacing},
  icon: {width: 35, height: 35},
})
