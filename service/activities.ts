/*
 * Works out each member's activity stream from what listings, stories and comments hold now,
 * without a record of events. newsFor gathers the facts, one News for each kind and target, and
 * streamOf turns them into entries. At first startingWith gives these their age and read mark;
 * later activitiesOf lets follow compare them with the stream kept from the call before. Asking
 * for the stream therefore also updates it.
 */
import type {Listing, Person} from './model.ts'
import {areApart} from './reports.ts'
import {type Comment, type Story, storiesOf} from './routes/feed.ts'
import {categories} from './seed/stories.ts'
import {HOUR} from './time.ts'
import {perWorld, type World} from './world.ts'

/** What one neighbour has done. */
interface Interaction {
  /** Of the comment, or of the person who likes something. */
  id: number
  personId: number
  at: number
}

interface News {
  type: 'liked' | 'reply_comment' | 'create_comment' | 'create_story' | 'event_interested'
  /** Such as "Story:::5". */
  target: string
  /** Newest first. */
  interactions: Interaction[]
  meta: Record<string, string | number>
}

/**
 * The id and the time belong to the latest addition: both change when somebody new joins the
 * entry.
 */
export interface Activity extends News {
  id: number
  createdAt: number
  read: boolean
}

/** Nobody keeps the time of a like or an interest, so those from before the start have come in one by one. */
const oneByOne = (people: Omit<Interaction, 'at'>[], since: number): Interaction[] =>
  people.map((one, index) => ({...one, at: since + ((one.personId + index) % 7) * HOUR})).sort((a, b) => b.at - a.at)

/**
 * A like has no id of its own, so the person's id serves. The times are made up but repeatable:
 * person 9 at index 0 gets 2 hours after "since", person 12 at index 1 gets 6 and so comes first.
 */
const likesOf = (likes: Set<number>, since: number) =>
  oneByOne(
    [...likes].map((id) => ({id, personId: id})),
    since,
  )

/**
 * Comments are stored oldest first, so turning them round puts the newest in front.
 */
const asInteractions = (comments: Comment[]): Interaction[] =>
  comments.map(({id, authorId, createdAt}) => ({id, personId: authorId, at: createdAt})).reverse()

const shorten = (text: string) => (text.length > 100 ? `${text.slice(0, 100)}…` : text)

const listingNews = ({id, title, likes, lastListed}: Listing): News => ({
  type: 'liked',
  target: `Article:::${id}`,
  interactions: likesOf(likes, lastListed),
  meta: {title},
})

function eventNews({id, title, event}: Listing): News[] {
  if (!event) return []
  const interested = [...event.attendees].filter(([, {status}]) => status === 'interested')
  const people = interested.map(([personId, attendee]) => ({id: attendee.id, personId}))
  const meta = {title, occurrence_id: event.id}
  return [{type: 'event_interested', target: `Article:::${id}`, interactions: oneByOne(people, event.createdAt), meta}]
}

/**
 * Kinds without interactions are returned as well; newsFor drops them at the end.
 */
function ownStoryNews(story: Story): News[] {
  const {id, authorId, categoryId, content, comments, likes, createdAt} = story
  const category_name = categories.find((category) => category.id === categoryId)?.name ?? ''
  const about = {target: `Story:::${id}`, meta: {summary: shorten(content), category_name}}
  return [
    {type: 'create_story', interactions: [{id, personId: authorId, at: createdAt}], ...about},
    {type: 'create_comment', interactions: asInteractions(comments), ...about},
    {type: 'liked', interactions: likesOf(likes, createdAt), ...about},
  ]
}

function commentNews(story: Story, member: Person): News[] {
  const own = story.comments.filter(({authorId}) => authorId === member.id)
  const [first] = own
  if (!first) return []
  const target = `Story:::${story.id}`
  const liked = own.map(
    ({id, content, likes, createdAt}): News => ({
      type: 'liked',
      target: `Comment:::${id}`,
      interactions: likesOf(likes, createdAt),
      meta: {summary: shorten(content), target},
    }),
  )
  // Below their own post they hear of every comment anyway.
  if (story.authorId === member.id) return liked
  // Only what follows the member's first comment counts as a reply. If they wrote the first and
  // third of four, this takes the second to the fourth, and newsFor then removes their own third.
  const later = story.comments.slice(story.comments.indexOf(first) + 1)
  const replies: News = {
    type: 'reply_comment',
    target,
    interactions: asInteractions(later),
    meta: {summary: shorten(first.content)},
  }
  return [replies, ...liked]
}

