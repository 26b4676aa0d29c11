/*
 * Serves what members see of one another (profiles by id, people living near a point, one person's
 * listings) and lets a member change their own profile. Each read builds a view from the request,
 * leaves out whoever is apart from the viewing member and shapes the remaining records for that
 * member. The two paged lists are filtered and sorted in full before a page is cut from them.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {memberOf} from '../access.ts'
import {distanceKm} from '../geo.ts'
import {PAYMENT_TYPES, SECTIONS} from '../model.ts'
import {notFound} from '../refusal.ts'
import {areApart, isListedFor} from '../reports.ts'
import {commaList, idListParams, idParams, oneOf, pageOf, paging} from '../schemas.ts'
import {listingView, personView, viewing} from '../views.ts'

const nearby = Type.Object(
  {
    ...paging,
    order: Type.Optional(oneOf(['distance_asc', 'distance_desc', 'created_desc'])),
    exclude_user: Type.Optional(oneOf(['true', 'false'])),
    range_to: Type.Number({exclusiveMinimum: 0, maximum: 100}),
    latitude: Type.Number({minimum: -90, maximum: 90}),
    longitude: Type.Number({minimum: -180, maximum: 180}),
    created_from: Type.Optional(Type.String()),
    created_to: Type.Optional(Type.String()),
  },
  {additionalProperties: false},
)

const listingsOf = Type.Object({
  ...paging,
  section: Type.Optional(commaList(SECTIONS.join('|'))),
  payment_type: Type.Optional(oneOf(PAYMENT_TYPES)),
})

const profile = Type.Object({
  description: Type.Optional(Type.String()),
  entries: Type.Optional(Type.Object({likes: Type.Array(Type.String()), dislikes: Type.Array(Type.String())})),
})

/**
 * Absent and empty text both give the fallback, so with 0 and infinity as fallbacks an open end of
 * the period shuts nobody out.
 */
const timeOr = (text: string | undefined, otherwise: number) => (text ? Date.parse(text) : otherwise)

const users: FastifyPluginAsyncTypebox = async (app) => {
  app.get('/api/v1/users/profile/:ids', {schema: {params: idListParams}}, async (request) => {
    const view = viewing(request)
    // The set drops repeated ids and keeps the order of their first mention: "12,7,12" yields 12,
    // then 7. Ids that are unknown or apart are left out without an error, so the answer can be
    // shorter than the request.
    const ids = new Set(request.params.ids.split(',').map(Number))
    return [...ids].flatMap((id) => {
      const person = app.world.people.get(id)
      return person && !areApart(app.world, view.member.id, id) ? [personView(view, person)] : []
    })
  })

  app.put('/api/v1/users/profile', {schema: {body: profile}}, async (request) => {
    const member = memberOf(request)
    // Whatever the body leaves out falls back to the member's present value. Likes and dislikes
    // change as a pair, since the schema asks for both inside entries.
    const {description = member.description, entries = member} = request.body
    Object.assign(member, {description, likes: entries.likes, dislikes: entries.dislikes})
    return {}
  })

  app.get('/api/v1/users/close-to', {schema: {querystring: nearby}}, async (request, reply) => {
    const {query} = request
    const view = viewing(request)
    const from = timeOr(query.created_from, 0)
    const to = timeOr(query.created_to, Number.POSITIVE_INFINITY)
    // People without a home have no distance, so they drop out before the filter.
    const found = [...app.world.people.values()]
      .flatMap((person) => (person.home ? [{person, distance: distanceKm(query, person.home)}] : []))
      .filter(
        ({person, distance}) =>
          distance <= query.range_to &&
          person.state !== 'deleted' &&
          !areApart(app.world, view.member.id, person.id) &&
          person.createdAt >= from &&
          person.createdAt <= to &&
          !(query.exclude_user === 'true' && person === view.member),
      )
      .sort((a, b) => a.distance - b.distance)
    // The list is nearest first by now, which is also the answer without an order. The sort by
    // creation is stable, so people created at the same moment stay nearest first.
    if (query.order === 'distance_desc') found.reverse()
    if (query.order === 'created_desc') found.sort((a, b) => b.person.createdAt - a.person.createdAt)
    // Counted before the page is cut, so the header gives the total: with 60 found, page 3 at the
    // default size holds 10 people and the header still says 60.
    reply.header('x-user-count', found.length)
    return pageOf(found, query).map(({person}) => personView(view, person))
  })

  app.get('/api/v2/users/:id/articles', {schema: {params: idParams, querystring: listingsOf}}, async (request) => {
    const view = viewing(request)
    const {params, query} = request
    // Someone apart gets the same refusal as an id that does not exist, so the answer does not
    // tell which it was.
    if (!app.world.people.has(params.id) || areApart(app.world, view.member.id, params.id))
      throw notFound('No such user')
    const sections = query.section?.split(',')
    const found = [...app.world.listings.values()]
      .filter((listing) => isListedFor(app.world, view.member, listing))
      .filter(
        ({ownerId, section, paymentType, status}) =>
          ownerId === params.id &&
          status === 'active' &&
          (sections?.includes(section) ?? true) &&
          (!query.payment_type || query.payment_type === paymentType),
      )
      .sort((a, b) => b.lastListed - a.lastListed)
    return pageOf(found, query).map((listing) => listingView(view, listing))
  })
}

export default users
