/*
 * Lists the adverts with their weights and actions, and streams the video that each entry's url
 * points to. Both routes draw on ADVERTS, so a new entry there also needs an mp4 of the same name
 * in the media folder.
 */
import {createReadStream} from 'node:fs'
import {stat} from 'node:fs/promises'
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {oneOf} from '../schemas.ts'
import {originOf} from '../views.ts'

/** The service's own adverts: short videos, and what a press on them opens. */
const ADVERTS = [
  {name: 'leftovers', weight: 2, action: {type: 'app_navigate', action: 'add-article'}},
  {name: 'borrowing', weight: 1, action: {type: 'app_navigate', action: 'borrow-all'}},
] as const

/**
 * Only names from ADVERTS pass, which keeps the file path built from the name within the listed
 * videos.
 */
const video = Type.Object({name: oneOf(ADVERTS.map(({name}) => name))})

const adverts: FastifyPluginAsyncTypebox = async (app) => {
  app.get('/api/v2/advertisements', async (request) =>
    ADVERTS.map(({name, weight, action}) => ({
      weight,
      video: {url: `${originOf(request)}/media/adverts/${name}.mp4`},
      action,
      tracking_tag: `house-${name}`,
    })),
  )

  app.get('/media/adverts/:name.mp4', {schema: {params: video}, config: {access: 'public'}}, async (request, reply) => {
    const file = new URL(`../media/adverts/${request.params.name}.mp4`, import.meta.url)
    // A missing file fails here, before any header is set or the stream is opened.
    const {mtime, size} = await stat(file)
    reply.headers({'last-modified': mtime.toUTCString(), 'content-length': size})
    return reply.type('video/mp4').send(createReadStream(file))
  })
}

export default adverts
