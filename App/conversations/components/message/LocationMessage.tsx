/*
 * Draws a message that carries a place as a small map card, with the address, an optional note and
 * the time beneath it. The place is read out of the message body, which is turned into a map
 * region for a preview that can be neither moved nor zoomed. A clear press area covers the whole
 * card and hands the coordinates and address to the map app overlay. The options passed in come
 * after that area, so they lie on top of it and keep their own presses.
 */
import type {ReactNode} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {readLocationBody} from '@/conversations/state/locationBody'
import type {Message} from '@/conversations/state/records'
import {useTexts} from '@/core/i18n/t'
import {MAP_HEIGHTS, mapHeight, mapWidth, ZOOM_LEVEL} from '@/discovery/map/constants'
import {MapPreview} from '@/discovery/map/MapPreview'
import {showOpenInMapsOrCopyTextOverlay} from '@/discovery/map/openInMaps'
import {getDelta} from '@/discovery/map/region'
import {Text} from '@/ui/Text'
import {Time} from '@/ui/Time'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {MESSAGE_WIDTH} from './orientation'

interface LocationMessageProps {
  message: Message
  isOwn: boolean
  options: ReactNode
}

/** Where to pick something up. A press opens the place in a map app. */
export function LocationMessage({message: {body, createdAt}, isOwn, options}: LocationMessageProps) {
  const t = useTexts('components.pickupInfo')
  // A message without a body is read as an empty text, so the reader is given a string in either
  // case.
  const {latitude, longitude, address, note} = readLocationBody(body ?? '')
  // Compared with undefined and not tested for truth, because 0 is a real coordinate: a place on
  // the equator has latitude 0 and must still be drawn.
  if (latitude === undefined || longitude === undefined) return null
  // The parsed point is the centre, and getDelta adds how much of the map around it is shown at
  // the close zoom level.
  const region = {latitude, longitude, ...getDelta(ZOOM_LEVEL.CLOSE, {width: mapWidth, height: mapHeight})}
  return (
    <View style={styles.card}>
      <MapPreview region={region} mapHeight={MAP_HEIGHTS.MESSAGE_CARD} scrollEnabled={false} zoomEnabled={false} />
      <View style={[styles.text, isOwn ? styles.own : styles.others]}>
        <Text>{t('location.address', {address})}</Text>
        {note ? <Text>{t('location.note', {note})}</Text> : null}
        <Time style={styles.time}>{createdAt}</Time>
      </View>
      <Pressable
        accessibilityRole="link"
        accessibilityLabel={t('location.address', {address})}
        onPress={() => showOpenInMapsOrCopyTextOverlay(latitude, longitude, address)}
        style={StyleSheet.absoluteFill}
      />
      {options}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {width: MESSAGE_WIDTH, maxWidth: '100%', overflow: 'hidden', borderRadius: metrics.borderRadius.large},
  text: {
    gap: metrics.eighthSpacing,
    paddingVertical: metrics.halfSpacing,
    paddingHorizontal: metrics.threeQuarterSpacing,
  },
  own: {backgroundColor: colors.tonal.darkLilac_50},
  others: {backgroundColor: colors.base.greySoft},
  // Dark enough on both grounds.
  time: {color: metrics.colors.darkGrey},
})
