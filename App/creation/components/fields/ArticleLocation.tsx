/*
 * Shows the pickup place of a listing as a heading above a still map, all inside one button that
 * leads to the location screen. The point comes from a selector over the store, and
 * `firstLocation` turns it into the centre of the map region. Nothing is edited here: a new place
 * shows up once the store changes. When the form holds an error for the pickup location, a message
 * appears below the button.
 */
import {Pressable, StyleSheet, useWindowDimensions, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {mapWidth, ZOOM_LEVEL} from '@/discovery/map/constants'
import {MapPreview} from '@/discovery/map/MapPreview'
import {getDelta} from '@/discovery/map/region'
import {firstLocation} from '@/discovery/state/firstLocation'
import {redirectToArticleCreateLocation} from '@/navigation/redirects/articles'
import {ringInside} from '@/ui/focusRing'
import {Image} from '@/ui/Image'
import {InputError} from '@/ui/InputError'
import {CHEVRON_RIGHT_LIGHT_GREY} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {readForm} from '../../state/form'
import {getPickupPoint} from '../../state/pickupLocation'
import {Spacer} from '../Spacer'

/**
 * Used for the zoom calculation and for the preview itself. The two must agree, or the region
 * would be worked out for a different shape than the one drawn.
 */
const MAP_HEIGHT = 126
/**
 * Worked out once when the module loads, from the fixed `mapWidth`, so it does not follow a
 * resized window.
 */
const SPAN = getDelta(ZOOM_LEVEL.MEDIUM, {width: mapWidth, height: MAP_HEIGHT})

/** Where to pick things up. Pressing it leads to the place picker. */
export function ArticleLocation() {
  const {t} = useTranslator()
  const point = useSelector(getPickupPoint)
  // May be null or undefined for a listing without an id. The press handler turns null into
  // undefined before navigating.
  const id = useSelector((state) => readForm(state, 'id'))
  const isMissing = useSelector((state) => Boolean(readForm(state, 'pickupLocation', 'error')))
  // In wide windows the map gets side margins and rounded corners, and below that width it runs
  // from edge to edge.
  const isWide = useWindowDimensions().width >= metrics.widescreen.minWidth
  // Serves as the visible heading and as the accessibility label, so the button is announced by
  // the same words that are shown.
  const header = t('components.articleCreate.articleLocation.header')
  return (
    <>
      <Spacer />
      <Pressable
        {...ringInside}
        accessibilityRole="button"
        accessibilityLabel={header}
        onPress={() => redirectToArticleCreateLocation(id ?? undefined)}
      >
        <Layout.MaxWidth style={styles.heading}>
          <Text color="dark">{header}</Text>
          <Image source={CHEVRON_RIGHT_LIGHT_GREY} style={styles.chevron} />
        </Layout.MaxWidth>
        {/* The whole field is one button. */}
        <View style={[styles.map, isWide && styles.framed]}>
          <MapPreview
            region={{...firstLocation(point), ...SPAN}}
            mapHeight={MAP_HEIGHT}
            scrollEnabled={false}
            zoomEnabled={false}
          />
        </View>
      </Pressable>
      {isMissing ? (
        <Layout.MaxWidth style={styles.error}>
          <InputError text={t('global.error.article.pickupLocation.blank')} />
        </Layout.MaxWidth>
      ) : null}
    </>
  )
}

/**
 * `pointerEvents: 'none'` on `map` matters for behaviour, not looks: touches pass through the
 * preview to the surrounding button instead of being taken by the map. `overflow: 'hidden'` in
 * `framed` is what clips the map to the rounded corners.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: metrics.spacing,
    paddingLeft: metrics.spacing,
    paddingRight: metrics.halfSpacing,
  },
  chevron: {width: 24, height: 25, marginLeft: metrics.quarterSpacing},
  map: {pointerEvents: 'none'},
  framed: {marginHorizontal: metrics.spacing, borderRadius: metrics.borderRadius.normal, overflow: 'hidden'},
  error: {paddingHorizontal: metrics.spacing},
})
