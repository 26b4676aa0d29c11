const {existsSync} = require('node:fs')
const {dirname, resolve} = require('node:path')
const {getDefaultConfig} = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

/** What libraries get in browsers in place of parts that weigh far more than the little they need, or do harm here. */
const LIGHTER = {
  'react-native-web/dist/index': 'web/reactNative.ts',
  'react-native-screens': 'web/screens.tsx',
  color: 'web/color.ts',
  './CardContent.js': 'web/CardContent.tsx',
}

/**
 * Browsers take one file for every density, so there each of our pictures is the SVG that stands beside its PNGs:
 * sharp everywhere, and smaller.
 */
config.resolver.resolveRequest = (context, name, platform) => {
  // See "tools/lib/appSettings.ts".
  if (name === './environment.json' && process.env.SETTINGS_FILE) {
    return {type: 'sourceFile', filePath: process.env.SETTINGS_FILE}
  }
  if (platform === 'web' && /\/Assets\/.*\.(png|jpg)$/.test(name)) {
    const drawing = resolve(dirname(context.originModulePath), name.replace(/\.\w+$/, '.svg'))
    if (existsSync(drawing)) return {type: 'assetFiles', filePaths: [drawing]}
  }
  if (platform === 'web' && Object.hasOwn(LIGHTER, name)) {
    return {type: 'sourceFile', filePath: resolve(__dirname, LIGHTER[name])}
  }
  // Nobody animates lists as a whole, yet the animation library would bring them all.
  if (platform === 'web' && /\/Animated(Flat|Section)List$/.test(name)) return {type: 'empty'}
  return context.resolveRequest(context, name, platform)
}

config.transformerPath = require.resolve('./web/iconsAsData.cjs')

module.exports = config
