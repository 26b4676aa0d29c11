/*
 * Puts a heading with the distance above a map of the event. One coordinate feeds the distance,
 * the map and the larger map screen that zoomMap opens, so the three cannot point to different
 * spots.
 */
import {StyleSheet, View} from 'react-native'
import {Distance} from '@/core/format/Distance'
import {useTexts} from '@/core/i18n/t'
import {PlaceMap} from '@/discovery/map/PlaceMap'
import {redirectToEventDetailsMap} from '@/navigation/redirects/community'
import type {Coordinate} from '@/platform/map/types'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

/** Where an event takes place, and how far that is from home. */
export function DetailMap({location}: {location: Coordinate}) {
  const t = useTexts('scenes.eventDetail.map')
  return (
    <View style={styles.place}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" size="xsmall" weight="medium" uppercase>
          {t('context')}
        </Text>
        <Distance location={location} icon="locationGrey" flush />
      </View>
      <PlaceMap {...location} zoomMap={() => redirectToEventDetailsMap(location)} />
    </View>
  )
}

/**
 * The heading's free space goes between its two items, which keeps the title at one edge and the
 * distance at the other.
 */
const styles = StyleSheet.create({
  place: {gap: metrics.threeQuarterSpacing},
  heading: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
})
