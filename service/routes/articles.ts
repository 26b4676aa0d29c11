import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {PAYMENT_TYPES, SECTIONS, type Section} from '../model.ts'
import {commaList, oneOf} from '../schemas.ts'
import {codeRanges, SEARCH_ORDERS, searchListings} from '../search.ts'
import {listingView, viewing} from '../views.ts'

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
  },
  {additionalProperties: false},
)

const articles: FastifyPluginAsyncTypebox = async (app) => {
  app.get('/api/v2/articles/search', {schema: {querystring: searchQuery}}, async (request, reply) => {
    const {query} = request
    const view = viewing(request)
    if (query.page === 1) reply.headers({'x-collection-slots': '0', 'x-volunteer-ad': 'advertise'})
    const found = searchListings(app.world.listings.values(), {
      ...query,
      sections: query.section.split(',') as Section[],
      statuses: codeRanges(query.timeframed_status),
    })
    return found.map((listing) => listingView(view, listing, query))
  })
}

export default articles
