const {readFileSync} = require('node:fs')
const {resolve} = require('node:path')
const worker = require('@expo/metro-config/build/transform-worker/transform-worker')

/** In bytes. Below this a request takes longer than the drawing that it brings. */
const SMALL = 1000

const sizeOf = (drawing) => {
  const [, width, height] = /<svg[^>]*?\bwidth="(\d+)"[^>]*?\bheight="(\d+)"/.exec(drawing) ?? []
  return width && {width: Number(width), height: Number(height)}
}

/** Browsers get small drawings with the code that shows them; all else is built as ever. */
exports.transform = (config, root, file, data, options) => {
  if (options.type === 'asset' && options.platform === 'web' && file.endsWith('.svg')) {
    const drawing = readFileSync(resolve(root, file), 'utf8')
    const size = sizeOf(drawing)
    if (size && drawing.length < SMALL) {
      // Only what would end an address or begin something else in it is escaped: the rest compresses better as it is.
      const content = drawing.replaceAll('"', "'").replace(/[#%<>]/g, encodeURIComponent)
      const code = `module.exports = ${JSON.stringify({uri: `data:image/svg+xml,${content}`, ...size})}`
      return worker.transform(config, root, `${file}.js`, Buffer.from(code), {...options, type: 'module'})
    }
  }
  return worker.transform(config, root, file, data, options)
}
