/*
 * Offers challenges, records who has taken on which, and adds the points when one is completed. A
 * participation begins as incomplete and may be dropped until it is completed, after which it
 * stays. The records lie in a map of maps, by member id and then by challenge id, reached through
 * all and ownOf. The challenges themselves come from the seed and are only read here.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import type {FastifyRequest} from 'fastify'
import {memberOf} from '../access.ts'
import {PARTICIPATION_STATES, type Participation, participations} from '../challenges.ts'
import {notFound, Refusal, refuse} from '../refusal.ts'
import {idParams, oneOf, pageOf, paging} from '../schemas.ts'
import {affiliates, type Challenge, challengeLevels, challenges, helps, references} from '../seed/challenges.ts'
import {iso} from '../time.ts'
import {originOf} from '../views.ts'

/**
 * The key in a member's preferences that can override the default limit of three.
 */
const LIMIT = 'challenges-maximum-allowed-incomplete'

const pages = {querystring: Type.Object(paging)}
const stateParams = Type.Object({state: oneOf(PARTICIPATION_STATES)})
const ordered = Type.Object({...paging, order: Type.Optional(Type.Literal('completed_at_desc'))})

/**
 * The result follows the order of the items, not of the ids: items 1, 2, 3 with ids 3, 1 give 1
 * and then 3. Ids without an item are skipped.
 */
const among = <Item extends {id: number}>(items: Item[], ids: number[]) => items.filter(({id}) => ids.includes(id))

const participationView = ({challenge, state, createdAt, completedAt}: Participation) => ({
  challenge_id: challenge.id,
  state,
  points: challenge.points,
  created_at: iso(createdAt),
  completed_at: completedAt ? iso(completedAt) : null,
})

/** Small good deeds that people take on, do, and claim points for. */
const routes: FastifyPluginAsyncTypebox = async (app) => {
  const all = () => participations(app.world)

  // The participant total counts members who hold the challenge in any state, and walks through
  // all members' records for each challenge shown.
  function challengeView(request: FastifyRequest, challenge: Challenge) {
    const {id, name, points, description, colour, level, title} = challenge
    const origin = originOf(request)
    return {
      id,
      meta: {name, points, description, activation_date: '2024-01-01', display_delay: 0},
      display: {colour, image: `${origin}/media/challenges/${id}`},
      level: {title: level.title, colour: level.colour},
      action: {title},
      participants: {total: [...all().values()].filter((own) => own.has(id)).length},
      helps: among(helps, challenge.helps).map((help) => ({
        id: help.id,
        title: help.title,
        image: `${origin}/media/helps/${help.id}`,
      })),
      references: among(references, challenge.references),
      affiliates: among(affiliates, challenge.affiliates),
    }
  }

  // For a member without records this is a new empty map that is not stored. Reading or deleting
  // on it is fine, but an addition would be lost unless the map is put back with all().set.
  const ownOf = (request: FastifyRequest) => all().get(memberOf(request).id) ?? new Map<number, Participation>()
  const find = (id: number) => {
    const challenge = challenges.find((one) => one.id === id)
    if (!challenge) throw notFound('No such challenge')
    return challenge
  }
  // Completed challenges are held back as well as those under way, so each is offered until taken
  // on, and again if dropped.
  const offerTo = (request: FastifyRequest) => {
    const own = ownOf(request)
    return challenges.filter(({id}) => !own.has(id))
  }
  // This builds a new array, so callers may sort it without touching the stored order.
  const inState = (request: FastifyRequest, state: string) =>
    [...ownOf(request).values()].filter((one) => one.state === state)

  app.get('/api/v2/challenges', {schema: pages}, async (request) =>
    pageOf(offerTo(request), request.query).map((one) => challengeView(request, one)),
  )
  app.get('/api/v2/challenges/:id', {schema: {params: idParams}}, async (request) =>
    challengeView(request, find(request.params.id)),
  )
  app.get('/api/v2/challenges/:id/similar', {schema: {params: idParams, ...pages}}, async (request) => {
    const {id, action} = find(request.params.id)
    // Similar means having the same action. The challenge itself is excluded by id, since it may
    // still be on offer.
    const similar = offerTo(request).filter((one) => one.action === action && one.id !== id)
    return pageOf(similar, request.query).map((one) => challengeView(request, one))
  })

  const participation = '/api/v2/challenges/:id/participate'
  app.get(participation, {schema: {params: idParams}}, async (request) => {
    const own = ownOf(request).get(request.params.id)
    if (!own) throw notFound('Not taken on')
    return participationView(own)
  })
  // Whoever asks twice, because no answer reached them, has still taken it on only once.
  app.post(participation, {schema: {params: idParams}}, async (request, reply) => {
    const challenge = find(request.params.id)
    const own = ownOf(request).get(challenge.id)
    if (own) return participationView(own)
    const member = memberOf(request)
    // Only incomplete ones count. With the default of 3, a member with two under way may begin a
    // third, but not a fourth until one is completed or dropped.
    const limit = Number(member.preferences[LIMIT] ?? 3)
    if (inState(request, 'incomplete').length >= limit)
      throw new Refusal({challenge: ['too many incomplete', `maximum-incomplete-challenges-${limit}`]})
    const begun: Participation = {challenge, state: 'incomplete', createdAt: Date.now()}
    // The member's map is rebuilt and stored, which also covers the first challenge, when ownOf
    // has only an unstored map to give.
    all().set(member.id, new Map([...ownOf(request), [challenge.id, begun]]))
    return reply.code(201).send(participationView(begun))
  })
  app.delete(participation, {schema: {params: idParams}}, async (request) => {
    const own = ownOf(request)
    // Points have already been added for a completed challenge, and dropping it would let the
    // member earn them again. Dropping one never taken on changes nothing and still succeeds.
    if (own.get(request.params.id)?.state === 'completed') throw refuse('already completed')
    own.delete(request.params.id)
    return {}
  })
  app.put('/api/v2/challenges/:id/completed', {schema: {params: idParams}}, async (request) => {
    const own = ownOf(request).get(request.params.id)
    if (!own) throw refuse('not taken on')
    // The check makes a repeated request harmless: a challenge worth 10 points adds 10 once, and
    // the second call just returns the record.
    if (own.state !== 'completed') {
      Object.assign(own, {state: 'completed', completedAt: Date.now()})
      memberOf(request).points += own.challenge.points
    }
    return participationView(own)
  })

  const list = '/api/v2/challenge/participation/state/:state'
  app.get(list, {schema: {params: stateParams, querystring: ordered}}, async (request, reply) => {
    const own = inState(request, request.params.state)
    // Entries without a completion time count as 0 and go last.
    if (request.query.order) own.sort((a, b) => (b.completedAt ?? 0) - (a.completedAt ?? 0))
    // The header gives the count before paging, so a client can tell how many pages there are.
    reply.header('x-total-count', own.length)
    return pageOf(own, request.query).map(participationView)
  })
  app.get(`${list}/levels`, {schema: {params: stateParams}}, async (request) => {
    const own = inState(request, request.params.state)
    // Levels come in the order of challengeLevels, and those without a match are dropped.
    return Object.values(challengeLevels)
      .map(({id, title}) => ({id, title, count: own.filter(({challenge}) => challenge.level.id === id).length}))
      .filter(({count}) => count > 0)
  })
}

export default routes
