/*
 * Checks the import rules on the project as it stands, then on single pairs, which would expose a
 * rule that refuses nothing.
 */
import {wrongImport, wrongImports} from './lib/folders'

test('every folder knows only what it may', () => {
  expect(wrongImports(process.cwd())).toEqual([])
})

// Both ends decide: `profiles/screens/PublicProfile` is refused to a forum card but allowed to
// `navigation/scenes.ts`.
test.each([
  ['ui/Button.tsx', 'listing/state/kinds', true],
  ['platform/map/index.web.tsx', 'navigation/useAwaitedCode', true],
  ['core/format/time.ts', 'aNewFeature/state/thing', true],
  ['core/startup/Main.tsx', 'listing/state/kinds', false],
  ['forum/components/Card.tsx', 'profiles/screens/PublicProfile', true],
  ['forum/components/Card.tsx', 'profiles/components/Avatar', false],
  ['navigation/scenes.ts', 'profiles/screens/PublicProfile', false],
])('%s importing %s is refused: %s', (file, imported, isRefused) => {
  // Only undefined means allowed; what a refusal says is not compared.
  expect(wrongImport(file, imported) !== undefined).toBe(isRefused)
})
