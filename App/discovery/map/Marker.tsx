/*
 * Draws one listing as a picture chosen by its kind and by whether it is the sole selected
 * listing. The owner passes just id and position; the rest is read from the store by id. A press
 * stores this id as the whole selection, and the marker's own highlight then comes back through
 * `isOnlyActive`.
 */
import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {RootState} from '@/core/store/types'
import {getArticle} from '@/listing/state/article'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import {isAndroid} from '@/platform/checks'
import type {Coordinate} from '@/platform/map/types'
import {Image} from '@/ui/Image'
import {getArticlesMap, setActiveArticleIds} from './articlesMapState'
import {ACTIVE, ANCHOR, INACTIVE} from './constants'
import {Map as AppMap} from './Map'
import {markerImage} from './markerImages'
import {useMarkerRedraw} from './useMarkerRedraw'

interface MarkerProps {
  id: number
  /**
   * Compared by its two numbers, so a new object for the same position does not redraw the marker.
   */
  coordinate: Coordinate
}

/**
 * Undefined when the store has no article with this id.
 */
const kindOf = (state: RootState, id: number) => {
  const article = getArticle(state, id)
  return article && subcategoryFromArticle(article)
}

/**
 * With [7] selected, marker 7 is active; with [7, 9], neither is, as that selection belongs to a
 * cluster.
 */
const isOnlyActive = (state: RootState, id: number) => {
  const {activeOrder} = getArticlesMap(state)
  return activeOrder.length === 1 && activeOrder[0] === id
}

/** A listing on the map. A press shows its card. */
export const Marker = memo(
  function Marker({id, coordinate}: MarkerProps) {
    const dispatch = useDispatch()
    const kind = useSelector((state) => kindOf(state, id))
    const title = useSelector((state) => getArticle(state, id)?.title)
    // A boolean, so a new selection redraws the markers whose state flips and leaves the others
    // alone.
    const isActive = useSelector((state) => isOnlyActive(state, id))
    const {marker, redraw} = useMarkerRedraw()
    // Without a matching picture the view inside stays empty but keeps its size.
    const picture = markerImage[kind ?? '']?.[isActive ? ACTIVE : INACTIVE]
    return (
      <AppMap.Marker
        ref={marker}
        coordinate={coordinate}
        anchor={ANCHOR}
        zIndex={isActive ? 2 : 1}
        tracksViewChanges={false}
        accessibilityLabel={title}
        onPress={() => dispatch(setActiveArticleIds([id]))}
        style={isAndroid() && styles.active}
      >
        <View style={isActive ? styles.active : styles.inactive}>
          {picture && <Image source={picture} resizeMode="contain" onLoad={redraw} style={styles.picture} />}
        </View>
      </AppMap.Marker>
    )
  },
  (before, after) =>
    before.id === after.id &&
    before.coordinate.latitude === after.coordinate.latitude &&
    before.coordinate.longitude === after.coordinate.longitude,
)

/**
 * On Android the marker itself has the active size at all times, so its box stays 54 while the
 * picture's view changes between 42 and 54.
 */
const styles = StyleSheet.create({
  inactive: {width: 42, height: 42},
  active: {width: 54, height: 54},
  picture: {width: '100%', height: '100%'},
})
