/** The square part of a picture that is kept: its middle in the picture's own pixels, and how much it is enlarged. */
export interface Part {
  x: number
  y: number
  zoom: number
}

export interface Size {
  width: number
  height: number
}

export const MAX_ZOOM = 4

/** How many of the picture's pixels the part is wide and high. */
export const sideOf = ({width, height}: Size, {zoom}: Part) => Math.min(width, height) / zoom

export const wholePart = ({width, height}: Size): Part => ({x: width / 2, y: height / 2, zoom: 1})

const within = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most)

/** The nearest part that lies on the picture. */
export function onPicture(size: Size, part: Part): Part {
  const zoom = within(part.zoom, 1, MAX_ZOOM)
  const half = sideOf(size, {...part, zoom}) / 2
  return {x: within(part.x, half, size.width - half), y: within(part.y, half, size.height - half), zoom}
}

/** The part after the picture has been dragged, by so many times the side of the frame. */
export function drag(size: Size, part: Part, right: number, down: number): Part {
  const side = sideOf(size, part)
  return onPicture(size, {...part, x: part.x - right * side, y: part.y - down * side})
}
