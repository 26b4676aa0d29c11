/*
 * Receives an uploaded picture as a form and stores it under the uid in its key field, provided
 * uploads already holds that uid. The route is public, so this entry stands in for a login. All
 * checks come before storing, so a refused form stores nothing.
 */
import type {FastifyPluginAsyncTypebox} from '@fastify/type-provider-typebox'
import {readForms} from '../forms.ts'
import {refuse} from '../refusal.ts'
import {storeUpload, uploads} from '../uploads.ts'

/** Takes the pictures for which a grant was given: its fields in any order, and the file last. */
const storage: FastifyPluginAsyncTypebox = async (app) => {
  readForms(app)

  app.post('/storage', {config: {access: 'public'}}, async (request, reply) => {
    const form = request.body as FormData
    const uid = String(form.get('key'))
    // A form keeps its fields in the order sent, so the last pair must be the file. An empty form
    // leaves both names undefined and is refused below.
    const [lastField, file] = [...form].at(-1) ?? []
    if (!uploads(app.world).has(uid)) throw refuse('There is no such grant')
    if (lastField !== 'file' || !(file instanceof File)) throw refuse('The file must come last')
    if (!form.get('content-type')) throw refuse('The content type is missing')
    storeUpload(app.world, uid, Buffer.from(await file.arrayBuffer()), file.name)
    // The form may name the status it expects; without that field the answer is 204.
    return reply.code(Number(form.get('success_action_status') ?? 204)).send('')
  })
}

export default storage
