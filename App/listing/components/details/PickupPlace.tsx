import {StyleSheet, View} from 'react-native'
import {ArticleDistance} from '@/core/format/Distance'
import {useTexts} from '@/core/i18n/t'
import {mapHeight, mapWidth, ZOOM_LEVEL} from '@/discovery/map/constants'
import {MapPreview} from '@/discovery/map/MapPreview'
import {getDelta} from '@/discovery/map/region'
import {redirectToArticlePickupMap} from '@/navigation/redirects/articles'
import {ErrorBoundaryContainer} from '@/ui/ErrorBoundary'
import {Text} from '@/ui/Text'
import {TextWithEmphasis} from '@/ui/TextWithEmphasis'
import {metrics} from '@/ui/theme/metrics'
import {Subcategory} from '../../state/kinds'
import type {ListingPartProps} from './parts'

/** People who buy something, or bring what somebody looks for, agree on the way by themselves. */
const WITHOUT_NOTE: readonly string[] = [Subcategory.SELL_PRODUCT, Subcategory.WANTED_PRODUCT]

/** On large windows the map must leave room for what else there is to know. */
const HEIGHT = Math.min(mapHeight, 320)

/** Where a listing can be picked up, roughly. */
export function PickupPlace({article: {id, location}, subcategory}: ListingPartProps) {
  const t = useTexts('scenes.articleDetail')
  const {latitude, longitude} = location ?? {}
  const isKnown = typeof latitude === 'number' && typeof longitude === 'number'
  return (
    <View style={styles.place}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" size="medium" weight="medium">
          {t('pickupHeading')}
        </Text>
        <ArticleDistance id={id} icon="locationGrey" flush />
      </View>
      {isKnown && (
        <ErrorBoundaryContainer>
          <View style={styles.map}>
            <MapPreview
              region={{latitude, longitude, ...getDelta(ZOOM_LEVEL.LARGE, {width: mapWidth, height: HEIGHT})}}
              mapHeight={HEIGHT}
              scrollEnabled={false}
              useCircleMarker
              zoomMap={() => redirectToArticlePickupMap(id)}
            />
          </View>
        </ErrorBoundaryContainer>
      )}
      {!WITHOUT_NOTE.includes(subcategory) && (
        <Text size="small" color="darkGrey">
          <TextWithEmphasis size="small">{t('noDelivery')}</TextWithEmphasis>
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  place: {gap: metrics.threeQuarterSpacing},
  heading: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  map: {borderRadius: metrics.borderRadius.normal, overflow: 'hidden'},
})
