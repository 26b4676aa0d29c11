// npx node tools/animations/build.ts: writes the vector animations anew.
import {mkdirSync, writeFileSync} from 'node:fs'
import {coin} from './coin.ts'
import {helperCharacter} from './helperCharacter.ts'
import {loading} from './loading.ts'
import {tick} from './tick.ts'
import {world} from './world.ts'

/**
 * Relative to the working directory, so the script has to be started from the project's root.
 */
const FOLDER = 'App/Assets/Animations'

mkdirSync(FOLDER, {recursive: true})
// The shorthand keys become file names: `coin` goes to "coin.json", and renaming an export renames
// its file.
for (const [name, document] of Object.entries({coin, helperCharacter, loading, tick, world})) {
  writeFileSync(`${FOLDER}/${name}.json`, JSON.stringify(document))
}
