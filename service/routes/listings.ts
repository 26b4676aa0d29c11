/*
 * Lets members create and change their listings, and serves what the form for them needs:
 * collection slots, upload grants and descriptions of photos. A saved body passes checkSaved first
 * and is then written by applySaved, for new and existing listings alike. The answer goes through
 * savedView, so the app gets the same shape back from both.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {memberOf} from '../access.ts'
import {openCollectionView, openStores, slotsOf} from '../collections.ts'
import {describePhoto} from '../descriptions.ts'
import {readPictureUid} from '../media/uids.ts'
import {SECTIONS} from '../model.ts'
import {newListing} from '../newListing.ts'
import {notFound, refuse} from '../refusal.ts'
import {applySaved, checkSaved, savedListing} from '../savedListings.ts'
import {idParams, oneOf} from '../schemas.ts'
import {grantUpload, pictureToSend, uploadName, uploads} from '../uploads.ts'
import {listingView, originOf, type Viewing, viewing} from '../views.ts'

const question = Type.Object({
  query: Type.Object({section: oneOf(SECTIONS)}),
  instance: Type.Object({type: Type.Literal('Article')}),
})

/** A listing as whoever has saved it gets it back. */
function savedView(view: Viewing, listing: Parameters<typeof listingView>[1]) {
  // The same pictures go out under two names, images and photos.
  const {images, ...record} = listingView(view, listing)
  return {...record, images, photos: images}
}

/** Adding and changing listings, with their photos and collection slots. */
const listings: FastifyPluginAsyncTypebox = async (app) => {
  app.post('/api/v2/articles', {schema: {body: savedListing}}, async (request, reply) => {
    const view = viewing(request)
    // Runs before an id is taken, so a body refused here leaves no trace among the listings. The
    // last argument is true for a new listing and false for a change.
    checkSaved(request.body, app.world, view.member, true)
    const listing = newListing(app.world.nextId(), view.member.id, Date.now())
    // Who meets online does so from home.
    if (request.body.article.section === 'event') Object.assign(listing.location, view.member.home)
    // Comes after the home location has been filled in, so that what the body brings is applied
    // last.
    applySaved(listing, request.body)
    app.world.listings.set(listing.id, listing)
    return reply.code(201).send(savedView(view, listing))
  })

  app.patch('/api/v2/articles/:id', {schema: {params: idParams, body: savedListing}}, async (request) => {
    const view = viewing(request)
    const listing = app.world.listings.get(request.params.id)
    // A deleted listing stays in the map with its status, so it has to be refused here like a
    // missing one.
    if (!listing || listing.status === 'deleted') throw notFound('No such listing')
    // Ownership is settled before the body is looked at, so nobody else's request gets as far as
    // applySaved.
    if (listing.ownerId !== view.member.id) throw refuse('Not your listing')
    checkSaved(request.body, app.world, view.member, false)
    applySaved(listing, request.body)
    return savedView(view, listing)
  })

  app.get('/api/v3/collections/listable', async (request) => slotsOf(app.world, memberOf(request)))

  app.get('/api/v2/collections/available', async (request) =>
    openStores(memberOf(request)).map((store) => openCollectionView(store, originOf(request))),
  )

  app.post('/api/v1/photos/create_token', {schema: {body: pictureToSend}}, async (request) => grantUpload(request))

  app.post(
    '/api/v2/photos/:uid/describe',
    {schema: {params: Type.Object({uid: Type.String()}), body: question}},
    async ({params: {uid}, body}) => {
      // A picture counts as known if it was uploaded or if its uid can be read as one made by the
      // service; the uid has to fail both tests to be refused.
      if (!uploads(app.world).get(uid) && !readPictureUid(uid)) throw notFound('No such picture')
      return {photo: {uid, result: describePhoto(uid, uploadName(app.world, uid), body.query.section)}}
    },
  )
}

export default listings
