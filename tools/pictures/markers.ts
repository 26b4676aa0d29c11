/*
 * Draws what lies on the map and the small marks that a single glyph cannot give, such as radio
 * buttons, read ticks and the half star. Map things go through onMap, which sets a disc on a
 * shadow; clusters, pins and marks are put together from circles and paths in points of their own
 * canvas. SVG paints in the order of the text, so the ground comes first in each body and the sign
 * last. Both groups end in one table by asset path.
 */
import {type Drawing, disc, fitted, glyph, icon, place} from './drawing.ts'
import {ink} from './palette.ts'

type Pictures = Record<string, Drawing>

/**
 * The last argument is put into the tag as it is, so it must begin with a space.
 */
const circle = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"${more}/>`

/** A soft shadow without a blur, which the phones' renderers and small files do not like. */
const shadow = (x: number, y: number, radius: number) =>
  circle(x, y + 1.5, radius + 1.5, ink.night, ' fill-opacity=".07"') +
  circle(x, y + 1, radius + 0.5, ink.night, ' fill-opacity=".13"')

/** A round thing that lies on a map. */
function onMap(content: Drawing, size: number, ground: string, border: string, share = 0.55): Drawing {
  // Three points stay free on each side for the shadow. At 54 the disc is 48 wide; the outer
  // shadow has a radius of 25.5 around a centre lowered to 28.5, and so ends exactly at the
  // canvas's lower edge, 54. A larger shadow would be cut off.
  const button = disc(content, {size: size - 6, ground, border, borderWidth: 2.5, share})
  const middle = size / 2
  return {width: size, height: size, body: shadow(middle, middle, middle - 3) + place(button, {x: 3, y: 3})}
}

/** The marker of a kind of listing: filled while it is chosen, white otherwise. */
const listingMarkers = (name: string, color: string, active: string, inactive: string): Pictures => ({
  [`Icons/${active}`]: onMap(glyph(name, ink.white), 54, color, ink.white),
  [`Icons/${inactive}`]: onMap(glyph(name, color), 54, ink.white, color),
})

/** A group of markers; the app writes their number over it. */
const cluster = (ground: string, halo: string): Drawing => ({
  width: 54,
  height: 54,
  body:
    circle(27, 27, 26, halo, ' fill-opacity=".22"') +
    circle(27, 27, 21.5, halo, ' fill-opacity=".3"') +
    circle(27, 27, 17, ground),
})

/** A pin that stands with its point on the bottom centre. */
function pin(size: number, color: string, content: string): Drawing {
  // The head is a half circle of radius 16 around 24, 18.5, which is where a dot has to be centred
  // to sit in the middle of it.
  const path = 'M24 48C19 41 8 31.500 8 18.500A16 16 0 0 1 40 18.500C40 31.500 29 41 24 48Z'
  return {
    width: size,
    height: size,
    body: place({width: 48, height: 48, body: `<path d="${path}" fill="${color}"/>${content}`}, {scale: size / 48}),
  }
}

const mapButton = (name: string): Drawing => onMap(glyph(name, ink.dark), 52, ink.white, ink.white, 0.5)

/**
 * The light cluster keeps the brand's colour in its halo, so that its white centre still stands
 * out.
 */
const markers: Pictures = {
  ...listingMarkers('apple-fill', ink.teal, 'AppleWhiteOnTeal', 'AppleTealOnWhite'),
  ...listingMarkers('lamp-fill', ink.teal, 'LampWhiteOnTeal', 'LampTealOnWhite'),
  ...listingMarkers('tag-fill', ink.coral, 'ForSaleActive', 'ForSaleInactive'),
  ...listingMarkers('handshake-fill', ink.primary, 'HandsWhiteOnPurple', 'HandsPurpleOnWhite'),
  ...listingMarkers('megaphone-fill', '#D98200', 'WantedMegaphoneActive', 'WantedMegaphoneInactive'),
  'Icons/ClusterMarkerDark': cluster(ink.primary, ink.primary),
  'Icons/ClusterMarkerLight': cluster(ink.white, ink.primary),
  'Icons/MapmarkerPink': pin(48, ink.coral, circle(24, 18.5, 6.5, ink.white)),
  'Icons/MapmarkerOval': {
    width: 64,
    height: 64,
    body:
      circle(32, 32, 31, ink.coral, ' fill-opacity=".18"') +
      circle(32, 32, 9, ink.white) +
      circle(32, 32, 6.5, ink.coral),
  },
  'Icons/MapmarkerPinkRound': {
    width: 20,
    height: 20,
    body: circle(10, 10, 9, ink.white) + circle(10, 10, 7, ink.coral),
  },
  'Icons/HomeMapIcon': onMap(glyph('house-fill', ink.white), 38, ink.primary, ink.white),
  'Icons/HomeIcon': onMap(glyph('house-fill', ink.white), 38, ink.primary, ink.white),
  'Icons/HomeMap': mapButton('house-bold'),
  'Icons/LocateMeTriangle': mapButton('navigation-arrow-bold'),
  'Icons/Refresh': mapButton('arrow-clockwise-bold'),
  'Icons/Enlarge': onMap(glyph('arrows-out-simple-bold', ink.dark), 40, ink.white, ink.white, 0.5),
  'Icons/ArticlesMapActive': icon('map-pin-fill', ink.primary),
}

