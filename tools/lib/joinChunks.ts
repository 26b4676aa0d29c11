import {createHash} from 'node:crypto'
import {globSync, readFileSync, rmSync, writeFileSync} from 'node:fs'

const FOLDER = '/_expo/static/js/web/'
const LISTS = /\["\/_expo\/static\/js\/web\/[^\]]+\]/g

/** Tells the loader that a file has run to its end. */
const COMPLETION = /\(function\(\)\{var s=typeof document.*__expo_chunk_completion__.*\}\)\(\);\s*$/

/** While a phone waits for one more request, so many bytes of code could have arrived. */
const REQUEST = 60_000

interface Group {
  files: string[]
  size: number
  /** The lists of files, by number, that name it: each is what one `import()` needs. */
  lists: Set<number>
}

/** What is saved when two groups become one: a request wherever both are needed, less what comes in vain elsewhere. */
function gain(a: Group, b: Group) {
  const both = [...a.lists].filter((list) => b.lists.has(list)).length
  return both * REQUEST - (a.lists.size - both) * b.size - (b.lists.size - both) * a.size
}

function joinBest(groups: Group[]): boolean {
  let best = {gain: 0, a: -1, b: -1}
  for (let a = 0; a < groups.length; a += 1) {
    for (let b = a + 1; b < groups.length; b += 1) {
      const saved = gain(groups[a] as Group, groups[b] as Group)
      if (saved > best.gain) best = {gain: saved, a, b}
    }
  }
  const [joined] = best.gain > 0 ? groups.splice(best.b, 1) : []
  const into = groups[best.a]
  if (!joined || !into) return false
  into.files.push(...joined.files)
  into.size += joined.size
  for (const list of joined.lists) into.lists.add(list)
  return true
}

/** Which files to make one, given the lists of those that load together. */
function groupFiles(texts: Map<string, string>, lists: string[][]): string[][] {
  const groups = new Map(
    [...texts].map(([path, {length}]) => [path, {files: [path], size: length, lists: new Set<number>()}]),
  )
  for (const [index, list] of lists.entries()) for (const path of list) groups.get(path)?.lists.add(index)
  const asked = [...groups.values()].filter((group) => group.lists.size > 0)
  while (joinBest(asked));
  return asked.map(({files}) => files)
}

/**
 * The bundler makes a file for each set of screens that share some code: hundreds of them, most with a few lines, and
 * the first page lists them all for each screen. Here those that mostly load together become one.
 */
export function joinChunks(root: string) {
  const paths = globSync(`${root}${FOLDER}*.js`).map((file) => file.slice(root.length))
  const texts = new Map(paths.sort().map((path) => [path, readFileSync(root + path, 'utf8')]))
  const content = [...texts.values()].join('')
  const lists = [...new Set(content.match(LISTS))].map((list): string[] => JSON.parse(list))

  const groups = groupFiles(texts, lists)

  // The files name each other, so a change in any of them gives all of them new names.
  const build = createHash('sha256').update(content).update(JSON.stringify(groups)).digest('hex').slice(0, 8)
  const asked = new Set(groups.flat())
  const ofPage = paths.filter((path) => !asked.has(path)).map((path) => [path])
  const joined = [...ofPage, ...groups].map((files, index) => ({files, path: `${FOLDER}${index}-${build}.js`}))
  const newPaths = new Map(joined.flatMap(({files, path}) => files.map((file) => [file, path])))
  const rename = (list: string) =>
    JSON.stringify([...new Set(JSON.parse(list).map((path: string) => newPaths.get(path)))])

  for (const {files, path} of joined) {
    const parts = files.map((file) => texts.get(file) ?? '')
    const completion = parts[0]?.match(COMPLETION)?.[0] ?? ''
    const code = parts.map((part) => part.replace(COMPLETION, '')).join('') + completion
    writeFileSync(root + path, code.replace(LISTS, rename))
    for (const file of files) rmSync(root + file)
  }
  const page = readFileSync(`${root}/index.html`, 'utf8')
  writeFileSync(
    `${root}/index.html`,
    page.replace(/\/_expo\/[^"]+\.js/g, (path) => newPaths.get(path) ?? path),
  )
}
