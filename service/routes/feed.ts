/*
 * Builds the neighbourhood's posts from seed data and serves them with their likes, comments and
 * categories. storiesOf turns the seeds into stories with ids, authors and times counted back from
 * now. Routes for a single post go through findStory, which refuses posts by people kept apart
 * from the member, while lists are filtered with isShownTo and then cut into pages. storyView and
 * commentView shape what is sent, including whether the asking member has liked it.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import type {FastifyRequest} from 'fastify'
import {memberOf} from '../access.ts'
import {setLike} from '../likes.ts'
import {pictureUid} from '../media/uids.ts'
import type {Person} from '../model.ts'
import {notFound} from '../refusal.ts'
import {areApart, isShownTo} from '../reports.ts'
import {idParams, oneOf, pageOf, paging} from '../schemas.ts'
import {stories as seeds} from '../seed/posts.ts'
import {categories} from '../seed/stories.ts'
import {HOUR, iso} from '../time.ts'
import {originOf} from '../views.ts'
import {perWorld, type World} from '../world.ts'

export interface Comment {
  id: number
  authorId: number
  content: string
  createdAt: number
  likes: Set<number>
}

export interface Story {
  id: number
  authorId: number
  categoryId: number
  content: string
  createdAt: number
  /**
   * A picture uid, not an address; storyView builds the address from it.
   */
  picture?: string
  link?: string
  /**
   * Ids of the people who like the post, first filled by fans. For id 5000 and three likes, 5000 %
   * 61 is 59, which gives 61, and the steps of 11 then give 11 and 22. Because 11 and 61 share no
   * factor, ids repeat only after 61 of them.
   */
  likes: Set<number>
  /** Oldest first. */
  comments: Comment[]
}

/**
 * Ids count down from here along the seeds: the first post gets 5000, the fourth 4997.
 */
const NEWEST = 5000

/** Some of the sixty-one neighbours other than Ana, never the same one twice. */
const fans = (number: number, seed: number) =>
  new Set(Array.from({length: number}, (_, index) => 2 + ((seed + index * 11) % 61)))

/** The neighbourhood's posts, newest first. */
export const storiesOf = perWorld((world: World): Story[] => {
  // Read once, so that the ages of all posts are counted from the same moment.
  const now = Date.now()
  const neighbours = [...world.people.values()]
  // The first neighbour with that first name wins; a name that nobody has gives 0.
  const idOf = (firstName: string) => neighbours.find((one) => one.firstName === firstName)?.id ?? 0
  return seeds.map(({by, category, ago, likes, comments, picture, ...seed}, index): Story => {
    const id = NEWEST - index
    const createdAt = now - ago * HOUR
    // Most people answer soon.
    const gap = Math.min(now - createdAt, 9 * HOUR) / (comments.length + 1)
    // The gap divides by one more than the number of comments, so the last one still falls before
    // now. A post 20 hours old with two comments gets 9 / 3 = 3 hours, placing them 3 and 6 hours
    // after it; one 2 hours old with three comments gets half an hour.
    return {
      ...seed,
      id,
      authorId: idOf(by),
      categoryId: category,
      createdAt,
      picture: picture && pictureUid(picture, id),
      likes: fans(likes, id),
      comments: comments.map((comment, position) => {
        // The text before the first ': ' is the author's first name. The rest is joined again, so
        // a comment that contains ': ' itself keeps it.
        const [name = '', ...words] = comment.split(': ')
        return {
          id: world.nextId(),
          authorId: idOf(name),
          content: words.join(': '),
          createdAt: createdAt + gap * (position + 1),
          likes: fans((id + position) % 5, position),
        }
      }),
    }
  })
})

/**
 * A link has to be an absolute URL, because new URL throws on anything else and the whole answer
 * would fail.
 */
export function storyView(request: FastifyRequest, story: Story) {
  const {id, content, categoryId, authorId, createdAt, comments, likes, picture, link} = story
  return {
    id,
    content,
    category_id: categoryId,
    user_id: authorId,
    created_at: iso(createdAt),
    updated_at: iso(createdAt),
    allow_comments: true,
    comments: comments.length,
    likes: {by_user: likes.has(memberOf(request).id), count: likes.size},
    banner: {url: picture ? `${originOf(request)}/media/photos/${picture}/large` : null},
    link: {url: link ?? null, label: link ? new URL(link).host : null},
  }
}

