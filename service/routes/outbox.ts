/*
 * Shows the messages held in the outbox, once as an HTML page for people and once as JSON. Both
 * routes are public and call outbox(app.world) anew for each request. The page runs every entry
 * through one template and reloads itself every four seconds, so new messages appear without a
 * script.
 */
import type {FastifyPluginAsyncTypebox} from '@fastify/type-provider-typebox'
import {outbox, type Sent} from '../outbox.ts'

/**
 * The apostrophe is not replaced, so escaped text belongs between tags or inside double-quoted
 * attributes, as in the templates below.
 */
const ESCAPES: Record<string, string> = {'&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;'}
const escaped = (text: string) => text.replace(/[&<>"]/g, (character) => ESCAPES[character] ?? character)

/**
 * The slice expects an ISO timestamp, where characters 11 to 18 are the clock time, such as
 * 09:30:15. Link and code are optional, and an absent one adds no markup.
 */
const entry = ({to, subject, text, link, code, sentAt}: Sent) => `<article><header><strong>${escaped(subject)}</strong>
<time>${sentAt.slice(11, 19)}</time></header><p class="to">to ${escaped(to)}</p><p>${escaped(text)}</p>
${link ? `<a href="${escaped(link)}">Open the link</a>` : ''}${code ? `<output>${escaped(code)}</output>` : ''}</article>`

/**
 * Entries are shown in the order given. An empty list joins to an empty string, which is falsy and
 * brings up the placeholder.
 */
const page = (entries: Sent[]) => `<!doctype html><html lang="en"><meta charset="utf-8"><title>Outbox</title>
<meta name="viewport" content="width=device-width"><meta http-equiv="refresh" content="4"><style>
body{font:16px/1.5 system-ui,sans-serif;background:#f4f1ec;color:#26302f;max-width:640px;margin:40px auto;padding:0 16px}
article{background:#fff;border-radius:16px;padding:16px 20px;margin:16px 0;box-shadow:0 1px 4px #0002}
header{display:flex;justify-content:space-between}time,.to{color:#6c7776;font-size:14px}p{margin:6px 0}
a{display:inline-block;margin-top:8px;background:#00756f;color:#fff;text-decoration:none;border-radius:24px;padding:8px 20px}
output{font:600 28px/1.4 ui-monospace,monospace;letter-spacing:6px}</style>
<h1>Outbox</h1><p>E-mails and codes that Tavo would have sent, newest first.</p>
${entries.map(entry).join('') || '<article>Nothing yet. Ask for a login link in the app.</article>'}</html>`

const routes: FastifyPluginAsyncTypebox = async (app) => {
  app.get('/outbox', {config: {access: 'public'}}, async (_request, reply) =>
    reply.type('text/html; charset=utf-8').send(page(outbox(app.world))),
  )
  app.get('/outbox.json', {config: {access: 'public'}}, async () => outbox(app.world))
}

export default routes
