/*
 * Names the analytics event for the challenge list and the challenge detail screen, and describes
 * the challenge from the store for the detail screen alone. A route name without an entry in the
 * table gives an undefined event name.
 */
import {getChallenge} from '@/challenges/state/challenge'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {BaseTracker} from './BaseTracker'

const events: Record<string, string> = {
  [ROUTE_NAMES.CHALLENGE_DETAIL]: 'NAVIGATE_CHALLENGE_DETAIL',
  [ROUTE_NAMES.CHALLENGES]: 'NAVIGATE_CHALLENGES',
}

export class ChallengeTracker extends BaseTracker {
  override get _eventName() {
    return events[this._routeName]
  }

  override get _properties() {
    if (this._routeName !== ROUTE_NAMES.CHALLENGE_DETAIL) return undefined
    const challenge_id = this._currentRouteParams?.id
    // The lookup gets the id as a number, while the event carries it just as the route gave it.
    const challenge = getChallenge(this._state, Number(challenge_id))
    return {
      challenge_id,
      title: challenge?.meta?.name,
      points: challenge?.meta?.points,
      participants: challenge?.participants?.total,
      helps: challenge?.helps,
      difficulty: challenge?.level?.title,
    }
  }
}
