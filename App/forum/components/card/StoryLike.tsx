/*
 * Connects the Like control to the likes of one post in the store; the look passes through
 * untouched.
 */
import {LIKE_ACTION} from '@/analytics/vocabulary'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Like, type LikeLook} from '@/listing/components/Like'
import {readStories} from '../../state/stories'
import {toggleLike} from '../../state/toggleLike'

/** The likes of a post. */
export function StoryLike({id, ...look}: {id: number} & Pick<LikeLook, 'theme' | 'size'>) {
  const dispatch = useDispatch()
  // A post without likes, or one not in the store, counts as not liked, with 0 likes.
  const {byUser = false, count = 0} = useSelector((state) => readStories(state, 'items', id, 'likes')) ?? {}
  const toggle = () => dispatch(toggleLike(id, byUser ? LIKE_ACTION.UNLIKE : LIKE_ACTION.LIKE))
  return <Like {...look} liked={byUser} count={count} toggleLike={toggle} />
}
