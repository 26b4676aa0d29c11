import {globSync, readFileSync} from 'node:fs'
import {dirname, join} from 'node:path'

/** Folders of App that are no features. Everything else there is one, new folders included. */
const COMMON = ['Assets', 'analytics', 'core', 'navigation', 'platform', 'ui']

/** Where the app is put together: these know every feature. */
const KNOWS_ALL = [
  'core/startup/',
  'core/engineering/',
  'core/store/featureSlices.ts',
  'core/store/rootReducer.ts',
  'core/i18n/resources.ts',
  'core/i18n/featureTexts.ts',
]

const IMPORTS = /\b(?:from|import|import\(|mock\()\s*'((?:@\/|\.)[^']+)'/g

/** What a file must not import, by the paths of both below App; nothing when all is well. */
export function wrongImport(file: string, imported: string): string | undefined {
  const [folder = ''] = file.split('/')
  const [target = ''] = imported.split('/')
  if (folder === 'platform' && ['analytics', 'navigation'].includes(target)) {
    return 'platform knows no screens; let it tell, and those above it act'
  }
  if (folder === target || COMMON.includes(target)) return undefined
  const isShared = ['core', 'platform', 'ui'].includes(folder)
  if (isShared && !KNOWS_ALL.some((path) => file.startsWith(path))) {
    return 'platform, ui and core know no feature; pass in what is needed, or register it in core/startup'
  }
  const isScreen = imported.split('/')[1] === 'screens'
  if (isScreen && !COMMON.includes(folder)) return 'features reach screens through the redirects of navigation only'
  return undefined
}

/** Every import that breaks the rule of who may know whom, a line each. */
export function wrongImports(root: string): string[] {
  const app = join(root, 'App')
  return globSync('**/*.{ts,tsx}', {cwd: app}).flatMap((file) => {
    const code = readFileSync(join(app, file), 'utf8')
    return [...code.matchAll(IMPORTS)].flatMap(([, path = '']) => {
      const imported = path.startsWith('@/') ? path.slice(2) : join(dirname(file), path)
      const reason = imported.startsWith('..') ? undefined : wrongImport(file, imported)
      return reason ? [`App/${file} imports ${imported}: ${reason}`] : []
    })
  })
}
