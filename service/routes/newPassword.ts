/*
 * Lets somebody who has forgotten a password choose a new one. The app posts an e-mail address,
 * and a mail goes out with a link that holds a token from sessions. Opening the link shows a form,
 * and sending the form redeems the token, saves the password and closes the person's sessions.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {sendMail} from '../outbox.ts'
import {findByEmail} from '../people.ts'
import {Refusal} from '../refusal.ts'
import {sessions} from '../sessions.ts'
import {ownOrigin} from '../views.ts'

const page = (
  content: string,
) => `<!doctype html><html lang="en"><meta charset="utf-8"><title>New password · Tavo</title>
<meta name="viewport" content="width=device-width"><body style="font:18px/1.6 system-ui;max-width:420px;margin:80px auto;padding:0 20px">
<h1>Choose a new password</h1>${content}</html>`

/**
 * The form has no action, so the browser posts it back to the address it came from, which carries
 * the token. The minlength here matches the minLength in the route's schema; change both together.
 */
const FORM = `<form method="post"><p><label>At least 8 characters<br>
<input name="password" type="password" autocomplete="new-password" minlength="8" required autofocus style="font:inherit;width:100%"></label></p>
<button style="font:inherit">Save</button></form>`
const SAVED = '<p>Your new password is saved. You can log in with it now.</p>'
const USED_UP = '<p>This link no longer works. Please ask for another one in the app.</p>'

/** A forgotten password: the app asks for the e-mail, and its link leads to a page of the service. */
const newPassword: FastifyPluginAsyncTypebox = async (app) => {
  // Fastify has no parser for HTML forms of its own. Turning the fields into a plain object lets
  // the schema check the password as it would in JSON.
  app.addContentTypeParser('application/x-www-form-urlencoded', {parseAs: 'string'}, (_request, body, done) =>
    done(null, Object.fromEntries(new URLSearchParams(String(body)))),
  )

  app.post(
    '/api/v1/users/reset-password',
    {schema: {body: Type.Object({reset_password_email: Type.String()})}, config: {access: 'public'}},
    async (request) => {
      const person = findByEmail(app.world, request.body.reset_password_email)
      if (!person) throw new Refusal({message: 'Email not found'})
      sendMail(app.world, {
        to: person.email,
        subject: 'Choose a new password',
        text: `Hello ${person.firstName}, open this page to choose a new password for Tavo.`,
        link: `${ownOrigin(request)}/new-password/${sessions(app.world).createLink(person.id)}`,
      })
      return {}
    },
  )

  // Showing the form leaves the token alone, so opening the link does not redeem it.
  app.get('/new-password/:token', {config: {access: 'public'}}, async (_request, reply) =>
    reply.type('text/html').send(page(FORM)),
  )

  app.post(
    '/new-password/:token',
    {
      schema: {params: Type.Object({token: Type.String()}), body: Type.Object({password: Type.String({minLength: 8})})},
      config: {access: 'public'},
    },
    async ({params, body}, reply) => {
      // A password that is too short fails the schema before this line, so the link is not
      // redeemed for it.
      const found = sessions(app.world).redeemLink(params.token)
      // Anything but a number, or the id of somebody no longer in the world, leads to the page for
      // used-up links.
      const person = typeof found === 'number' && app.world.people.get(found)
      reply.type('text/html')
      if (!person) return reply.code(422).send(page(USED_UP))
      person.password = body.password
      sessions(app.world).closeAll(person.id)
      return reply.send(page(SAVED))
    },
  )
}

export default newPassword