/** All that neighbours have done to what is the member's own. */
function newsFor(world: World, member: Person): News[] {
  const listings = [...world.listings.values()].filter(
    ({ownerId, status}) => ownerId === member.id && status !== 'deleted',
  )
  const stories = storiesOf(world)
  // A member's own deeds are no news to them, except that their story was posted. People who have
  // left or are kept apart from the member drop out, even from entries they were in before.
  const isWelcome = ({type}: News, {personId}: Interaction) =>
    type === 'create_story' ||
    (personId !== member.id && world.people.has(personId) && !areApart(world, member.id, personId))
  return [
    ...listings.map(listingNews),
    ...listings.flatMap(eventNews),
    ...stories.filter(({authorId}) => authorId === member.id).flatMap(ownStoryNews),
    ...stories.flatMap((story) => commentNews(story, member)),
  ]
    .map((news) => ({...news, interactions: news.interactions.filter((one) => isWelcome(news, one))}))
    .filter(({interactions}) => interactions.length > 0)
}

/** A member's entries, by what they are about. */
type Stream = Map<string, Activity>

const STAYS_NEW = 20 * HOUR

/** What had happened before the service started. Only the latest of it is still unread. */
function startingWith(news: News, id: number): Activity {
  // The made-up times can lie ahead: a like set 6 hours after a listing from 2 hours ago would be
  // 4 hours in the future, so now is the limit.
  const createdAt = Math.min(Date.now(), news.interactions[0]?.at ?? 0)
  return {...news, id, createdAt, read: news.type === 'create_story' || Date.now() - createdAt > STAYS_NEW}
}

/** An entry that somebody adds to is new again, and moves up. */
function follow(known: Activity | undefined, news: News, nextId: () => number): Activity {
  const before = known?.interactions ?? []
  // Interactions are matched by id and not by time, because the made-up time of a like shifts when
  // another like before it is withdrawn.
  const isIn = (list: Interaction[]) => {
    const ids = new Set(list.map(({id}) => id))
    return ({id}: Interaction) => ids.has(id)
  }
  const wasThere = isIn(before)
  const added = news.interactions.filter((one) => !wasThere(one))
  // Those already known keep their old times, and those withdrawn fall out. With 7 and 4 known and
  // 9 and 7 there now, the result is 9, 7.
  const interactions = [...added, ...before.filter(isIn(news.interactions))]
  // With nothing added, the id, time and read mark stay, while the title or summary follows the
  // current text. The interactions come last so that they win over those in "news".
  if (known && added.length === 0) return {...known, ...news, interactions}
  return {...news, interactions, id: nextId(), createdAt: Date.now(), read: news.type === 'create_story'}
}

/**
 * Entries are made oldest first, so that newer ones get the higher ids. The key joins kind and
 * target, as in "liked Story:::5", since one story can have several entries.
 */
const streamOf = (news: News[], toActivity: (news: News, key: string) => Activity): Stream =>
  new Map(
    news
      .sort((a, b) => (a.interactions[0]?.at ?? 0) - (b.interactions[0]?.at ?? 0))
      .map((one) => [`${one.type} ${one.target}`, one] as const)
      .map(([key, one]) => [key, toActivity(one, key)]),
  )

const streams = perWorld((world) => {
  const start = (person: Person) => streamOf(newsFor(world, person), (news) => startingWith(news, world.nextId()))
  return new Map([...world.people.values()].map((person) => [person.id, start(person)]))
})

/** A member's activity stream as it is now, newest first. */
export function activitiesOf(world: World, member: Person): Activity[] {
  const stream = streams(world).get(member.id)
  // Somebody without a stream yet gets everything as new. Entries whose news is gone are not
  // carried over.
  const current = streamOf(newsFor(world, member), (news, key) => follow(stream?.get(key), news, world.nextId))
  streams(world).set(member.id, current)
  // Entries made within the same millisecond are told apart by id, the higher first.
  return [...current.values()].sort((a, b) => b.createdAt - a.createdAt || b.id - a.id)
}
