import type {ReactNode, Ref} from 'react'
import type {ImageSourcePropType, StyleProp, ViewStyle} from 'react-native'

export interface Coordinate {
  latitude: number
  longitude: number
}

/** A point with the span, in degrees, that a map shows around it. */
export interface MapRegion extends Coordinate {
  latitudeDelta: number
  longitudeDelta: number
}

/** One rule of a map's look, in the form that Google Maps takes. */
export interface MapStyleRule {
  featureType?: string
  elementType?: string
  stylers: Record<string, string>[]
}

export interface MapHandle {
  animateToRegion: (region: MapRegion, milliseconds?: number) => void
}

export interface MoveDetails {
  /** Whether the user moves the map, and not the app. */
  isGesture?: boolean
}

export interface MapViewProps {
  ref?: Ref<MapHandle>
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  testID?: string
  accessibilityLabel?: string
  /** Where the map starts. */
  initialRegion?: MapRegion
  /** The map follows this whenever it changes. */
  region?: MapRegion
  scrollEnabled?: boolean
  maxZoomLevel?: number
  customMapStyle?: readonly MapStyleRule[]
  showsUserLocation?: boolean
  showsMyLocationButton?: boolean
  /** Lets new markers fade in. Phones do so by themselves. */
  animatesMarkers?: boolean
  onPress?: () => void
  /** Called once the map is there. Until then a browser may still be loading its code. */
  onMapReady?: () => void
  /** Called when the browser cannot draw a map. */
  onFail?: () => void
  /** Called over and over while the map moves. */
  onRegionChange?: (region: MapRegion, details: MoveDetails) => void
  /** Called after every move, whoever caused it. */
  onRegionChangeComplete?: (region: MapRegion, details: MoveDetails) => void
}

export interface MarkerHandle {
  /** Shows what has changed in a marker that does not track its changes. */
  redraw: () => void
}

export interface MarkerProps {
  ref?: Ref<MarkerHandle>
  children?: ReactNode
  coordinate: Coordinate
  /** The point of the marker that stands on the coordinate, as shares of its width and height. */
  anchor?: {x: number; y: number}
  image?: ImageSourcePropType
  onPress?: () => void
  zIndex?: number
  /** False keeps the marker out of every cluster. */
  cluster?: boolean
  /** Phones draw a marker as a picture: redrawing it all the time costs a lot. */
  tracksViewChanges?: boolean
  style?: StyleProp<ViewStyle>
  accessibilityLabel?: string
  testID?: string
}
