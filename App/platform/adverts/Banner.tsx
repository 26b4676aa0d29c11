/*
 * Shows a network banner inside a view that gets the caller's style, and so its room, only once an
 * advert has loaded, unless the place is to be kept from the start.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {BannerAd, BannerAdSize} from 'react-native-google-mobile-ads'
import type {BannerProps} from './types'

const sizes = {
  large: BannerAdSize.LARGE_BANNER,
  mediumRectangle: BannerAdSize.MEDIUM_RECTANGLE,
  inlineAdaptive: BannerAdSize.INLINE_ADAPTIVE_BANNER,
  anchoredAdaptive: BannerAdSize.ANCHORED_ADAPTIVE_BANNER,
} as const

/** An advert of the network. */
export function Banner({unitId, size, style, keepsPlace}: BannerProps) {
  // Never goes back to false, so a later load cannot make the room collapse.
  const [hasAdvert, setHasAdvert] = useState(false)
  return (
    <View style={(keepsPlace || hasAdvert) && style}>
      <BannerAd unitId={unitId} size={sizes[size]} onAdLoaded={() => setHasAdvert(true)} />
    </View>
  )
}
