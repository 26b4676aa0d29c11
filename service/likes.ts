import type {Person} from './model.ts'

/** Keeps whether the member likes something, and answers as the service does. */
export function setLike(likes: Set<number>, {id}: Person, isLiked: boolean) {
  if (isLiked) likes.add(id)
  else likes.delete(id)
  return {by_user: isLiked, likes: likes.size}
}
