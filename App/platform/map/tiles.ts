import type ImageTile from 'ol/ImageTile'
import Layer from 'ol/layer/Tile'
import XYZ from 'ol/source/XYZ'
import type Tile from 'ol/Tile'
import {prefersReducedMotion} from '../reducedMotion'

const MAX_ZOOM = 19
const FADE = 180
/** A server that fails is left alone for this long, and twice as long after each further failure. */
const PAUSE = 5000

/** The ground under a map. `address` holds {z}, {x} and {y}. */
export function createTiles(address: string) {
  const source = new XYZ({
    url: address,
    maxZoom: MAX_ZOOM,
    // The pictures have twice the pixels, for sharp screens.
    tilePixelRatio: 2,
    // Half way between two levels the closer one takes over, however small its letters would be before.
    zDirection: (resolution, _higher, lower) => resolution - lower * Math.SQRT2,
    transition: prefersReducedMotion() ? 0 : FADE,
  })
  const failed = new Set<Tile>()
  let pause = PAUSE
  let timer: ReturnType<typeof setTimeout> | undefined

  function tryAgain() {
    timer = undefined
    pause *= 2
    const tiles = [...failed]
    failed.clear()
    for (const tile of tiles) tile.load()
  }

  source.on('tileloaderror', ({tile}) => {
    failed.add(tile as ImageTile)
    timer ??= setTimeout(tryAgain, pause)
  })
  source.on('tileloadend', () => {
    pause = PAUSE
  })
  return {layer: new Layer({source}), end: () => clearTimeout(timer)}
}
