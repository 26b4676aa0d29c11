/*
 * Joins the heart control to the store: reactions come in from the listing, and a press goes out
 * as a dispatched like or unlike.
 */
import {LIKE_ACTION} from '@/analytics/vocabulary'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {readArticles} from '../state/article'
import {toggleArticleLike} from '../state/like'
import {useFetchArticle} from '../state/useArticle'
import {Like, type LikeLook} from './Like'

/** The likes of a listing. Loads it when its likes are not there yet. */
export function ArticleLike({id, ...look}: LikeLook & {id: number}) {
  const dispatch = useDispatch()
  const reactions = useSelector((state) => readArticles(state, 'items', id, 'reactions'))
  useFetchArticle(id, !reactions)

  // Until reactions arrive the count is 0 and the heart is off; an undefined count would make Like
  // draw nothing.
  const {byUser = false, likes} = reactions ?? {likes: 0}
  const toggleLike = () => dispatch(toggleArticleLike(id, byUser ? LIKE_ACTION.UNLIKE : LIKE_ACTION.LIKE))
  return <Like {...look} count={likes} liked={byUser} toggleLike={toggleLike} />
}
