/*
 * Serves the points table, the levels and the badges, where whether a badge is earned is worked
 * out from a person's deeds on each request and not stored. Each badge route gets the deeds once
 * and compares every badge with them through timesEarned. Some routes answer with full views for
 * display, others with ids only. Lists are filtered before they are cut into pages, so the counts
 * in the headers cover the whole list and not one page.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import type {FastifyRequest} from 'fastify'
import {memberOf} from '../access.ts'
import {type Deeds, deedsOf} from '../deeds.ts'
import {notFound} from '../refusal.ts'
import {areApart} from '../reports.ts'
import {idListParams, idParams, pageOf, paging} from '../schemas.ts'
import {type Badge, badges} from '../seed/badges.ts'
import {levels, pointsGroups} from '../seed/progress.ts'
import {originOf} from '../views.ts'

const pages = {querystring: Type.Object(paging)}

/**
 * The result is 1 or 0 however far the goal is passed: with times at 5, four deeds give 0, and
 * five or twelve give 1. The filters below use it as a truth value, the view as a count.
 */
const timesEarned = ({deed, times}: Badge, deeds: Deeds) => (deeds[deed] >= times ? 1 : 0)

/**
 * Takes the label and action as a pair, the form in which a badge holds its button.
 */
const buttonOf = ([label, action]: Badge['button']) => ({
  label,
  type: 'app_navigate',
  action,
  colour: '#3B1869',
  size: 'medium',
})

/**
 * The deeds decide only the earned count. Both pictures and both descriptions are sent in either
 * case, so the app can choose between them.
 */
function badgeView(request: FastifyRequest, badge: Badge, deeds: Deeds) {
  const picture = `${originOf(request)}/media/badges/${badge.id}`
  return {
    id: badge.id,
    name: badge.name,
    earned: {
      description: badge.earned,
      action_button: [{...buttonOf(['Tell a friend', 'invite-friend']), type: 'app_action'}, buttonOf(badge.button)],
      social_share_content: `I just unlocked “${badge.name}” on Tavo for sharing more and wasting less. Join me!`,
    },
    how_to_earn: {description: badge.howToEarn, action_button: [buttonOf(badge.button)]},
    display: {
      priority: badge.id,
      background_colour: badge.colour,
      image: `${picture}/earned`,
      unearned_image: `${picture}/unearned`,
    },
    user: {earned_count: timesEarned(badge, deeds)},
  }
}

/** Levels, points and badges, worked out from what people have done. */
const progress: FastifyPluginAsyncTypebox = async (app) => {
  app.get('/api/v2/user/points/calculators', async () => pointsGroups)

  app.get('/api/v2/user_levels', async (request) =>
    levels.map(({points, names}, index) => {
      // Picture paths count levels from 0 while titles count from 1, so 'level-1' has its pictures
      // under levels/0.
      const picture = (name: string) => `${originOf(request)}/media/levels/${index}/${name}`
      return {
        points,
        title: `level-${index + 1}`,
        names,
        images: {icon: picture('icon'), progress: picture('progress'), level_indicator: picture('indicator')},
      }
    }),
  )

  // Called once per request by the handlers, which pass the result on instead of working it out
  // again for each badge.
  const ownDeeds = (request: FastifyRequest) => deedsOf(app.world, memberOf(request))

  app.get('/api/v2/badges', {schema: pages}, async (request, reply) => {
    const deeds = ownDeeds(request)
    // Counts over all badges before paging, so the number stays the same from page to page.
    reply.header('x-badge-count', badges.filter((badge) => timesEarned(badge, deeds)).length)
    reply.header('x-badge-achievable-count', badges.length)
    return pageOf(badges, request.query).map((badge) => badgeView(request, badge, deeds))
  })

  // Gives the ids of the badges that the member has yet to earn.
  app.get('/api/v2/badges/advertisable', {schema: pages}, async (request) => {
    const deeds = ownDeeds(request)
    const missing = badges.filter((badge) => !timesEarned(badge, deeds))
    return pageOf(missing, request.query).map(({id}) => id)
  })

  // The answer follows the order of the badge list, not that of the ids asked for. Repeated ids
  // count once and unknown ones are left out without an error.
  app.get('/api/v2/badges/list/:ids', {schema: {params: idListParams}}, async (request) => {
    const ids = new Set(request.params.ids.split(',').map(Number))
    const deeds = ownDeeds(request)
    return badges.filter(({id}) => ids.has(id)).map((badge) => badgeView(request, badge, deeds))
  })

  // Fastify prefers fixed paths to parameters, so 'advertisable' does not end up here as an id.
  app.get('/api/v2/badges/:id', {schema: {params: idParams}}, async (request) => {
    const badge = badges.find(({id}) => id === request.params.id)
    if (!badge) throw notFound('No such badge')
    return badgeView(request, badge, ownDeeds(request))
  })

  // Shows what somebody else has earned, as ids only. Once either person has blocked the other,
  // the answer is the same as for a user who does not exist.
  app.get('/api/v2/badges/user/:id', {schema: {params: idParams, ...pages}}, async (request, reply) => {
    const person = app.world.people.get(request.params.id)
    if (!person || areApart(app.world, memberOf(request).id, person.id)) throw notFound('No such user')
    const deeds = deedsOf(app.world, person)
    const earned = badges.filter((badge) => timesEarned(badge, deeds))
    reply.header('x-badge-count', earned.length)
    return pageOf(earned, request.query).map(({id}) => id)
  })
}

export default progress
