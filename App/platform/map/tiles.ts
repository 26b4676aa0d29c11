import {MAX_ZOOM, type Size, TILE_SIZE, type View, worldSize} from './mercator'

const FADE = 180
/** Neighbours overlap by this much: browsers leave hairlines between pictures that they scale. */
const OVERLAP = 0.6
/** In tiles. Further from its corner than this, a level starts anew. */
const FAR = 2000

interface Level {
  zoom: number
  element: HTMLElement
  /** The tile that stands at the element's corner; counted from there, positions stay small enough to be exact. */
  corner: {x: number; y: number}
  tiles: Map<string, HTMLImageElement>
  loading: Set<string>
}

/** Draws the ground under a map, tile by tile, into an element. `address` holds {z}, {x} and {y}. */
export function createTiles(ground: HTMLElement, address: string) {
  let levels: Level[] = []
  let tidying: ReturnType<typeof setTimeout> | undefined
  let landing: ReturnType<typeof setTimeout> | undefined

  function levelAt(zoom: number, view: View): Level {
    const tilesAcross = 2 ** zoom
    const corner = {x: Math.floor(view.x * tilesAcross), y: Math.floor(view.y * tilesAcross)}
    const known = levels.find((level) => level.zoom === zoom && Math.abs(level.corner.x - corner.x) < FAR)
    if (known) return known
    const element = document.createElement('div')
    Object.assign(element.style, {position: 'absolute', left: 0, top: 0, transformOrigin: '0 0'})
    const level: Level = {zoom, element, corner, tiles: new Map(), loading: new Set()}
    levels.push(level)
    return level
  }

  function dropTile({tiles, loading}: Level, key: string) {
    const picture = tiles.get(key)
    if (loading.delete(key)) picture?.removeAttribute('src')
    picture?.remove()
    tiles.delete(key)
  }

  /** The last level stays below the new one until that is complete, so that the ground never shows through. */
  function tidyUp(current: Level) {
    clearTimeout(tidying)
    if (current.loading.size > 0) return
    tidying = setTimeout(() => {
      for (const level of levels) if (level !== current) level.element.remove()
      levels = [current]
    }, FADE)
  }

  function addTile(level: Level, column: number, row: number) {
    const {zoom, element, corner, tiles, loading} = level
    const key = `${column}/${row}`
    if (tiles.has(key)) return
    const tilesAcross = 2 ** zoom
    const picture = new Image()
    picture.alt = ''
    picture.draggable = false
    Object.assign(picture.style, {
      position: 'absolute',
      left: `${(column - corner.x) * TILE_SIZE}px`,
      top: `${(row - corner.y) * TILE_SIZE}px`,
      width: `${TILE_SIZE + OVERLAP}px`,
      height: `${TILE_SIZE + OVERLAP}px`,
      opacity: 0,
      transition: `opacity ${FADE}ms`,
    })
    const done = () => {
      loading.delete(key)
      if (levels.at(-1) === level) tidyUp(level)
    }
    picture.onload = () => {
      picture.style.opacity = '1'
      done()
    }
    // Asked for again when the map next moves.
    picture.onerror = () => {
      dropTile(level, key)
      done()
    }
    const values: Record<string, number> = {z: zoom, x: ((column % tilesAcross) + tilesAcross) % tilesAcross, y: row}
    picture.src = address.replace(/\{([zxy])\}/g, (_, name: string) => String(values[name]))
    tiles.set(key, picture)
    loading.add(key)
    element.append(picture)
  }

  function fill(level: Level, view: View, {width, height}: Size) {
    const world = worldSize(view.zoom)
    const tilesAcross = 2 ** level.zoom
    const edge = (middle: number, points: number) => Math.floor((middle + points / world) * tilesAcross)
    const [left, right] = [edge(view.x, -width / 2), edge(view.x, width / 2)]
    const [top, bottom] = [edge(view.y, -height / 2), edge(view.y, height / 2)]
    for (const key of level.tiles.keys()) {
      const [column = 0, row = 0] = key.split('/').map(Number)
      if (column < left - 2 || column > right + 2 || row < top - 2 || row > bottom + 2) dropTile(level, key)
    }
    for (let row = Math.max(0, top); row <= Math.min(bottom, tilesAcross - 1); row++)
      for (let column = left; column <= right; column++) addTile(level, column, row)
  }

  /** A moving level is scaled as it is; once at rest, the browser draws it anew, and sharp. */
  function lift() {
    clearTimeout(landing)
    for (const {element} of levels) element.style.willChange = 'transform'
    landing = setTimeout(() => {
      for (const {element} of levels) element.style.willChange = 'auto'
    }, FADE)
  }

  function place({zoom, element, corner}: Level, view: View, {width, height}: Size) {
    const world = worldSize(view.zoom)
    const at = (tile: number, middle: number, length: number) => (tile / 2 ** zoom - middle) * world + length / 2
    const [x, y] = [at(corner.x, view.x, width), at(corner.y, view.y, height)]
    element.style.transform = `translate(${x}px, ${y}px) scale(${2 ** (view.zoom - zoom)})`
  }

  return {
    draw(view: View, size: Size) {
      if (size.width === 0) return
      const current = levelAt(Math.min(MAX_ZOOM, Math.round(view.zoom)), view)
      if (levels.at(-1) !== current || !current.element.isConnected) {
        levels = [...levels.filter((level) => level !== current), current]
        ground.append(current.element)
        // What has not arrived for the last level is not needed any more.
        for (const level of levels) if (level !== current) for (const key of level.loading) dropTile(level, key)
      }
      fill(current, view, size)
      for (const level of levels) place(level, view, size)
      lift()
      tidyUp(current)
    },
    remove() {
      clearTimeout(tidying)
      clearTimeout(landing)
      for (const {element} of levels) element.remove()
      levels = []
    },
  }
}

export type Tiles = ReturnType<typeof createTiles>