/**
 * The story is passed along because a comment does not know which post it belongs to.
 */
export const commentView = (request: FastifyRequest, story: Story, comment: Comment) => ({
  id: comment.id,
  content: comment.content,
  user_id: comment.authorId,
  story_id: story.id,
  created_at: iso(comment.createdAt),
  likes: {by_user: comment.likes.has(memberOf(request).id), count: comment.likes.size},
})

/** A post, unless its author and the member are kept from each other. */
export function findStory(request: FastifyRequest, id: number) {
  const {world} = request.server
  const story = storiesOf(world).find((one) => one.id === id)
  // A missing post and one by somebody kept apart get the same refusal.
  if (!story || areApart(world, memberOf(request).id, story.authorId)) throw notFound('No such post')
  return story
}

/** What somebody may do in a category. */
export const roleIn = ({isForVolunteers}: (typeof categories)[number], {roles}: Person) =>
  isForVolunteers && !roles.includes('Volunteer') ? 'commenter' : 'publisher'

const listQuery = Type.Object({
  ...paging,
  order: Type.Optional(oneOf(['id_desc'])),
  category_id: Type.Optional(Type.Integer()),
})

const feed: FastifyPluginAsyncTypebox = async (app) => {
  const categoryView = (request: FastifyRequest, {id, name, icon}: (typeof categories)[number]) => ({
    id,
    name,
    icon: `${originOf(request)}/media/drawings/${icon}`,
  })

  app.get('/api/v2/feed/community', {schema: {querystring: listQuery}}, async (request) => {
    const {category_id, ...page} = request.query
    const member = memberOf(request)
    // A missing category_id lets every category through, and so does 0. Filtering comes before
    // pageOf, so hidden posts take up no room on a page.
    const found = storiesOf(app.world).filter(
      ({id, authorId, categoryId}) =>
        (!category_id || categoryId === category_id) && isShownTo(app.world, member, 'Story', id, authorId),
    )
    return pageOf(found, page).map((story) => storyView(request, story))
  })

  app.get('/api/v2/feed/community/:id', {schema: {params: idParams}}, async (request) =>
    storyView(request, findStory(request, request.params.id)),
  )

  // Both like routes pass through here, so a post that findStory refuses can be neither liked nor
  // unliked.
  const like = (request: FastifyRequest, id: number, isLiked: boolean) =>
    setLike(findStory(request, id).likes, memberOf(request), isLiked)
  app.post('/api/v2/feed/stories/:id/like', {schema: {params: idParams}}, async (request) =>
    like(request, request.params.id, true),
  )
  app.delete('/api/v2/feed/stories/:id/like', {schema: {params: idParams}}, async (request) =>
    like(request, request.params.id, false),
  )

  app.get(
    '/api/v2/feed/stories/:id/comments',
    {schema: {params: idParams, querystring: Type.Object(paging)}},
    async (request, reply) => {
      const story = findStory(request, request.params.id)
      const member = memberOf(request)
      const shown = story.comments.filter(({id, authorId}) => isShownTo(app.world, member, 'Comment', id, authorId))
      // Counts all the comments this member may see, not just those on the requested page.
      reply.header('x-comment-count', shown.length)
      // toReversed makes a copy, so the newest go out first while the story keeps its comments
      // oldest first.
      return pageOf(shown.toReversed(), request.query).map((comment) => commentView(request, story, comment))
    },
  )

  app.get('/api/v2/feed/categories', async (request) => categories.map((category) => categoryView(request, category)))

  app.get('/api/v2/feed/categories/:id', {schema: {params: idParams}}, async (request) => {
    const category = categories.find(({id}) => id === request.params.id)
    if (!category) throw notFound('No such category')
    return categoryView(request, category)
  })

  // Nothing is stored for these: the id is derived from the category, so category 3 has
  // subscription 103, and the status follows from the member's roles.
  app.get('/api/v2/feed/subscriptions', async (request) =>
    categories.map((category) => ({
      id: 100 + category.id,
      category_id: category.id,
      status: roleIn(category, memberOf(request)),
    })),
  )
}

export default feed
