import type {CSSProperties, ReactEventHandler} from 'react'
import {AssetRegistry, type ImageProps, Image as PlatformImage, StyleSheet, View, type ViewStyle} from 'react-native'

export type {ImageProps, ImageSourcePropType} from 'react-native'

const FITS: Partial<Record<string, CSSProperties['objectFit']>> = {cover: 'cover', contain: 'contain', stretch: 'fill'}
const FILL: CSSProperties = {position: 'absolute', width: '100%', height: '100%'}

/** What shows until the picture has arrived, and in place of one that never does. */
const backdrop = (uri: string) => ({backgroundImage: `url("${uri}")`, backgroundSize: 'cover'}) as ViewStyle

/** A shipped picture is one file in browsers, whatever the density. */
function resolve(source: ImageProps['source']) {
  if (typeof source !== 'number') return source as {uri?: string; width?: number; height?: number} | undefined
  const {httpServerLocation, name, type, width, height} = AssetRegistry.getAssetByID(source)
  return {uri: `${httpServerLocation}/${name}.${type}`, width, height}
}

/**
 * Every screen draws its pictures through this component. The library's own measures each picture, loads it through a
 * second element and draws it twice, which makes long lists stutter; it only serves what a plain element cannot show.
 */
export function Image(props: ImageProps) {
  const {source, style, resizeMode, tintColor, blurRadius, onError, onLoad, defaultSource, ...others} = props
  // The picture in it has that role by itself, and none when it has nothing to say.
  const {accessibilityLabel, accessibilityRole, ...rest} = others
  const flat = StyleSheet.flatten(style)
  const objectFit = FITS[resizeMode ?? flat?.resizeMode ?? 'cover']
  if (!objectFit || tintColor || flat?.tintColor || blurRadius || Array.isArray(source))
    return <PlatformImage {...props} accessibilityRole={accessibilityLabel ? accessibilityRole : undefined} />
  const {uri, width, height} = resolve(source) ?? {}
  const meanwhile = resolve(defaultSource)?.uri
  return (
    <View {...rest} style={[styles.picture, {width, height}, meanwhile ? backdrop(meanwhile) : undefined, style]}>
      {uri ? (
        <img
          key={uri}
          src={uri}
          alt={accessibilityLabel ?? ''}
          draggable={false}
          onLoad={onLoad as unknown as ReactEventHandler}
          onError={(event) => {
            // In place of a picture that fails to load the browser would draw a torn page.
            event.currentTarget.style.visibility = 'hidden'
            onError?.(event as never)
          }}
          style={{...FILL, objectFit}}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({picture: {flexBasis: 'auto', overflow: 'hidden', zIndex: 0}})
