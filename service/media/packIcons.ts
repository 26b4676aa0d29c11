// Collects the drawings that the pictures are composed of: npx node service/media/packIcons.ts <folder of icons.json>
// They are Microsoft's Fluent Emoji (MIT licence). The whole set weighs 100 MB, so only what is shown is kept here.
import {readFileSync, writeFileSync} from 'node:fs'
import {gzipSync} from 'node:zlib'
import sharp from 'sharp'
import {kinds} from '../seed/catalogue/kinds.ts'
import {stories} from '../seed/posts.ts'
import {categories} from '../seed/stories.ts'
import {thingsOf} from './scene.ts'
import {PROPS} from './stage.ts'

const RASTER = 128
const {icons: all} = JSON.parse(readFileSync(`${process.argv[2]}/icons.json`, 'utf8'))

/** Where the drawing lies in its 32 × 32 box: things stand on their lowest point. */
async function boundsOf(body: string) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${RASTER}" height="${RASTER}" viewBox="0 0 32 32">${body}</svg>`
  const {info} = await sharp(Buffer.from(svg)).trim({threshold: 30}).png().toBuffer({resolveWithObject: true})
  const unit = 32 / RASTER
  return [-(info.trimOffsetLeft ?? 0), -(info.trimOffsetTop ?? 0), info.width, info.height].map(
    (value) => Math.round(value * unit * 10) / 10,
  )
}

const shorten = (body: string) =>
  body.replace(/\d+\.\d{3,}/g, (number) => String(Math.round(Number(number) * 100) / 100))

const pictures = [
  ...kinds.flatMap(({entries}) => entries.map(([, , picture]) => picture)),
  ...stories.flatMap(({picture}) => picture ?? []),
]
const icons = categories.map(({icon}) => icon)
const packed: Record<string, {body: string; box: number[]}> = {}
for (const name of [...new Set([...pictures.flatMap(thingsOf), ...PROPS, ...icons])].sort()) {
  const icon = all[name]
  if (!icon) throw new Error(`There is no drawing "${name}"`)
  // The same id may stand for different gradients in two drawings.
  const body = shorten(icon.body).replace(/(id="|url\(#|href="#)/g, `$1${name}-`)
  packed[name] = {body, box: await boundsOf(icon.body)}
}
writeFileSync(new URL('drawings.json.gz', import.meta.url), gzipSync(JSON.stringify(packed), {level: 9}))
console.log(`Packed ${Object.keys(packed).length} drawings.`)
