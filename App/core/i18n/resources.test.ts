import {readdirSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import i18next from './i18n'

const NAMESPACES = Object.keys(i18next.getResourceBundle('en', 'translation')).join('|')
const KEY = new RegExp(`['"]((?:${NAMESPACES})(?:\\.\\w+)+)['"]`, 'g')
const APP = join(__dirname, '../..')

const isSource = (name: string) => /\.tsx?$/.test(name) && !name.includes('.test.')

const has = (key: string) => i18next.exists(key) || i18next.exists(`${key}_other`)

test('every text that the code names is in the table', () => {
  const missing = readdirSync(APP, {recursive: true, encoding: 'utf8'})
    .filter(isSource)
    .flatMap((name) =>
      [...readFileSync(join(APP, name), 'utf8').matchAll(KEY)]
        .filter(([, key = '']) => !has(key))
        .map(([, key]) => `${name}: ${key}`),
    )
  expect(missing).toEqual([])
})
