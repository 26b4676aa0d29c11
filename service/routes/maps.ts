/*
 * Draws square map tiles as PNG on request, open to callers without a login, and lets them be
 * cached for a week.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {notFound} from '../refusal.ts'

/** Twice the 256 points that a tile takes, for sharp screens. */
const PIXELS = 512

const tile = Type.Object({
  z: Type.Integer({minimum: 0, maximum: 20}),
  x: Type.Integer({minimum: 0}),
  y: Type.Integer({minimum: 0}),
})

const maps: FastifyPluginAsyncTypebox = async (app) => {
  app.get('/tiles/:z/:x/:y.png', {schema: {params: tile}, config: {access: 'public'}}, async ({params}, reply) => {
    const {z, x, y} = params
    // Zoom z has 2 ** z tiles a side, counted from 0: at zoom 3, x and y run to 7, and 8 is
    // refused.
    if (Math.max(x, y) >= 2 ** z) throw notFound('No such tile')
    // Loaded with the first valid tile; later requests reuse the modules.
    const [{drawTile}, {render}] = await Promise.all([import('../map/tile.ts'), import('../media/render.ts')])
    const picture = await render(`tile ${z} ${x} ${y}`, () => drawTile(z, x, y), PIXELS, 'png')
    return reply.header('cache-control', 'public, max-age=604800').type('image/png').send(picture)
  })
}

export default maps
