/*
 * Describes what the service sends about the forum and turns it into the shapes of the store.
 * Posts, comments and likes get new field names, and posts are marked as loaded on the way. The
 * functions are pure and build new objects, except that `likesAfter` hands back a reply that
 * already has the store's shape.
 */
import {LOADED} from '@/core/store/loadStatus'
import type {FeedCategory, FeedSubscription, Likes, Story, StoryComment} from './stories'

interface ServerLikes {
  by_user: boolean
  count: number
}

/**
 * Fields that are not named here, such as `content`, pass through `normaliseStory` unchanged.
 */
export interface ServerStory {
  id: number
  category_id: number
  user_id: number
  created_at: string
  updated_at: string
  allow_comments: boolean
  comments: number
  likes?: ServerLikes
  [field: string]: unknown
}

export interface ServerComment {
  id: number
  content: string
  user_id: number
  story_id: number
  created_at: string
  likes?: ServerLikes
}

export type ServerCategory = Omit<FeedCategory, 'loadStatus'>

export interface ServerSubscription {
  id: number
  category_id: number
  status: FeedSubscription['status']
}

/** The answer to a like. Here `likes` is their number. */
export type LikeReply = {by_user: boolean; likes: number} | Likes

/**
 * Missing likes become an empty object, so readers find no count rather than a count of 0.
 */
const normaliseLikes = (likes?: ServerLikes): Likes => (likes ? {byUser: likes.by_user, count: likes.count} : {})

/** Turns a forum post into the form the store keeps; the number of comments leaves its name to the comments. */
export const normaliseStory = ({
  category_id,
  user_id,
  created_at,
  updated_at,
  allow_comments,
  comments,
  likes,
  ...rest
}: ServerStory) =>
  ({
    ...rest,
    categoryId: category_id,
    userId: user_id,
    createdAt: created_at,
    updatedAt: updated_at,
    allowComments: allow_comments,
    commentCount: comments,
    likes: normaliseLikes(likes),
    loadStatus: LOADED,
  }) satisfies Partial<Story>

export const cleanComment = ({user_id, story_id, created_at, likes, ...rest}: ServerComment): StoryComment => ({
  ...rest,
  userId: user_id,
  storyId: story_id,
  createdAt: created_at,
  likes: normaliseLikes(likes),
})

/**
 * Of two comments with the same id the later one wins. Number-like keys are listed in ascending
 * order, so comments 50 and 49 come out as 49, 50, and the newest-first order has to be restored
 * by whoever shows them.
 */
export const normaliseComments = (comments: readonly ServerComment[]) =>
  Object.fromEntries(comments.map((comment) => [comment.id, cleanComment(comment)]))

/**
 * A reply of `{by_user: true, likes: 5}` becomes `{byUser: true, count: 5}`.
 */
export const likesAfter = (reply: LikeReply): Likes =>
  'by_user' in reply ? {byUser: reply.by_user, count: reply.likes} : reply
