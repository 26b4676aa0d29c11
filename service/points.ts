import type {Conversation, Listing, Person} from './model.ts'
import {isFree} from './quota.ts'
import {pointsGroups} from './seed/progress.ts'
import type {World} from './world.ts'

/** The rules by which a handover is rewarded: first for the listing's owner, then for the other person. */
function rulesFor(listing: Listing) {
  const {section} = listing
  if (section.startsWith('wanted')) return ['pick-something-up-wanted', 'give-something-away-wanted']
  if (section === 'borrow') return ['lend-something-borrow', 'borrow-something-borrow']
  if (section.startsWith('made')) return ['give-something-away-offered', 'buy-something-made']
  return isFree(listing)
    ? ['give-something-away-offered', 'pick-something-up-offered']
    : ['sell-something-sell', 'buy-something-sell']
}

const pointsOf = (title?: string) =>
  pointsGroups.flatMap(({calculators}) => calculators).find((rule) => rule.title === title)?.points ?? 0

/** Gives somebody what a rule earns, or takes it back by -1. */
export function reward(person: Person, rule?: string, times: 1 | -1 = 1) {
  person.points += times * pointsOf(rule)
}

/** Gives both people what a handover earns, or takes it back by -1. */
export function rewardHandover(world: World, listing: Listing, {ownerId}: Conversation, times: 1 | -1) {
  const [forOwner, forOther] = rulesFor(listing)
  const people = [world.people.get(listing.ownerId), world.people.get(ownerId)]
  for (const [index, person] of people.entries()) if (person) reward(person, index === 0 ? forOwner : forOther, times)
}
