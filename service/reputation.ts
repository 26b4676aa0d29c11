import type {Conversation, Person} from './model.ts'
import type {World} from './world.ts'

/** How soon a listing's owner has answered whoever asked; nothing when they have not, or were not asked. */
function answerTimeOf({messages, ownerId}: Conversation, personId: number) {
  const asked = messages.find(({authorId}) => authorId === ownerId)
  const answer = messages.find(
    ({authorId, media, createdAt}) =>
      authorId === personId && media !== 'system_info' && asked && createdAt > asked.createdAt,
  )
  return asked && answer ? (answer.createdAt - asked.createdAt) / 1000 : undefined
}

/** How often and how fast somebody answers. Nobody can tell of people who have had no requests. */
export function responsivenessOf({conversations, listings}: World, {id, pastAnswers}: Person) {
  const asked = [...conversations.values()].filter(
    ({listingId, ownerId}) => ownerId !== id && listings.get(listingId ?? 0)?.ownerId === id,
  )
  const times = asked.map((one) => answerTimeOf(one, id)).filter((time) => time !== undefined)
  const answered = pastAnswers.answered + times.length
  const requests = pastAnswers.requests + asked.length
  const sum = times.reduce((total, time) => total + time, pastAnswers.answered * pastAnswers.time)
  return {
    'response-rate': requests ? answered / requests : null,
    'response-time': answered ? Math.round(sum / answered) : null,
  }
}
