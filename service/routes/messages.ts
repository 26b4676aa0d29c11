/*
 * Handles the messages inside a conversation: reading, sending, deleting, typing states and
 * pictures. The routes for members start with ownConversation, which finds the conversation for
 * the member who asks. A new message is checked, stored by addMessage and then handed to
 * answerLater. The picture route is public and takes its viewer from a signed token instead.
 */
import {createHash} from 'node:crypto'
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {memberOf} from '../access.ts'
import {addMessage, markRead} from '../messages.ts'
import {notFound, refuse} from '../refusal.ts'
import {answerLater} from '../replies.ts'
import {idParams, oneOf, pageOf, paging} from '../schemas.ts'
import {settings} from '../settings.ts'
import {grantUpload, uploads} from '../uploads.ts'
import {messageView, viewing} from '../views.ts'
import {conversationOf, ownConversation} from './conversations.ts'
import {sendPhoto} from './media.ts'

const newMessage = Type.Object(
  {
    body: Type.Union([Type.String({maxLength: 10_000}), Type.Null()]),
    media: Type.Optional(oneOf(['plain', 'image', 'location', 'suggested_pickup_datetime'])),
    image: Type.Optional(Type.String()),
    notification: Type.Optional(Type.Boolean()),
  },
  {additionalProperties: false},
)

const ofMessage = Type.Object({...idParams.properties, messageId: Type.Integer({minimum: 1})})

/** The lines of a pickup location, under the names of the preferences that keep the latest one. */
const savedLocation = (body: string) =>
  Object.fromEntries(
    body.split('\n').map((line) => {
      // Only the first colon separates key and value: 'time: 10:30' becomes message-location-time
      // with the value '10:30'. A line without a colon gets an empty value.
      const [key = '', ...value] = line.split(':')
      return [`message-location-${key.trim()}`, value.join(':').trim()]
    }),
  )

const isSigned = (token: string, conversationId: number, uid: string, messageId: number) => {
  const [viewer] = token.split('-')
  // The digest covers the salt, conversation, picture, message and viewer, joined in this order
  // without separators. Whatever makes the links has to join the same values in the same way, or
  // no picture opens.
  const digest = createHash('sha256').update(`${settings.PHOTO_LINK_SALT}${conversationId}${uid}${messageId}${viewer}`)
  return token === `${viewer}-${digest.digest('hex')}`
}

const messages: FastifyPluginAsyncTypebox = async (app) => {
  app.get(
    '/api/v2/conversations/:id/messages',
    {schema: {params: idParams, querystring: Type.Object(paging)}},
    async (request) => {
      const conversation = ownConversation(request, request.params.id)
      // Asking for any page marks the conversation as read, not just asking for the newest one.
      markRead(conversation, memberOf(request).id)
      const newestFirst = conversation.messages.toReversed()
      return pageOf(newestFirst, request.query).map((one) => messageView(viewing(request), conversation, one))
    },
  )

  app.post(
    '/api/v2/conversations/:id/message',
    {schema: {params: idParams, body: newMessage}},
    async (request, reply) => {
      const member = memberOf(request)
      const {body, media = 'plain', image} = request.body
      const conversation = ownConversation(request, request.params.id)
      // An image needs a known upload and may come with a null body; the other kinds need text, so
      // a body of spaces is refused.
      if (media === 'image' ? !uploads(app.world).get(image ?? '') : !body?.trim()) throw refuse("Body can't be blank")
      // Each location sent overwrites the member's preferences of the same names, so the latest
      // one can be offered again.
      if (media === 'location') Object.assign(member.preferences, savedLocation(body ?? ''))
      const message = addMessage(app.world, conversation, {authorId: member.id, body, media, photo: image})
      answerLater(app.world, conversation, message)
      return reply.code(201).send(messageView(viewing(request), conversation, message))
    },
  )

  app.delete('/api/v2/conversations/:id/message/:messageId', {schema: {params: ofMessage}}, async (request) => {
    const {messages} = ownConversation(request, request.params.id)
    const message = messages.find(({id}) => id === request.params.messageId)
    if (!message) throw notFound('No such message')
    if (message.authorId !== memberOf(request).id) throw refuse('Not your message')
    // The message stays in the list and is just marked, so the others keep their places.
    message.deleted = true
    return {}
  })

  app.put(
    '/api/v2/conversations/:id/chat_state',
    {
      schema: {
        params: idParams,
        body: Type.Object({state: oneOf(['active', 'inactive', 'composing', 'gone', 'paused'])}),
      },
    },
    async (request) => {
      // Holds one state for each member; a new one replaces the last.
      ownConversation(request, request.params.id).chatStates.set(memberOf(request).id, request.body.state)
      return {}
    },
  )

  app.post(
    '/api/v2/conversations/:id/messages/create_image_upload_token',
    {schema: {params: idParams, body: Type.Object({width: Type.Number(), height: Type.Number()})}},
    async (request) => {
      // Called for its check alone: it throws before an upload is granted for a conversation the
      // member cannot use.
      ownConversation(request, request.params.id)
      return grantUpload(request)
    },
  )

  app.get(
    '/media/conversations/:id/:messageId',
    {
      schema: {params: ofMessage, querystring: Type.Object({token: Type.String({pattern: '^\\d+-[0-9a-f]{64}$'})})},
      config: {access: 'public'},
    },
    async ({params, query: {token}}, reply) => {
      // The pattern guarantees digits before the dash, and parseInt stops there, so '12-ab…' gives
      // viewer 12.
      const {messages} = conversationOf(app.world, Number.parseInt(token, 10), params.id)
      const photo = messages.find(({id}) => id === params.messageId)?.photo
      if (!photo) throw notFound('No such picture')
      // The signature covers the picture's uid, so the message has to be looked up before the
      // token can be checked.
      if (!isSigned(token, params.id, photo, params.messageId)) throw refuse('The link is not signed')
      return sendPhoto(app.world, reply, photo, 'large')
    },
  )
}

export default messages
