export interface ServerStory {
  id: number
  category_id: number
  user_id: number
  created_at: string
  updated_at: string
  allow_comments: boolean
  comments: number
  likes?: {by_user: boolean; count: number}
  [field: string]: unknown
}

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
}: ServerStory) => ({
  ...rest,
  categoryId: category_id,
  userId: user_id,
  createdAt: created_at,
  updatedAt: updated_at,
  allowComments: allow_comments,
  commentCount: comments,
  likes: likes ? {byUser: likes.by_user, count: likes.count} : {},
  loadStatus: 'LOADED',
})
