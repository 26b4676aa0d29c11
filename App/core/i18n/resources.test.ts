import {readdirSync, readFileSync} from 'node:fs'
import {join} from 'node:path'
import {resources, type Texts} from './resources'

const NAMESPACES = Object.keys(resources.en.translation).join('|')
const KEY = new RegExp(`['"]((?:${NAMESPACES})(?:\\.\\w+)+)['"]`, 'g')
const APP = join(__dirname, '../..')

const isSource = (name: string) => /\.tsx?$/.test(name) && !name.includes('.test.')

function has(key: string): boolean {
  const segments = key.split('.')
  const last = segments.pop() ?? ''
  const group = segments.reduce<Texts | string | undefined>(
    (table, segment) => (typeof table === 'object' ? table[segment] : undefined),
    resources.en.translation,
  )
  return typeof group === 'object' && [last, `${last}_other`].some((name) => typeof group[name] === 'string')
}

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
