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

/** An advert of the network. It takes no room until there is one to show. */
export function Banner({unitId, size, style}: BannerProps) {
  const [hasAdvert, setHasAdvert] = useState(false)
  return (
    <View style={hasAdvert && style}>
      <BannerAd unitId={unitId} size={sizes[size]} onAdLoaded={() => setHasAdvert(true)} />
    </View>
  )
}
