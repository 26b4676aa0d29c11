import type {CSSProperties} from 'react'
import {type ImageProps, Image as PlatformImage, StyleSheet, View, type ViewStyle} from 'react-native'
import {loadOnceOnline} from '@/platform/photo/loadOnceOnline'

export type {ImageProps, ImageSourcePropType} from 'react-native'

const FITS: Partial<Record<string, CSSProperties['objectFit']>> = {cover: 'cover', contain: 'contain', stretch: 'fill'}
const FILL: CSSProperties = {position: 'absolute', width: '100%', height: '100%'}

interface Source {
  uri?: string
  /** Only pictures that the app brings along know their size. */
  width?: number
  height?: number
}

/** What shows until the picture has arrived, and in place of one that never does. */
const backdrop = (uri: string) => ({backgroundImage: `url("${uri}")`, backgroundSize: 'cover'}) as ViewStyle

const drawings = new Map<string, ViewStyle>()

/** The background that shows a shipped picture; in one colour, that colour cut to the picture's shape. */
function drawingOf({uri, width, height}: Source, fit: CSSProperties['objectFit'], tint?: string) {
  const key = `${uri} ${fit} ${tint}`
  const known = drawings.get(key)
  if (known) return known
  const image = `url("${uri}")`
  const size = fit === 'fill' ? '100% 100%' : fit
  const look = tint
    ? {backgroundColor: tint, maskImage: image, maskSize: size, maskPosition: 'center', maskRepeat: 'no-repeat'}
    : {backgroundImage: image, backgroundSize: size, backgroundPosition: 'center', backgroundRepeat: 'no-repeat'}
  const {drawing} = StyleSheet.create({drawing: {flexBasis: 'auto', width, height, ...look} as ViewStyle})
  drawings.set(key, drawing)
  return drawing
}

/**
 * Every screen draws its pictures through this component. The library's own measures each picture, loads it through a
 * second element and draws it twice, which makes long lists stutter; it only serves what plain elements cannot show.
 */
export function Image(props: ImageProps) {
  const {source, style, resizeMode, tintColor, blurRadius, onError, onLoad, defaultSource, ...others} = props
  const {accessibilityLabel, ...rest} = others
  const flat = StyleSheet.flatten(style)
  const objectFit = FITS[resizeMode ?? flat?.resizeMode ?? 'cover']
  const tint = (tintColor ?? flat?.tintColor) as string | undefined
  const {uri, width, height} = (source ?? {}) as Source
  const isShipped = uri && width !== undefined && !onLoad
  if (!objectFit || blurRadius || Array.isArray(source) || (tint && !isShipped)) return <PlatformImage {...props} />
  if (isShipped) {
    const label = accessibilityLabel ?? props['aria-label']
    return (
      <View
        {...rest}
        accessibilityRole={undefined}
        role={label ? 'img' : undefined}
        aria-label={label}
        style={[drawingOf({uri, width, height}, objectFit, tint), style as ViewStyle]}
      />
    )
  }
  const meanwhile = (defaultSource as Source | undefined)?.uri
  return (
    <View {...rest} style={[styles.picture, {width, height}, meanwhile ? backdrop(meanwhile) : undefined, style]}>
      {uri ? (
        <img
          key={uri}
          src={uri}
          alt={accessibilityLabel ?? ''}
          draggable={false}
          onLoad={(event) => {
            event.currentTarget.style.visibility = ''
            onLoad?.(event as never)
          }}
          onError={(event) => {
            // In place of a picture that fails to load the browser would draw a torn page.
            event.currentTarget.style.visibility = 'hidden'
            loadOnceOnline(event.currentTarget)
            onError?.(event as never)
          }}
          style={{...FILL, objectFit}}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({picture: {flexBasis: 'auto', overflow: 'hidden', zIndex: 0}})
