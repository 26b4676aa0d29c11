import OpenLayersMap from 'ol/Map'
import {fromLonLat, toLonLat, transformExtent} from 'ol/proj'
import View from 'ol/View'
import {prefersReducedMotion} from '../reducedMotion'
import {drawable} from './drawable'
import {createInteractions} from './interactions'
import {createTiles} from './tiles'
import type {Coordinate, MapRegion, MoveDetails} from './types'

const MERCATOR = 'EPSG:3857'
const DEGREES = 'EPSG:4326'
/** In layout points. A pointer that moves less is a press. */
const SLOP = 4
const MARKER_FADE = 160

interface Options {
  tiles: string
  region: MapRegion
  maxZoom?: number
  onMove: (region: MapRegion, details: MoveDetails) => void
  /** Once after every move, whoever caused it. */
  onRest: (region: MapRegion, details: MoveDetails) => void
  /** Whether markers that come now fade in. */
  fadesMarkers: () => boolean
}

/** A map in an element of the page, with the markers that move with it. */
export function createWebMap(element: HTMLElement, {tiles, region, maxZoom, ...options}: Options) {
  // The library would only fail at each frame.
  if (!document.createElement('canvas').getContext('2d')) throw new Error('There is nothing to draw a map on')
  const view = new View({maxZoom})
  const ground = createTiles(tiles)
  const interactions = createInteractions()
  const map = new OpenLayersMap({
    target: element,
    view,
    layers: [ground.layer],
    controls: [],
    interactions: interactions.all,
    moveTolerance: SLOP,
  })
  const markers = new Map<HTMLElement, Coordinate>()
  let shown = region
  let isMoving = false
  let isGesture = false
  let hasDragged = false

  /** The closest look that still shows the whole region. */
  function viewOf(target: MapRegion) {
    const {latitude, longitude, latitudeDelta, longitudeDelta} = drawable(target)
    const [across, down] = [longitudeDelta / 2, latitudeDelta / 2]
    const box = [longitude - across, Math.max(-85, latitude - down), longitude + across, Math.min(85, latitude + down)]
    const resolution = view.getResolutionForExtent(transformExtent(box, DEGREES, MERCATOR), map.getSize())
    return {center: fromLonLat([longitude, latitude]), resolution}
  }

  function shownRegion(): MapRegion {
    const [west = 0, south = 0, east = 0, north = 0] = transformExtent(
      view.calculateExtent(map.getSize()),
      MERCATOR,
      DEGREES,
    )
    const [longitude = 0, latitude = 0] = toLonLat(view.getCenter() ?? [0, 0])
    return {latitude, longitude, latitudeDelta: north - south, longitudeDelta: east - west}
  }

  function place(marker: HTMLElement, {latitude, longitude}: Coordinate) {
    const pixel = map.getPixelFromCoordinate(fromLonLat([longitude, latitude]), {wrapX: true})
    // None before the map has been drawn, which places all markers.
    if (pixel) marker.style.transform = `translate(${pixel.map((points) => `${points.toFixed(1)}px`).join()})`
  }

  /** Shows a region without that counting as a move. */
  function show(target: MapRegion) {
    shown = target
    if (!map.getSize()?.every(Boolean)) return
    view.cancelAnimations()
    const {center, resolution} = viewOf(target)
    view.setCenter(center)
    view.setResolution(resolution)
    isMoving = false
  }

  view.on(['change:center', 'change:resolution'], () => {
    isMoving = true
  })
  map.on('change:size', () => {
    // A map that opens in a hidden page has no size yet.
    if (!view.isDef()) show(shown)
    else isMoving = false
  })
  map.on('precompose', () => {
    for (const [marker, coordinate] of markers) place(marker, coordinate)
    if (isMoving) options.onMove(shownRegion(), {isGesture})
  })
  map.on('moveend', () => {
    if (isMoving) options.onRest(shownRegion(), {isGesture})
    isMoving = false
  })
  show(region)

  const viewport = map.getViewport() as HTMLElement
  const takeOver = () => {
    isGesture = true
    hasDragged = false
  }
  for (const input of ['pointerdown', 'wheel', 'keydown']) element.addEventListener(input, takeOver, {capture: true})
  map.on('pointerdrag', () => {
    hasDragged = true
  })
  // The press that ends a drag is none, also where it ends on a marker.
  viewport.addEventListener('click', (event) => hasDragged && event.stopPropagation(), {capture: true})

  return {
    /** Holds the markers. Presses on them reach the map too, which can be dragged by them. */
    viewport,
    show,
    setStill: interactions.setStill,
    animateTo(target: MapRegion, milliseconds: number) {
      view.cancelAnimations()
      isGesture = false
      view.animate({...viewOf(target), duration: prefersReducedMotion() ? 0 : milliseconds})
    },
    /** Keeps an element on its place until the returned function is called. */
    attach(marker: HTMLElement, coordinate: Coordinate) {
      markers.set(marker, coordinate)
      place(marker, coordinate)
      if (options.fadesMarkers() && !prefersReducedMotion()) marker.animate({opacity: [0, 1]}, MARKER_FADE)
      return () => {
        markers.delete(marker)
      }
    },
    end() {
      ground.end()
      map.dispose()
    },
  }
}

export type WebMap = ReturnType<typeof createWebMap>
