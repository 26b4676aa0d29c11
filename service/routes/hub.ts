/*
 * Answers any address under /hub/ with the same fixed page, without a login and without reading
 * the rest of the path or its query, so whatever a link carries has no effect here.
 */
import type {FastifyPluginAsyncTypebox} from '@fastify/type-provider-typebox'

const PAGE = `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Volunteer hub</title><body style="font:18px/1.6 system-ui;max-width:520px;margin:80px auto;padding:0 20px">
<h1>Volunteer hub</h1><p>This page stands in for the volunteers’ web site. You were sent here with a one-time login.</p></html>`

/** The volunteers' web site is not ours; links to it end here. */
const hub: FastifyPluginAsyncTypebox = async (app) => {
  app.get('/hub/*', {config: {access: 'public'}}, async (_request, reply) => reply.type('text/html').send(PAGE))
}

export default hub
