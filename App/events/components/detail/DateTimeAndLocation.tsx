/*
 * Shows the time of an event as a plain line and its address as a line that can be pressed. The
 * parent supplies the finished date text. A press hands the coordinates together with the address
 * to the map overlay, so that line appears only when both are there.
 */
import {type ImageSourcePropType, StyleSheet, View} from 'react-native'
import {showOpenInMapsOrCopyTextOverlay} from '@/discovery/map/openInMaps'
import type {Coordinate} from '@/platform/map/types'
import {Image} from '@/ui/Image'
import {EVENT_CALENDAR, ICON_ARTICLES_MAP_BLACK} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'

const Picture = ({source}: {source: ImageSourcePropType}) => (
  <Image source={source} resizeMode="contain" style={styles.picture} />
)

interface DateTimeAndLocationProps {
  /**
   * Printed as it comes, so formatting and time zone are settled by the caller.
   */
  dateTime: string
  /** Where to meet; nothing for an event online. */
  address?: string
  /**
   * An address without a place, or a place without an address, leaves the second line out.
   */
  place?: Coordinate
}

/** When an event takes place and where, which a press shows in a map app. */
export const DateTimeAndLocation = ({dateTime, address, place}: DateTimeAndLocationProps) => (
  <View style={styles.lines}>
    <View style={styles.line}>
      <Picture source={EVENT_CALENDAR} />
      <Text style={styles.words}>{dateTime}</Text>
    </View>
    {address && place ? (
      <Pressable
        onPress={() => showOpenInMapsOrCopyTextOverlay(place.latitude, place.longitude, address)}
        style={styles.line}
      >
        <Picture source={ICON_ARTICLES_MAP_BLACK} />
        <Text underline style={styles.words}>
          {address}
        </Text>
      </Pressable>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  lines: {gap: metrics.threeQuarterSpacing},
  line: {flexDirection: 'row', alignItems: 'center', gap: metrics.threeQuarterSpacing},
  picture: {width: 24, height: 24},
  words: {flex: 1},
})
