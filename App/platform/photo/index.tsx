import {Image} from 'expo-image'
import {StyleSheet} from 'react-native'
import type {PhotoProps} from './types'

const FADE_MILLISECONDS = 150

/** A photo from the service that fills its parent. In a recycled row it never shows the photo of the row before. */
export const Photo = ({uri, preview, placeholder, onError}: PhotoProps) => (
  <Image
    source={uri || placeholder}
    placeholder={preview ? {uri: preview} : placeholder}
    placeholderContentFit="cover"
    contentFit="cover"
    recyclingKey={uri}
    cachePolicy="memory-disk"
    transition={FADE_MILLISECONDS}
    onError={onError}
    style={StyleSheet.absoluteFill}
  />
)
