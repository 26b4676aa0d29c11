/*
 * Builds a tiny web export in a temporary folder, runs joinChunks over it and checks the files it
 * leaves on disk.
 */
import {mkdirSync, mkdtempSync, readdirSync, readFileSync, writeFileSync} from 'node:fs'
import {tmpdir} from 'node:os'
import {joinChunks} from './joinChunks'

const FOLDER = '/_expo/static/js/web'
const END = '(function(){var s=typeof document;var k="__expo_chunk_completion__";})();'

const list = (...names: string[]) => JSON.stringify(names.map((name) => `${FOLDER}/${name}.js`))

test('what loads together becomes one file, and every list names files that are there', () => {
  const root = mkdtempSync(`${tmpdir()}/chunks-`)
  mkdirSync(root + FOLDER, {recursive: true})
  // small and tiny share two lists, which is worth 2 × 60,000, so they join first. map would save
  // them one request, but its more than 90,000 characters would come in vain with the other list,
  // so it stays alone.
  const files = {
    index: `load(${list('list', 'small', 'tiny')});load(${list('map', 'small', 'tiny')})`,
    list: `define("list");load(${list('map')})\n${END}`,
    map: `define("map",${'1'.repeat(90_000)})\n${END}`,
    small: `define("small")\n${END}`,
    tiny: `define("tiny")\n${END}`,
  }
  for (const [name, text] of Object.entries(files)) writeFileSync(`${root}${FOLDER}/${name}.js`, text)
  writeFileSync(`${root}/index.html`, `<script src="${FOLDER}/index.js"></script>`)
  joinChunks(root)

  const names = readdirSync(root + FOLDER)
  const texts = names.map((name) => readFileSync(`${root}${FOLDER}/${name}`, 'utf8'))
  const shared = texts.filter((text) => /small|tiny/.test(text))
  expect(shared).toHaveLength(1)
  // Two pieces with an empty last one mean that the completion stands once, at the very end.
  expect(shared[0]?.split(END)).toEqual([expect.stringMatching(/"small".*"tiny"/s), ''])
  expect(shared[0]).not.toContain('map')
  const named = [...texts, readFileSync(`${root}/index.html`, 'utf8')].join('').match(/[^/"]+\.js/g)
  // Fails both for a name without a file and for a file that nothing names.
  expect([...new Set(named)].sort()).toEqual(names.sort())
})
