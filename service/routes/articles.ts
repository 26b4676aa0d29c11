/*
 * Searches, shows, likes, copies and counts views of listings, and lets an owner decline the
 * pending offers on one. Requests for a single listing mostly pass through find, which hides what
 * the member may not see, while the lists filter the world's listings themselves and leave out
 * what does not fit. Searches hand the filtered listings to searchListings for matching, order and
 * paging. What goes out is shaped by listingView, with a view made once per request by viewing.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import type {FastifyRequest} from 'fastify'
import {memberOf} from '../access.ts'
import {openStores} from '../collections.ts'
import {setLike} from '../likes.ts'
import {type Listing, PAYMENT_TYPES, SECTIONS, type Section} from '../model.ts'
import {notFound, refuse} from '../refusal.ts'
import {areApart, isListedFor} from '../reports.ts'
import {commaList, idListParams, idParams, oneOf} from '../schemas.ts'
import {codeRanges, SEARCH_ORDERS, searchListings} from '../search.ts'
import {DAY} from '../time.ts'
import {listingView, viewing} from '../views.ts'

/**
 * The status filter is a list of two-digit ranges such as 10..19, which codeRanges parses later.
 * Position and range_to are required, so a search has a centre and an outer bound.
 */
const searchQuery = Type.Object(
  {
    page: Type.Integer({minimum: 1}),
    per_page: Type.Integer({minimum: 1, maximum: 75}),
    section: commaList(SECTIONS.join('|')),
    payment_type: Type.Optional(oneOf(PAYMENT_TYPES)),
    latitude: Type.Number({minimum: -90, maximum: 90}),
    longitude: Type.Number({minimum: -180, maximum: 180}),
    order: Type.Optional(oneOf(SEARCH_ORDERS)),
    range_from: Type.Optional(Type.Number({minimum: 0})),
    range_to: Type.Number({exclusiveMinimum: 0, maximum: 100}),
    terms: Type.Optional(Type.String({minLength: 1, maxLength: 200})),
    timeframed_status: commaList('\\d{2}\\.\\.\\d{2}'),
    has_collection: Type.Optional(oneOf(['0', '1'])),
    event_type: Type.Optional(oneOf(['inperson', 'virtual'])),
    event_interested: Type.Optional(Type.Integer({minimum: 1})),
  },
  {additionalProperties: false},
)

/** One listing of each person around the member's home. */
const listersQuery = Type.Object(
  {
    page: Type.Integer({minimum: 1}),
    per_page: Type.Integer({minimum: 1, maximum: 75}),
    section: commaList(SECTIONS.join('|')),
    exclude_user: Type.Optional(oneOf(['0', '1'])),
    substatus: commaList('\\d{2}\\.\\.\\d{2}'),
    order: Type.Literal('distance_asc'),
    group_by: Type.Literal('user_id'),
    range_to: Type.Number({exclusiveMinimum: 0, maximum: 100}),
  },
  {additionalProperties: false},
)

const declining = Type.Object({reset_payment_type: Type.Boolean()}, {additionalProperties: false})

const mineQuery = Type.Object(
  {
    // Events come all at once.
    page: Type.Optional(Type.Integer({minimum: 1})),
    per_page: Type.Optional(Type.Integer({minimum: 1, maximum: 75})),
    order: Type.Optional(Type.Literal('status_updated_desc')),
    section: commaList(SECTIONS.join('|')),
    payment_type: Type.Optional(oneOf(PAYMENT_TYPES)),
  },
  {additionalProperties: false},
)

