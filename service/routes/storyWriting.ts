/*
 * Lets members write and delete forum posts, write and change comments, and like comments. Stories
 * live in one list shared through storiesOf, with their comments inside them, and the handlers
 * change these objects in place. Writing goes through writerOf, which turns away members who are
 * barred, and then through the text checks before anything is stored. Points are given for a post
 * or a comment, and those for a post are taken back when it is deleted.
 */
import {randomUUID} from 'node:crypto'
import {type FastifyPluginAsyncTypebox, type Static, Type} from '@fastify/type-provider-typebox'
import type {FastifyRequest} from 'fastify'
import {memberOf} from '../access.ts'
import {readForms} from '../forms.ts'
import {setLike} from '../likes.ts'
import {barsTo} from '../people.ts'
import {reward} from '../points.ts'
import {notFound, Refusal, refuse} from '../refusal.ts'
import {areApart} from '../reports.ts'
import {idParams} from '../schemas.ts'
import {categories} from '../seed/stories.ts'
import {storeUpload} from '../uploads.ts'
import {commentView, findStory, roleIn, type Story, storiesOf, storyView} from './feed.ts'

const MOST_CHARACTERS = 1024

/** Whoever writes, if they may. */
function writerOf(request: FastifyRequest) {
  // Whatever barsTo reports goes back to the app under 'user'; a falsy result means that the
  // member may write.
  const member = memberOf(request)
  const user = barsTo(member)
  if (user) throw new Refusal({user})
  return member
}

/**
 * Text of nothing but white space counts as blank. Posts get this check alone, while comments also
 * have a greatest length.
 */
function checkText(content: string) {
  if (!content.trim()) throw new Refusal({content: ["can't be blank"]})
}

function checkComment(content: string) {
  checkText(content)
  // The length counts UTF-16 units, so most emoji take two or more. Exactly 1024 still passes.
  if (content.length > MOST_CHARACTERS)
    throw new Refusal({content: [`is too long (maximum is ${MOST_CHARACTERS} characters)`]})
}

/**
 * An unknown category and one where the member is no publisher give different errors. A missing
 * category field arrives here as 0, since an empty string converts to that.
 */
function checkCategory(request: FastifyRequest, id: number) {
  const category = categories.find((one) => one.id === id)
  if (!category) throw new Refusal({error: 'User not subscribed'})
  if (roleIn(category, memberOf(request)) !== 'publisher') throw new Refusal({error: 'Not allowed to post'})
}

function checkLink(link: string) {
  // The URL constructor throws on text it cannot parse, so canParse has to come first. The
  // protocol includes its colon: 'https:' passes, 'ftp:' and 'mailto:' do not.
  if (!URL.canParse(link) || !/^https?:$/.test(new URL(link).protocol)) throw new Refusal({link_url: ['Invalid URL']})
}

/**
 * The uid returned is what the story keeps; the picture itself stays in the upload store.
 */
async function keepPicture(request: FastifyRequest, picture: File) {
  const uid = randomUUID()
  storeUpload(request.server.world, uid, Buffer.from(await picture.arrayBuffer()), picture.name)
  return uid
}

const commentParams = Type.Object({...idParams.properties, commentId: Type.Integer({minimum: 1})})
const written = Type.Object({content: Type.String()}, {additionalProperties: false})

/** What people write in the forum. */
const storyWriting: FastifyPluginAsyncTypebox = async (app) => {
  readForms(app)

  app.post('/api/v2/feed/stories', async (request, reply) => {
    const author = writerOf(request)
    if (!(request.body instanceof FormData)) throw refuse('A post comes as a form')
    const form = request.body
    // An absent field becomes an empty string, so the checks below treat missing and empty alike.
    const text = (name: string) => String(form.get(name) ?? '')
    const content = text('content')
    const categoryId = Number(text('category_id'))
    const link = text('link_url')
    const picture = form.get('banner')
    checkText(content)
    checkCategory(request, categoryId)
    // The field has to be sent as exactly 'true' or 'false'; leaving it out is an error too.
    if (!/^(true|false)$/.test(text('local'))) throw new Refusal({local: ["can't be blank"]})
    if (link) checkLink(link)
    // Built only after all checks, because this is where the picture is stored: a refused post
    // leaves no stray upload behind.
    const story: Story = {
      id: app.world.nextId(),
      authorId: author.id,
      categoryId,
      content,
      createdAt: Date.now(),
      picture: picture instanceof File ? await keepPicture(request, picture) : undefined,
      link: link || undefined,
      likes: new Set(),
      comments: [],
    }
    // New stories go to the front, which keeps the shared list newest first.
    storiesOf(app.world).unshift(story)
    reward(author, 'write-a-post')
    return reply.code(201).send(storyView(request, story))
  })

  app.delete('/api/v2/feed/stories/:id', {schema: {params: idParams}}, async (request) => {
    const stories = storiesOf(app.world)
    const story = findStory(request, request.params.id)
    if (story.authorId !== memberOf(request).id) throw refuse('Only its author may delete a post')
    // This needs the very object from the list, since indexOf compares by identity. A copy would
    // give -1, and splice would then remove the last story instead.
    stories.splice(stories.indexOf(story), 1)
    // Only the author gets this far, so the points come off the member who was given them.
    reward(memberOf(request), 'write-a-post', -1)
    return {}
  })

  // The story is looked up first, so a post that cannot be found is reported before any bar on the
  // writer.
  app.post('/api/v2/feed/stories/:id/comments', {schema: {params: idParams, body: written}}, async (request, reply) => {
    const story = findStory(request, request.params.id)
    const author = writerOf(request)
    const {content} = request.body
    checkComment(content)
    const comment = {
      id: app.world.nextId(),
      authorId: author.id,
      content,
      createdAt: Date.now(),
      likes: new Set<number>(),
    }
    // Comments are added at the end, oldest first, unlike stories.
    story.comments.push(comment)
    reward(author, 'leave-a-comment')
    return reply.code(201).send(commentView(request, story, comment))
  })

  // The comment is searched for only within the story named in the path. One by somebody on the
  // other side of a block is answered as missing.
  const find = (request: FastifyRequest, {id, commentId}: Static<typeof commentParams>) => {
    const story = findStory(request, id)
    const comment = story.comments.find((one) => one.id === commentId)
    if (!comment || areApart(app.world, memberOf(request).id, comment.authorId)) throw notFound('No such comment')
    return {story, comment}
  }

  app.put(
    '/api/v2/feed/stories/:id/comments/:commentId',
    {schema: {params: commentParams, body: written}},
    async (request) => {
      const {story, comment} = find(request, request.params)
      // Going through writerOf means that a barred member cannot change old comments either,
      // whereas deleting a post asks only for its author.
      if (comment.authorId !== writerOf(request).id) throw refuse('Only its author may change a comment')
      checkComment(request.body.content)
      comment.content = request.body.content
      return commentView(request, story, comment)
    },
  )

  // Both methods share one path and handler and differ only in the flag. The const assertion keeps
  // the method names as literal types, which the route options expect.
  for (const [method, isLiked] of [
    ['POST', true],
    ['DELETE', false],
  ] as const)
    app.route({
      method,
      url: '/api/v2/feed/stories/:id/comments/:commentId/like',
      schema: {params: commentParams},
      // Uses memberOf and not writerOf, so the bars on writing are not checked for likes.
      handler: async (request) => setLike(find(request, request.params).comment.likes, memberOf(request), isLiked),
    })
}

export default storyWriting
