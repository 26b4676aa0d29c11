/*
 * Searches the app's source files as plain text for two slips: keys that the table lacks, and text
 * tables imported only for their side effect.
 */
import {readdirSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import i18next from './i18n'

/**
 * Only quoted strings that begin with a top group of the loaded table count as keys; keys put
 * together from templates are not seen.
 */
const NAMESPACES = Object.keys(i18next.getResourceBundle('en', 'translation')).join('|')
const KEY = new RegExp(`['"]((?:${NAMESPACES})(?:\\.\\w+)+)['"]`, 'g')
const APP = join(__dirname, '../..')

const isSource = (name: string) => /\.tsx?$/.test(name) && !name.includes('.test.')

const sources = () =>
  readdirSync(APP, {recursive: true, encoding: 'utf8'})
    .filter(isSource)
    .map((name) => ({name, code: readFileSync(join(APP, name), 'utf8')}))

/**
 * A text with plural forms is stored under endings such as `_other`, not under its bare key.
 */
const has = (key: string) => i18next.exists(key) || i18next.exists(`${key}_other`)

test('every text that the code names is in the table', () => {
  const missing = sources().flatMap(({name, code}) =>
    [...code.matchAll(KEY)].filter(([, key = '']) => !has(key)).map(([, key]) => `${name}: ${key}`),
  )
  expect(missing).toEqual([])
})

// Release builds leave out a table from which nothing is imported, so its user hands it to `addTexts`.
test('no table is imported without a name', () => {
  const nameless = sources().filter(({code}) => /^import '.+\/(?!featureTexts)\w+Texts'$/m.test(code))
  expect(nameless.map(({name}) => name)).toEqual([])
})
