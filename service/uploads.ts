import {randomUUID} from 'node:crypto'
import {Type} from '@fastify/type-provider-typebox'
import type {FastifyRequest} from 'fastify'
import {originOf, photoView, viewing} from './views.ts'
import {perWorld, type World} from './world.ts'

/** The pictures that people have sent, by uid. Before one has arrived, its uid stands for a grant. */
export const uploads = perWorld(() => new Map<string, Buffer | undefined>())

const names = perWorld(() => new Map<string, string>())
export const uploadName = (world: World, uid: string) => names(world).get(uid) ?? ''

export function storeUpload(world: World, uid: string, picture: Buffer, name: string) {
  uploads(world).set(uid, picture)
  names(world).set(uid, name)
}

/** What the app says of a picture that it wants to send. */
export const pictureToSend = Type.Object({
  width: Type.Number({exclusiveMinimum: 0}),
  height: Type.Number({exclusiveMinimum: 0}),
  content_type: Type.Optional(Type.String({pattern: '^image/'})),
})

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