const articles: FastifyPluginAsyncTypebox = async (app) => {
  // A listing that is missing, deleted, or owned by someone kept apart from the member ends in the
  // same refusal, so the reply does not tell which it was. Callers can rely on getting a listing
  // back, since the other cases throw.
  const find = (request: FastifyRequest, id: number) => {
    const listing = app.world.listings.get(id)
    const isThere = listing && listing.status !== 'deleted'
    if (!isThere || areApart(app.world, memberOf(request).id, listing.ownerId)) throw notFound('No such listing')
    return listing
  }

  app.get('/api/v2/articles/search', {schema: {querystring: searchQuery}}, async (request, reply) => {
    const {query} = request
    const view = viewing(request)
    // The filter may be left out, but when given it has to name the calling member.
    if (query.event_interested && query.event_interested !== view.member.id) throw refuse('Others’ plans are their own')
    // Equal bounds are refused too: 5 to 5 fails, 4 to 5 passes.
    if (query.range_from !== undefined && query.range_from >= query.range_to)
      throw refuse('range_from is not below range_to')
    const {length: slots} = openStores(view.member)
    // Where no business gives food away, more neighbours would help.
    if (query.page === 1) reply.headers(slots ? {'x-collection-slots': slots} : {'x-volunteer-ad': 'advertise'})
    // This is a lazy iterator: listings are tested one at a time as searchListings draws them, and
    // it can be walked only once.
    const listed = app.world.listings.values().filter((listing) => isListedFor(app.world, view.member, listing))
    const found = searchListings(listed, {
      ...query,
      sections: query.section.split(',') as Section[],
      statuses: codeRanges(query.timeframed_status),
    })
    return found.map((listing) => listingView(view, listing, query))
  })

  app.get('/api/v2/articles/', {schema: {querystring: listersQuery}}, async (request) => {
    // These three are taken out because the search wants them in another form or not at all; the
    // rest is spread into it unchanged.
    const {section, substatus, exclude_user: excludes, ...query} = request.query
    const view = viewing(request)
    const {home} = view.member
    // Distances are measured from home, so without one there is nothing to order by and the list
    // is empty.
    if (!home) return []
    const listed = [...app.world.listings.values()].filter(
      (listing) =>
        isListedFor(app.world, view.member, listing) && !(excludes === '1' && listing.ownerId === view.member.id),
    )
    // Home is spread after the query, so its fields win over any of the same name.
    const search = {
      ...query,
      ...home,
      sections: section.split(',') as Section[],
      statuses: codeRanges(substatus),
    }
    // The first of two passes puts all matches on one page, newest first, so that the loop can
    // choose one per owner. Paging this early would let a person with many listings use up places
    // meant for others.
    const everything = {...search, page: 1, per_page: listed.length, order: 'created_desc'} as const
    const newest = new Map<number, Listing>()
    // The first listing met for an owner stays. If A has listings from days 1 and 3 and B one from
    // day 2, they come as 3, 2, 1, and A keeps day 3.
    for (const listing of searchListings(listed, everything))
      if (!newest.has(listing.ownerId)) newest.set(listing.ownerId, listing)
    // The second pass orders the chosen listings by distance and applies the page the caller asked
    // for.
    return searchListings(newest.values(), search).map((listing) => listingView(view, listing))
  })

  app.get('/api/v2/articles/list/:ids', {schema: {params: idListParams}}, async (request) => {
    const view = viewing(request)
    // The set drops repeats but keeps the order asked for: 5,3,5 gives 5 and then 3. Ids the
    // member cannot see are left out without failing the request.
    const ids = new Set(request.params.ids.split(',').map(Number))
    return [...ids].flatMap((id) => {
      const listing = app.world.listings.get(id)
      const isThere = listing && listing.status !== 'deleted' && !areApart(app.world, view.member.id, listing.ownerId)
      return isThere ? [listingView(view, listing)] : []
    })
  })

  app.get('/api/v2/articles/mine', {schema: {querystring: mineQuery}}, async (request) => {
    // Without per_page the first page holds everything, and any later page is empty.
    const {page = 1, per_page: size = Number.MAX_SAFE_INTEGER, section, payment_type: paymentType} = request.query
    const view = viewing(request)
    const isAskedFor = (listing: Listing) =>
      listing.ownerId === view.member.id &&
      listing.status !== 'deleted' &&
      section.split(',').includes(listing.section) &&
      (!paymentType || listing.paymentType === paymentType)
    // The latest status change comes first, and on a tie the higher id. Sorting precedes the cut,
    // so page 2 of size 10 takes places 11 to 20 of the whole order.
    return [...app.world.listings.values()]
      .filter(isAskedFor)
      .sort((a, b) => b.statusSince - a.statusSince || b.id - a.id)
      .slice((page - 1) * size, page * size)
      .map((listing) => listingView(view, listing))
  })

  // Fastify's router prefers fixed paths such as search and mine over this parameter, whatever the
  // order of registration.
  app.get('/api/v2/articles/:id', {schema: {params: idParams}}, async (request) => {
    const listing = find(request, request.params.id)
    return listingView(viewing(request), listing)
  })

  app.post('/api/v1/articles/:id/view', {schema: {params: idParams}}, async (request) => {
    // An unseen listing throws before the count goes up.
    find(request, request.params.id).impressions++
    return {}
  })

  const like = (request: FastifyRequest, id: number, isLiked: boolean) =>
    setLike(find(request, id).likes, memberOf(request), isLiked)
  app.post('/api/v1/articles/:id/like', {schema: {params: idParams}}, async (request) =>
    like(request, request.params.id, true),
  )
  app.delete('/api/v1/articles/:id/like', {schema: {params: idParams}}, async (request) =>
    like(request, request.params.id, false),
  )

  app.post('/api/v2/articles/:id/clone', {schema: {params: idParams}}, async (request, reply) => {
    const view = viewing(request)
    const source = find(request, request.params.id)
    // Being able to see a listing is not enough to copy it; only its owner may.
    if (source.ownerId !== view.member.id) throw refuse('Not your listing')
    const now = Date.now()
    // The spread is shallow, so fields not replaced below still share nested values with the
    // source. Likes and pickup users get fresh containers, or a change to the copy would show on
    // the original. The expiry is at least five days away: a source with 2 days left gives 5, one
    // with 9 days left keeps 9.
    const copy: Listing = {
      ...source,
      id: app.world.nextId(),
      // Nobody sees a copy before its owner has saved it.
      status: 'inactive',
      statusSince: now,
      createdAt: now,
      updatedAt: now,
      lastListed: now,
      firstRequest: undefined,
      expiry: Math.max(source.expiry, now + 5 * DAY),
      pickupUsers: [],
      likes: new Set(),
      impressions: 0,
    }
    app.world.listings.set(copy.id, copy)
    return reply.code(201).send(listingView(view, copy))
  })

  app.delete('/api/v2/articles/:id/offers/pending', {schema: {params: idParams, body: declining}}, async (request) => {
    const listing = find(request, request.params.id)
    if (listing.ownerId !== memberOf(request).id) throw refuse('Not your listing')
    // Only offers still pending are declined; conversations in another pickup state keep it. State
    // and offer id change together, so a declined conversation no longer points at a pending
    // offer.
    for (const conversation of app.world.conversations.values())
      if (conversation.listingId === listing.id && conversation.pickupState === 'offer_pending')
        Object.assign(conversation, {pickupState: 'offer_declined', lastPendingOfferId: null})
    if (request.body.reset_payment_type) listing.paymentType = 'no_payment_type'
    return {}
  })
}

export default articles
