/*
 * Opens, shows, changes and closes members' accounts, and stores their preferences. A sign-up or
 * change first gathers its errors and throws them together as one refusal, before anything is
 * written. Both share the same field checks, and both work out the person's state anew before
 * replying with the account view. People are kept in the world and changed in place, so later
 * requests see the result.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {checkClient, clientCredentials, memberOf} from '../access.ts'
import type {Person} from '../model.ts'
import {findByEmail, isEmail} from '../people.ts'
import {preferenceErrors} from '../preferences.ts'
import {Refusal, refuse} from '../refusal.ts'
import {newPerson, stateAfter} from '../seed/people.ts'
import {sessions} from '../sessions.ts'
import {accountView, originOf, viewing} from '../views.ts'
import type {World} from '../world.ts'

const signUp = Type.Object({
  first_name: Type.String(),
  last_name: Type.String(),
  email: Type.String(),
  password: Type.Optional(Type.String()),
  password_confirmation: Type.Optional(Type.String()),
  signup_type: Type.Optional(Type.Literal('JWT')),
  terms_and_conditions: Type.Boolean(),
  locale: Type.String(),
  marketing: Type.Object({}),
  clients_attributes: Type.Array(Type.Object({name: Type.String(), identifier: Type.String()})),
  ...clientCredentials,
})

const changes = Type.Object(
  {
    first_name: Type.Optional(Type.String()),
    last_name: Type.Optional(Type.String()),
    email: Type.Optional(Type.String()),
    terms_and_conditions: Type.Optional(Type.Literal(true)),
    notification_lat: Type.Optional(Type.Number({minimum: -90, maximum: 90})),
    notification_long: Type.Optional(Type.Number({minimum: -180, maximum: 180})),
  },
  {additionalProperties: false, minProperties: 1},
)

interface Fields {
  first_name?: string
  last_name?: string
  email?: string
}

/**
 * Skips fields that were not sent, so a partial change can pass. `ownId` is the member making a
 * change and is left out at sign-up.
 */
function fieldErrors(world: World, {first_name, last_name, email}: Fields, ownId?: number) {
  const errors: string[] = []
  if (first_name?.trim() === '') errors.push("First name can't be blank")
  if (last_name?.trim() === '') errors.push("Last name can't be blank")
  // At most one e-mail error comes back, as the branches exclude each other. An unused address
  // compares `ownId` with itself and passes. One held by member 7 passes when 7 sends it, but
  // fails at sign-up, where 7 differs from undefined.
  if (email?.trim() === '') errors.push("Email can't be blank")
  else if (email !== undefined && !isEmail(email.trim())) errors.push('Email is invalid')
  else if (email !== undefined && (findByEmail(world, email)?.id ?? ownId) !== ownId)
    errors.push('Email has already been taken')
  return errors
}

/**
 * Returns the first problem found, so a missing password is not also called too short.
 */
function passwordErrors({password, password_confirmation}: {password?: string; password_confirmation?: string}) {
  if (!password) return ["Password can't be blank"]
  if (password.length < 8) return ['Password is too short (minimum is 8 characters)']
  return password === password_confirmation ? [] : ["Password confirmation doesn't match Password"]
}

const accounts: FastifyPluginAsyncTypebox = async (app) => {
  app.post('/users', {schema: {body: signUp}, config: {access: 'signed'}}, async (request, reply) => {
    const {body, server} = request
    const {world} = server
    checkClient(body)
    // A sign-up of this type needs no password, and its reply is the account alone, without the
    // opened session that others get.
    const byLink = body.signup_type === 'JWT'
    const errors = [...fieldErrors(world, body), ...(byLink ? [] : passwordErrors(body))]
    if (!body.terms_and_conditions) errors.push('Terms and conditions must be accepted')
    if (errors.length) throw refuse(...errors)

    // The defaults come first, so the given values override them. The id is taken only after the
    // checks, so a refused sign-up uses none up.
    const person: Person = {
      ...newPerson(world.nextId(), Date.now()),
      termsAccepted: body.terms_and_conditions,
      firstName: body.first_name.trim(),
      lastName: body.last_name.trim(),
      email: body.email.trim().toLowerCase(),
      password: body.password,
    }
    person.state = stateAfter(person)
    world.people.set(person.id, person)
    reply.code(201)
    const account = accountView({world, member: person, origin: originOf(request)})
    return byLink ? account : {...sessions(world).open(person.id), user: account}
  })

  app.get('/api/v2/users/me', async (request) => accountView(viewing(request)))

  app.patch('/users', {schema: {body: changes}}, async (request) => {
    const member = memberOf(request)
    const {email, first_name, last_name, terms_and_conditions, notification_lat, notification_long} = request.body
    const errors = fieldErrors(app.world, request.body, member.id)
    // Both coordinates or neither. Comparing with undefined lets 0 count as a value, here and
    // where the home is set.
    if ((notification_lat === undefined) !== (notification_long === undefined)) errors.push('Location is invalid')
    if (errors.length) throw refuse(...errors)

    // Blank names and addresses were refused above, so a falsy value here means that the field was
    // not sent.
    if (first_name) member.firstName = first_name.trim()
    if (last_name) member.lastName = last_name.trim()
    if (email) member.email = email.trim().toLowerCase()
    if (terms_and_conditions) member.termsAccepted = true
    if (notification_lat !== undefined && notification_long !== undefined)
      member.home = {latitude: notification_lat, longitude: notification_long}
    member.state = stateAfter(member)
    return accountView(viewing(request))
  })

  app.delete('/users', {schema: {body: Type.Object({confirm: Type.String()})}}, async (request) => {
    const member = memberOf(request)
    // For member 1, 7919 is 63z in base 36, which becomes 063Z and then T063Z. Longer results keep
    // their last four characters.
    const code = `T${(member.id * 7919).toString(36).toUpperCase().padStart(4, '0').slice(-4)}`
    // The refusal carries the expected code, so a first attempt with another text tells the client
    // what to send back.
    if (request.body.confirm !== code) throw new Refusal({confirm: code})
    member.state = 'deleted'
    // The record stays, under a substitute address made from the id, so that sign-up no longer
    // finds the old address taken.
    member.email = `deleted-${member.id}@tavo.example`
    for (const listing of app.world.listings.values()) if (listing.ownerId === member.id) listing.status = 'deleted'
    sessions(app.world).closeAll(member.id)
    return {}
  })

  app.put(
    '/api/v1/users/preferences',
    {schema: {body: Type.Record(Type.String({pattern: '^[a-z]+(-[a-z]+)*$'}), Type.String(), {minProperties: 1})}},
    async (request) => {
      const member = memberOf(request)
      const errors = preferenceErrors(request.body)
      if (errors.length) throw refuse(...errors)
      // Reached only when no value was refused, so one bad entry leaves all preferences as they
      // were. Names not sent keep their values.
      Object.assign(member.preferences, request.body)
      return {}
    },
  )
}

export default accounts
