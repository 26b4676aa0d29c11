import type {RootState} from '@/core/store/types'
import {readAccount} from '@/profiles/state/account'
import {readUsers} from '@/profiles/state/users'

const numberOr = (otherwise: number, value: unknown) => (typeof value === 'number' ? value : otherwise)

export function getCommunityImpact(state: RootState) {
  const userId = readAccount(state, 'id')
  return userId === undefined ? undefined : readUsers(state, 'items', userId, 'communityImpact')
}

/** What the invitation above the browse list says, and whether it is time for it. */
export const getCommunityLinkProps = (state: RootState) => ({
  neighbours: numberOr(0, readAccount(state, 'location', 'nearbyCloserCount')),
  articles: numberOr(0, getCommunityImpact(state)?.sevenDays?.articles),
  appOpen: readAccount(state, 'appOpen') ?? -1,
})

/** What the neighbourhood has come to since it began. */
export function getCommunityImpactTotals(state: RootState) {
  const total = getCommunityImpact(state)?.total
  return {
    userId: readAccount(state, 'id'),
    loadStatus: total ? 'LOADED' : 'NOT_LOADED',
    water: numberOr(0, total?.impact.water),
    articles: numberOr(0, total?.articles),
  }
}
