// npx node tools/pictures/build.ts: draws every picture anew, as SVG for the web and as PNG or JPEG for phones.
import {mkdirSync, writeFileSync} from 'node:fs'
import {dirname} from 'node:path'
import {Resvg} from '@resvg/resvg-js'
import sharp from 'sharp'
import {type Drawing, toSvg} from './drawing.ts'
import {icons} from './icons.ts'
import {illustrations} from './illustrations.ts'
import {markersAndMarks} from './markers.ts'

const ASSETS = 'App/Assets'
const DENSITIES = [1, 2, 3]

/**
 * Both the SVG and the pixel files come from the same text. Paths under Guide/ become JPEG, which
 * has no transparency, so the picture is flattened first.
 */
async function write(file: string, drawing: Drawing) {
  const svg = toSvg(drawing)
  const isPhotograph = file.startsWith('Guide/')
  mkdirSync(dirname(`${ASSETS}/${file}`), {recursive: true})
  writeFileSync(`${ASSETS}/${file}.svg`, svg)
  for (const density of drawing.densities ?? DENSITIES) {
    const suffix = density === 1 ? '' : `@${density}x`
    const pixels = new Resvg(svg, {fitTo: {mode: 'zoom', value: density}}).render().asPng()
    const picture = isPhotograph
      ? sharp(pixels).flatten().jpeg({quality: 82, mozjpeg: true})
      : sharp(pixels).png({palette: true, quality: 92, effort: 10, compressionLevel: 9})
    await picture.toFile(`${ASSETS}/${file}${suffix}.${isPhotograph ? 'jpg' : 'png'}`)
  }
}

const wanted = process.argv[2] ?? ''
const pictures = Object.entries({...icons, ...markersAndMarks, ...illustrations})
// The match is a case-sensitive part of the path: Heart takes in both Icons/CardsWithHeart and
// Icons/NotificationHeart.
for (const [file, drawing] of pictures) if (file.includes(wanted)) await write(file, drawing)
// The browser's tab shows the app's own icon.
writeFileSync('web/public/icon.svg', toSvg(illustrations.AppIcon as Drawing))
console.log(`Drew ${pictures.length} pictures into ${ASSETS}.`)
