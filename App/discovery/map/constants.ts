import {Dimensions} from 'react-native'
import {isWeb} from '@/platform/checks'
import {metrics} from '@/ui/theme/metrics'

/** How many degrees of latitude a map shows, from top to bottom. */
export const ZOOM_LEVEL = {CLOSE: 0.0025, MEDIUM: 0.01, LARGE: 0.02, EXTRA_LARGE: 0.04} as const

/** For markers whose middle stands on the point. */
export const ANCHOR = {x: 0.5, y: 0.5} as const

export const ACTIVE = 'active'
export const INACTIVE = 'inactive'

export const ARTICLESMAP_MAX_ZOOM = 16
/** Time for a phone to lay out a picture that has just loaded, before the marker is drawn again. */
export const MARKER_REDRAW_TIMEOUT = 50
/** Lifts controls off the map under them. */
export const FLOATING_SHADOW = '0 2px 6px rgba(0, 0, 0, 0.25)'

/** Longer than any zoom takes. */
export const ANIMATION_WAITING_TIME = 2000

export const GPS_OPTIONS = {timeout: 15_000, maximumAge: 10_000, enableHighAccuracy: true} as const
export const GEOLOCATE_BY_IP_ERROR = 'Geolocation for IP not found'

const {width} = Dimensions.get('window')

/** The usual size of a preview. Three quarters of a desktop's window would be higher than the window. */
export const mapWidth = isWeb() ? Math.min(width, metrics.widescreen.minWidth) : width
export const mapHeight = mapWidth * 0.75

export const MAP_HEIGHTS = {DEFAULT: mapHeight, PICKUP_DETAILS: 192, MESSAGE_CARD: 129, EVENT_LOCATION: 129} as const
