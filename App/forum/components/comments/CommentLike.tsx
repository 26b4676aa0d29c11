/*
 * Connects the Like control to the likes of one comment, which the store keeps under its post;
 * hence both ids are needed.
 */
import {LIKE_ACTION} from '@/analytics/vocabulary'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Like, type LikeLook} from '@/listing/components/Like'
import {readStories} from '../../state/stories'
import {toggleCommentLike} from '../../state/toggleCommentLike'

/** The likes of a comment. */
export function CommentLike({id, storyId, size}: {id: number; storyId: number} & Pick<LikeLook, 'size'>) {
  const dispatch = useDispatch()
  const likes = useSelector((state) => readStories(state, 'items', storyId, 'comments', id)?.likes)
  // Only byUser gets a default. For a comment without likes, count goes on to Like as undefined.
  const {byUser = false, count} = likes ?? {}
  const toggle = () => dispatch(toggleCommentLike(storyId, id, byUser ? LIKE_ACTION.UNLIKE : LIKE_ACTION.LIKE))
  return <Like size={size} liked={byUser} count={count} toggleLike={toggle} />
}
