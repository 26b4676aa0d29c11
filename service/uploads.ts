import {randomUUID} from 'node:crypto'
import type {FastifyRequest} from 'fastify'
import {originOf, photoView, viewing} from './views.ts'
import {perWorld} from './world.ts'

/** The pictures that people have sent, by uid. Before one has arrived, its uid stands for a grant. */
export const uploads = perWorld(() => new Map<string, Buffer | undefined>())

/** Lets the app send one picture to the storage, which asks for nothing but what the grant says. */
export function grantUpload(request: FastifyRequest) {
  const uid = randomUUID()
  uploads(request.server.world).set(uid, undefined)
  return {
    url: `${originOf(request)}/storage`,
    fields: {key: uid, success_action_status: '201'},
    photo: photoView(viewing(request), uid),
  }
}
