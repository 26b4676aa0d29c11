import {createHash, randomUUID} from 'node:crypto'
import {mkdir, readFile, rename, writeFile} from 'node:fs/promises'
import {join, resolve} from 'node:path'
import {renderAsync} from '@resvg/resvg-js'
import sharp from 'sharp'

/** Most pictures fill their frame; those that do not are "clear" around what they show. */
type Format = 'webp' | 'png' | 'clear'

/** Drawings take a moment, so they are kept for later starts too. The name holds the drawing's own hash. */
const CACHE = resolve('node_modules/.cache/tavo-service')
const MOST_IN_MEMORY = 3000

/** The app's own typeface, so that maps look the same whatever this machine has. */
const font = {loadSystemFonts: false, fontFiles: [resolve('App/Assets/fonts/Figtree-SemiBold.ttf')]}

const rendered = new Map<string, Promise<Buffer>>()

async function paint(svg: string, width: number, format: Format) {
  const hasText = svg.includes('<text')
  const image = await renderAsync(svg, {
    fitTo: {mode: 'width', value: width},
    font: hasText ? font : {loadSystemFonts: false},
  })
  const raw = {width: image.width, height: image.height, channels: 4} as const
  if (format === 'clear') return sharp(image.pixels, {raw}).webp({quality: 90}).toBuffer()
  const picture = sharp(image.pixels, {raw}).flatten()
  return format === 'png' ? picture.png({compressionLevel: 9}).toBuffer() : picture.webp({quality: 82}).toBuffer()
}

async function fromDiskOr(name: string, draw: () => Promise<Buffer>) {
  const file = join(CACHE, name)
  const known = await readFile(file).catch(() => undefined)
  if (known) return known
  const picture = await draw()
  // Two names can stand for the same drawing, so each writes a file of its own.
  const unfinished = `${file}.${randomUUID()}`
  await mkdir(CACHE, {recursive: true})
  await writeFile(unfinished, picture)
  await rename(unfinished, file)
  return picture
}

const fileName = (svg: string, width: number, format: Format) =>
  `${createHash('sha1').update(svg).digest('base64url')}-${width}.${format}`

/** The picture of a drawing, made at most once for each name and width. */
export function render(name: string, draw: () => string, width: number, format: Format = 'webp') {
  const key = `${name} ${width}`
  const known = rendered.get(key)
  if (known) return known
  const svg = draw()
  const picture = fromDiskOr(fileName(svg, width, format), () => paint(svg, width, format))
  picture.catch(() => rendered.delete(key))
  if (rendered.size >= MOST_IN_MEMORY) rendered.clear()
  rendered.set(key, picture)
  return picture
}
