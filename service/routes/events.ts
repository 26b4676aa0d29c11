/*
 * Serves the time, place and attendance of events, kept as one occurrence on a listing. Requests
 * for a single event pass through findListing, and through find when the path names an occurrence.
 * Changes to an occurrence then need checkOwner before apply writes the body onto it. Answers
 * about coming go through attend, which keeps them in the occurrence's map under the member's id.
 * Occurrences leave through occurrenceView, which adds the asking member's own answer.
 */
import {type FastifyPluginAsyncTypebox, type Static, Type} from '@fastify/type-provider-typebox'
import type {FastifyRequest} from 'fastify'
import {memberOf} from '../access.ts'
import {ATTENDANCES, type EventOccurrence, type Person} from '../model.ts'
import {barsTo} from '../people.ts'
import {notFound, Refusal, refuse} from '../refusal.ts'
import {areApart} from '../reports.ts'
import {idParams, oneOf} from '../schemas.ts'
import {goingTo} from '../search.ts'
import {iso} from '../time.ts'

/**
 * The fixed width and the closing Z matter: apply compares two such strings with <, and that gives
 * their order in time because both have the same shape and zone.
 */
const instant = Type.String({pattern: '^\\d{4}-\\d\\d-\\d\\dT\\d\\d:\\d\\d:\\d\\d\\.\\d{3}Z$'})

const members = {
  start_at: instant,
  end_at: Type.Optional(instant),
  location: Type.String({maxLength: 1000}),
  event_type: oneOf(['inperson', 'virtual']),
  status: Type.Optional(oneOf(['active', 'inactive', 'cancelled'])),
}
const newOccurrence = Type.Object(members, {additionalProperties: false})
/** Who cancels an event sends nothing but the status. */
const changedOccurrence = Type.Partial(newOccurrence)

const attendance = Type.Object({status: oneOf(ATTENDANCES)})
/**
 * In these paths id is the listing's and occurrence is the event's own id; find checks that the
 * two belong together.
 */
const occurrenceParams = Type.Object({...idParams.properties, occurrence: Type.Integer()})
const attendeeParams = Type.Object({...occurrenceParams.properties, attendee: Type.Integer()})
const idList = Type.Object({'ids[]': Type.Optional(Type.Union([Type.Array(Type.Integer()), Type.Integer()]))})

function occurrenceView(occurrence: EventOccurrence, {id: memberId}: Person) {
  const {id, startAt, endAt, type, location, status, createdAt, attendees} = occurrence
  // Undefined as long as the member has not answered; both current_user fields then drop out of
  // the JSON.
  const own = attendees.get(memberId)
  return {
    id,
    start_at: iso(startAt),
    end_at: endAt && iso(endAt),
    event_type: type,
    location,
    status,
    attendees_count: goingTo(occurrence),
    current_user_attending: own?.status,
    current_user_attendee_id: own?.id,
    created_at: iso(createdAt),
  }
}

/** An edited event may have lost its end, so whoever sends a start sends all of its time. */
function apply(occurrence: EventOccurrence, body: Static<typeof changedOccurrence>) {
  const {start_at: start, end_at: end, location, event_type: type, status} = body
  const errors: Record<string, string[]> = {}
  if (location?.trim() === '') errors.location = ["can't be blank"]
  // Equal times pass, so an event may end at the moment it starts.
  if (start && end && end < start) errors.end_at = ['must not be before the start']
  // Nothing has been written up to here, so a refused body leaves the occurrence as it was, and
  // its errors go out together.
  if (Object.keys(errors).length > 0) throw new Refusal({errors})
  // Without an end in the body, endAt is assigned undefined, which wipes an earlier end. An end
  // sent without a start changes nothing.
  if (start) Object.assign(occurrence, {startAt: Date.parse(start), endAt: end && Date.parse(end)})
  // A field that is missing yields undefined, which Object.assign skips, so the old value stays.
  Object.assign(occurrence, location && {location}, type && {type}, status && {status})
}

