import {createContext} from 'react'
import {createCamera} from './camera'
import {type Size, type View, type WorldPoint, worldSize} from './mercator'
import type {Tiles} from './tiles'

interface Listeners {
  onMove: () => void
  onRest: () => void
  /** Whether markers that come now fade in. */
  fadesMarkers: () => boolean
}

const FADE = 160

/** What one map in the browser is made of: a camera, the ground, and the markers that move with them. */
export function createWebMap({onMove, onRest, fadesMarkers}: Listeners) {
  const markers = new Map<HTMLElement, WorldPoint>()
  let tiles: Tiles | undefined

  function place(element: HTMLElement, point: WorldPoint) {
    const {view, size} = camera
    const world = worldSize(view.zoom)
    const across = point.x - view.x
    const x = (across - Math.round(across)) * world + size.width / 2
    const y = (point.y - view.y) * world + size.height / 2
    element.style.transform = `translate(${x.toFixed(1)}px, ${y.toFixed(1)}px)`
  }

  function redraw() {
    tiles?.draw(camera.view, camera.size)
    for (const [element, point] of markers) place(element, point)
  }

  const camera = createCamera({
    onMove: () => {
      redraw()
      onMove()
    },
    onRest,
  })

  return {
    camera,
    /** Shows a view without that counting as a move. */
    reset(size: Size, view: View, maxZoom?: number) {
      camera.reset(size, view, maxZoom)
      redraw()
    },
    setGround(ground?: Tiles) {
      tiles = ground
      redraw()
    },
    /** Keeps an element on its place until the returned function is called. */
    attach(element: HTMLElement, point: WorldPoint) {
      markers.set(element, point)
      place(element, point)
      if (fadesMarkers()) element.animate({opacity: [0, 1]}, FADE)
      return () => {
        markers.delete(element)
      }
    },
  }
}

export type WebMap = ReturnType<typeof createWebMap>

export const WebMapContext = createContext<WebMap | undefined>(undefined)