/**
 * The radius of 9 and half of the line make 10, so the ring just fills its canvas of 20.
 */
const radio = (line: string, dot = '', ground: string = ink.white): Drawing => ({
  width: 20,
  height: 20,
  body: circle(10, 10, 9, ground, ` stroke="${line}" stroke-width="2"`) + (dot && circle(10, 10, 5, dot)),
})

/** One tick for delivered, two for read; the second stays pale until everybody has read. */
function readMark(ticks: [string, number][]): Drawing {
  const line = 'fill="none" stroke-width="1.800" stroke-linecap="round" stroke-linejoin="round"'
  // Each further tick starts 5 points to the right. The second runs from 6.5 to 16.7 and, with the
  // round end of its line, to 17.6; a third would not fit the width of 18.
  const tick = ([color, opacity]: [string, number], index: number) =>
    `<path d="M${1.5 + index * 5} 6.500l3.200 3.200 7-7.400" stroke="${color}" stroke-opacity="${opacity}" ${line}/>`
  return {width: 18, height: 12, body: ticks.map(tick).join('')}
}

/**
 * The half is filled and the whole outline laid over it. Both stand on the same grid and need no
 * placing.
 */
const halfStar: Drawing = {
  width: 24,
  height: 24,
  body: icon('star-half-fill', ink.gold).body + icon('star', ink.gold).body,
}

/**
 * The star's box of 9 is centred across the coin, but 0.3 points above the middle.
 */
const coin: Drawing = {
  width: 18,
  height: 18,
  body:
    circle(9, 9, 9, '#E08E0B') +
    circle(9, 9, 7.4, '#FFC94D') +
    place(fitted(glyph('star-fill', '#E08E0B'), 9, 9), {x: 4.5, y: 4.2}),
}

/**
 * The ground fills the square up to its corners, and the shoulders end on the lower edge.
 */
const avatar: Drawing = {
  width: 80,
  height: 80,
  body:
    `<path d="M0 0h80v80H0z" fill="${ink.lilac}"/>` +
    circle(40, 31, 14, '#A79FCB') +
    `<path d="M12 80c0-17 12.500-28 28-28s28 11 28 28z" fill="#A79FCB"/>`,
}

/**
 * The inset of 13 leaves 30 by 18 points for the arrows. A corner radius of 20, half the height of
 * 40, gives the pill its round ends.
 */
const swipeThumb: Drawing = {
  width: 56,
  height: 44,
  body:
    `<rect x="2" y="2" width="52" height="40" rx="20" fill="${ink.coral}"/>` +
    place(fitted(glyph('caret-double-right-bold', ink.white), 56, 44, 13), {}),
}

const marks: Pictures = {
  RadioOn: radio(ink.primary, ink.primary),
  RadioOff: radio('#8F8F8F'),
  RadioDisabled: radio(ink.lightGrey, '', '#F3F3F3'),
  StarHalfFilled: halfStar,
  PlaceholderAvatar: avatar,
  'Icons/Delivered': readMark([[ink.grey, 1]]),
  'Icons/PartialReadAndDelivered': readMark([
    [ink.primary, 1],
    [ink.primary, 0.35],
  ]),
  'Icons/ReadAndDelivered': readMark([
    [ink.primary, 1],
    [ink.primary, 1],
  ]),
  'Icons/CoinSmall': coin,
  'Icons/SwipeButtonOval': swipeThumb,
  'Icons/PantryPal': disc(glyph('basket-fill', ink.white), {size: 20, ground: ink.primary, share: 0.62}),
  'Icons/NextDoorIcon': disc(glyph('house-line-fill', ink.green), {size: 48, ground: ink.greenTint, share: 0.6}),
}

/**
 * On an equal path a mark would replace a marker.
 */
export const markersAndMarks: Pictures = {...markers, ...marks}