/** When and where events take place, and who comes. The events themselves are listings. */
const events: FastifyPluginAsyncTypebox = async (app) => {
  const findListing = (request: FastifyRequest, id: number) => {
    const listing = app.world.listings.get(id)
    const isThere = listing?.section === 'event' && listing.status !== 'deleted'
    // A listing that is missing, deleted or not an event gets the same answer as one whose owner
    // is kept apart from the member, so the reply does not tell which it was.
    if (!isThere || areApart(app.world, memberOf(request).id, listing.ownerId)) throw notFound('No such event')
    return listing
  }
  const find = (request: FastifyRequest, params: Static<typeof occurrenceParams>) => {
    const {event, ownerId} = findListing(request, params.id)
    // This also catches a listing that has no event yet, so callers can rely on event being set.
    if (event?.id !== params.occurrence) throw notFound('No such event')
    return {event, ownerId}
  }
  const checkOwner = (request: FastifyRequest, ownerId: number) => {
    if (ownerId !== memberOf(request).id) throw refuse('Not your event')
  }

  app.get('/api/v2/articles/events/occurrences', {schema: {querystring: idList}}, async (request) => {
    const member = memberOf(request)
    // A missing parameter gives an empty set, a single 7 gives {7}, and the array [7, 8] is
    // flattened to {7, 8}.
    const ids = new Set([request.query['ids[]'] ?? []].flat())
    // Ids that match nothing, or whose owner is kept apart from the member, are left out without
    // an error. The result follows the order of the listings, not that of the ids asked for.
    return [...app.world.listings.values()].flatMap(({event, ownerId}) =>
      event && ids.has(event.id) && !areApart(app.world, member.id, ownerId) ? [occurrenceView(event, member)] : [],
    )
  })

  app.post(
    '/api/v2/articles/:id/events/occurrences',
    {schema: {params: idParams, body: newOccurrence}},
    async (request, reply) => {
      const listing = findListing(request, request.params.id)
      checkOwner(request, listing.ownerId)
      if (listing.event) throw refuse('The event has its time already')
      // The body must bring start, type and location, so those values here are replaced by apply.
      // Status is optional, and a new event stays inactive unless the body says otherwise.
      const event: EventOccurrence = {
        id: app.world.nextId(),
        startAt: 0,
        type: 'inperson',
        location: '',
        status: 'inactive',
        createdAt: Date.now(),
        attendees: new Map(),
      }
      apply(event, request.body)
      // Attached after apply has succeeded; if it throws, the listing still has no event and the
      // request can be repeated.
      listing.event = event
      return reply.code(201).send(occurrenceView(event, memberOf(request)))
    },
  )

  const path = '/api/v2/articles/:id/events/occurrences/:occurrence'
  app.get(path, {schema: {params: occurrenceParams}}, async (request) =>
    occurrenceView(find(request, request.params).event, memberOf(request)),
  )
  app.put(path, {schema: {params: occurrenceParams, body: changedOccurrence}}, async (request) => {
    const {event, ownerId} = find(request, request.params)
    checkOwner(request, ownerId)
    apply(event, request.body)
    return occurrenceView(event, memberOf(request))
  })

  const attend = (request: FastifyRequest, event: EventOccurrence, status: (typeof ATTENDANCES)[number]) => {
    const member = memberOf(request)
    const bars = barsTo(member)
    if (bars) throw new Refusal({errors: {user: bars}})
    // Other answers still go through on a cancelled event, so a member can change an earlier one.
    if (event.status === 'cancelled' && status === 'interested') throw refuse('The event is cancelled')
    // Whoever asks twice still comes only once.
    const attendee = {id: event.attendees.get(member.id)?.id ?? app.world.nextId(), status}
    // The map is keyed by member, so a new answer replaces the old one while the attendee id stays
    // the same.
    event.attendees.set(member.id, attendee)
    return attendee
  }
  app.post(`${path}/attendees`, {schema: {params: occurrenceParams, body: attendance}}, async (request, reply) =>
    reply.code(201).send(attend(request, find(request, request.params).event, request.body.status)),
  )
  app.put(`${path}/attendees/:attendee`, {schema: {params: attendeeParams, body: attendance}}, async (request) => {
    const {event} = find(request, request.params)
    // Members can change just their own answer: the id in the path has to be the one stored under
    // the asking member.
    if (event.attendees.get(memberOf(request).id)?.id !== request.params.attendee) throw notFound('No such attendee')
    return attend(request, event, request.body.status)
  })
}

export default events
