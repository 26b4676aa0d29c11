/*
 * Shows the chosen address in a row that looks like a search field, with a map preview below once
 * a region is known. Nothing is edited here: the row and the map both open the same modal. The
 * choice returns through the route's params, which EventEditor writes into the form, and this
 * component is then drawn again with the new location.
 */
import {StyleSheet, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {MAP_HEIGHTS} from '@/discovery/map/constants'
import {MapPreview} from '@/discovery/map/MapPreview'
import {redirectToEventLocationMapModal} from '@/navigation/redirects/modals'
import {Image} from '@/ui/Image'
import {ICON_SEARCH_BLACK} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import type {EventPlace} from '../../state/eventForm'

/** The place of an event in person. It is chosen on a screen of its own. */
export function Location({location}: {location: EventPlace}) {
  const t = useTexts('components.eventCreate.form.location')
  // The two are checked separately. Without an address the row shows the grey placeholder, and
  // without a region there is no map.
  const {address, region} = location
  // Sends the current place along, so the modal knows what was chosen before.
  const choose = () => redirectToEventLocationMapModal({location})
  return (
    <>
      <Pressable onPress={choose} style={styles.row}>
        <Image source={ICON_SEARCH_BLACK} style={styles.icon} />
        <Text size="small" numberOfLines={1} color={address ? undefined : 'darkGrey'} style={styles.address}>
          {address || t('placeholder')}
        </Text>
      </Pressable>
      {region ? (
        <View style={styles.map}>
          <MapPreview
            region={region}
            mapHeight={MAP_HEIGHTS.EVENT_LOCATION}
            scrollEnabled={false}
            zoomEnabled={false}
            onPress={choose}
          />
        </View>
      ) : null}
    </>
  )
}

/**
 * Hiding the overflow clips the map to the rounded corners of its frame.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.halfSpacing,
    minHeight: metrics.button.mediumHeight,
    paddingHorizontal: metrics.spacing,
    borderRadius: metrics.borderRadius.xxlarge,
    backgroundColor: colors.base.greySoft,
  },
  icon: {width: 16, height: 16},
  address: {flex: 1},
  map: {marginTop: metrics.spacing, borderRadius: metrics.borderRadius.normal, overflow: 'hidden'},
})
