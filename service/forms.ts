import type {FastifyInstance} from 'fastify'
import {refuse} from './refusal.ts'

const MOST = 12 * 1024 * 1024

/** Lets a family of endpoints take forms with files in them. The body is then a `FormData`. */
export const readForms = (app: Pick<FastifyInstance, 'addContentTypeParser'>) =>
  app.addContentTypeParser('multipart/form-data', {parseAs: 'buffer', bodyLimit: MOST}, (request, body, done) => {
    const headers = {'content-type': request.headers['content-type'] ?? ''}
    new Response(new Uint8Array(body as Buffer), {headers}).formData().then(
      (form) => done(null, form),
      () => done(refuse('The form cannot be read')),
    )
  })
