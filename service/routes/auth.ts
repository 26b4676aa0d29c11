/*
 * Opens, renews and closes sessions, by password, by refresh token or by a link sent in a mail.
 * The link path takes two calls: one creates the link and mails it, the other redeems its token
 * and opens a session. Links and sessions are kept by sessions(app.world), and these routes turn
 * its answers into replies or OAuth-style refusals.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {checkClient, checkSignature, clientCredentials, memberOf} from '../access.ts'
import {sendMail} from '../outbox.ts'
import {findByEmail, isEmail} from '../people.ts'
import {Refusal, refuse} from '../refusal.ts'
import {oneOf} from '../schemas.ts'
import {sessions} from '../sessions.ts'
import {obeyRefreshSwitches} from '../switches.ts'
import {appOrigin, ownOrigin} from '../views.ts'

const PLATFORMS = ['web', 'ios', 'android'] as const
const APPLICATIONS = ['tavo-app-v1', 'tavo-app-v2']

/**
 * The literal grant_type tells the two token requests apart, both for validation and for the type
 * narrowing in the handler.
 */
const passwordGrant = Type.Object({
  grant_type: Type.Literal('password'),
  email: Type.String(),
  password: Type.String(),
  ...clientCredentials,
})
const refreshGrant = Type.Object({
  grant_type: Type.Literal('refresh_token'),
  refresh_token: Type.String(),
  ...clientCredentials,
})
const linkLogin = Type.Object({
  type: Type.Literal('JWT'),
  token: Type.String(),
  platform: oneOf(PLATFORMS),
  ...clientCredentials,
})
const linkRequest = Type.Object({email: Type.String(), name: Type.String(), platform: oneOf(PLATFORMS)})

const auth: FastifyPluginAsyncTypebox = async (app) => {
  app.post(
    '/oauth/token',
    // The app signs its logins but not its refreshes, so the signature is checked below.
    {schema: {body: Type.Union([passwordGrant, refreshGrant])}, config: {access: 'public'}},
    async (request) => {
      const {body} = request
      checkClient(body)
      if (body.grant_type === 'refresh_token') {
        // This is awaited before the renewal, so if it throws, the refresh token has not been
        // used.
        await obeyRefreshSwitches(app)
        const renewed = sessions(app.world).renew(body.refresh_token)
        // A refresh token that cannot be renewed gets 400, while a failed password login gets 401
        // under the same error name.
        if (!renewed) throw new Refusal({error: 'invalid_grant'}, 400)
        return renewed
      }
      checkSignature(request)
      const person = findByEmail(app.world, body.email)
      // An unknown address, an account without a password, a wrong password and a deleted account
      // get one and the same answer.
      if (!person?.password || person.password !== body.password || person.state === 'deleted')
        throw new Refusal({error: 'invalid_grant'}, 401)
      return sessions(app.world).open(person.id)
    },
  )

  app.post('/oauth/email', {schema: {body: linkRequest}, config: {access: 'public'}}, async (request) => {
    const {body} = request
    // The application name is checked first, so a request from an unknown one ends before any
    // account is looked up or mail written.
    if (!APPLICATIONS.includes(body.name)) throw new Refusal({error: 'application name does not exist'}, 404)
    if (!isEmail(body.email.trim())) throw refuse('invalid email')
    const person = findByEmail(app.world, body.email)
    // The reply is the same for strangers, so that nobody learns who has an account.
    if (!person || person.state === 'deleted')
      sendMail(app.world, {
        to: body.email,
        subject: 'No Tavo account yet',
        text: 'Someone asked for a login link for this address, but it has no account. You can sign up in the app.',
        link: appOrigin(request),
      })
    else
      sendMail(app.world, {
        to: person.email,
        subject: 'Your login link',
        text: `Hello ${person.firstName}, open this link to log in to Tavo. It works once, within 15 minutes.`,
        link: `${appOrigin(request)}/login/${sessions(app.world).createLink(person.id)}`,
      })
    return {}
  })

  app.post('/oauth/magic', {schema: {body: linkLogin}, config: {access: 'signed'}}, async ({body}) => {
    checkClient(body)
    // The result is either one of two words or the id of the person. Both words have to be dealt
    // with before the last line, which takes what is left as the id to open a session for.
    const found = sessions(app.world).redeemLink(body.token)
    if (found === 'unknown') throw new Refusal({error: 'token not found'}, 404)
    if (found === 'expired') throw new Refusal({error: 'expired token'})
    return sessions(app.world).open(found)
  })

  /** A one-time token for the volunteers' web site, whose pages this service stands in for too. */
  app.get(
    '/oauth/magic',
    {schema: {querystring: Type.Object({name: Type.String({minLength: 1})})}},
    async (request) => ({
      base_uri: `${ownOrigin(request)}/hub`,
      token: sessions(app.world).createLink(memberOf(request).id),
    }),
  )

  app.post('/oauth/revoke', {schema: {body: Type.Object({token: Type.String()})}}, async ({body}) => {
    // The outcome of closing is not looked at, so the reply does not say whether the token
    // belonged to a session.
    sessions(app.world).close(body.token)
    return {}
  })
}

export default auth
