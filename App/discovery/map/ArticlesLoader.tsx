/*
 * Draws the pill over the map that starts a new search, with everything it shows read from the
 * articles map state. A press and the recovery hook go through the same `search`, which hands the
 * map's ref to `searchThisArea`. The pill holds a spinner while `hasLoaded` is false, otherwise a
 * label for retrying or for searching.
 */
import type {RefObject} from 'react'
import {StyleSheet} from 'react-native'
import {useRecovery} from '@/core/api/recovery'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {MapHandle} from '@/platform/map/types'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {getArticlesMap} from './articlesMapState'
import {FLOATING_SHADOW} from './constants'
import {searchThisArea} from './zoomArticlesMap'

/** Offers to load the listings where the map has been moved to, and shows that they are loading. */
export function ArticlesLoader({mapRef}: {mapRef: RefObject<MapHandle | null>}) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const {hasLoaded, hasFailed, regionChanged} = useSelector(getArticlesMap)
  // Does nothing while a load is under way, so a press on the spinner cannot start a second one.
  const search = () => {
    if (hasLoaded) dispatch(searchThisArea(mapRef))
  }
  useRecovery(hasFailed === true, search)
  // Stands below the hooks, because React needs the same hooks on each render, also on those that
  // draw nothing.
  if (hasLoaded && !regionChanged && !hasFailed) return null
  return (
    <Pressable onPress={search} style={styles.pill}>
      {hasLoaded === false ? (
        <LoadingSpinner color={metrics.colors.dark} />
      ) : (
        <Text size="small" weight="medium">
          {t(`components.articlesMap.${hasFailed ? 'retry' : 'searchThisArea'}`)}
        </Text>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 130,
    minHeight: 42,
    paddingVertical: 9,
    paddingHorizontal: metrics.spacing,
    borderRadius: metrics.borderRadius.xxlarge,
    backgroundColor: metrics.colors.white,
    boxShadow: FLOATING_SHADOW,
  },
})
