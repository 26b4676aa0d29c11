import {createHash} from 'node:crypto'
import {mkdir, readFile, rename, writeFile} from 'node:fs/promises'
import {renderAsync} from '@resvg/resvg-js'
import sharp from 'sharp'

/** Drawings take a moment, so they are kept for later starts too. The name holds the drawing's own hash. */
const CACHE = new URL('../../node_modules/.cache/tavo-service/', import.meta.url)
const MOST_IN_MEMORY = 3000

const rendered = new Map<string, Promise<Buffer>>()

async function paint(svg: string, width: number) {
  const image = await renderAsync(svg, {fitTo: {mode: 'width', value: width}, font: {loadSystemFonts: false}})
  const raw = {width: image.width, height: image.height, channels: 4} as const
  return sharp(image.pixels, {raw}).flatten().webp({quality: 82}).toBuffer()
}

async function fromDiskOr(name: string, draw: () => Promise<Buffer>) {
  const file = new URL(`${name}.webp`, CACHE)
  const known = await readFile(file).catch(() => undefined)
  if (known) return known
  const picture = await draw()
  const unfinished = new URL(`${name}.${process.pid}`, CACHE)
  await mkdir(CACHE, {recursive: true})
  await writeFile(unfinished, picture)
  await rename(unfinished, file)
  return picture
}

/** A drawing as a picture of the given width, drawn at most once. */
export function render(svg: string, width: number) {
  const name = `${createHash('sha1').update(svg).digest('base64url')}-${width}`
  const known = rendered.get(name)
  if (known) return known
  const picture = fromDiskOr(name, () => paint(svg, width))
  picture.catch(() => rendered.delete(name))
  if (rendered.size >= MOST_IN_MEMORY) rendered.clear()
  rendered.set(name, picture)
  return picture
}
