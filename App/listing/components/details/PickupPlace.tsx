/*
 * Shows the distance to a listing, a map if the coordinates are known, and a note that nothing is
 * delivered, unless the kind goes without it. Pressing through to the larger map is left to
 * PlaceMap, which gets the redirect as `zoomMap`.
 */
import {StyleSheet, View} from 'react-native'
import {ArticleDistance} from '@/core/format/Distance'
import {useTexts} from '@/core/i18n/t'
import {PlaceMap} from '@/discovery/map/PlaceMap'
import {redirectToArticlePickupMap} from '@/navigation/redirects/articles'
import {Text} from '@/ui/Text'
import {TextWithEmphasis} from '@/ui/TextWithEmphasis'
import {metrics} from '@/ui/theme/metrics'
import {Subcategory} from '../../state/kinds'
import type {ListingPartProps} from './parts'

/** People who buy something, or bring what somebody looks for, agree on the way by themselves. */
const WITHOUT_NOTE: readonly string[] = [Subcategory.SELL_PRODUCT, Subcategory.WANTED_PRODUCT]

/** Where a listing can be picked up, roughly. */
export function PickupPlace({article: {id, location}, subcategory}: ListingPartProps) {
  const t = useTexts('scenes.articleDetail')
  // A listing without a location gives two undefined values here instead of an error.
  const {latitude, longitude} = location ?? {}
  // The types are checked, not the truth of the values, because 0 is a valid coordinate: a place
  // at latitude 51.5 and longitude 0 still gets its map. Both are required, so half a position
  // shows none.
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
        <PlaceMap
          latitude={latitude}
          longitude={longitude}
          useCircleMarker
          zoomMap={() => redirectToArticlePickupMap(id)}
        />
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
})
