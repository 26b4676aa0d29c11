/*
 * Draws the tile over one fixed spot at each zoom that takes the country view.
 */
import {drawTile} from './tile.ts'

test('the map is drawn from any distance, up to the whole world on one tile', () => {
  for (let zoom = 0; zoom <= 11; zoom++) {
    const across = 2 ** zoom
    expect(drawTile(zoom, Math.floor(across * 0.4997), Math.floor(across * 0.3325))).toContain('fill="#eaf0e0"')
  }
})
