import {useCallback, useEffect, useState} from 'react'
import {errorType} from '@/core/api/errors'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {NOT_FOUND} from '@/core/store/loadStatus'
import {type ArticleItem, getArticle} from './article'
import {fetchListOfArticles} from './fetchArticlesById'

/**
 * A listing for a page of its own, once what the page needs has arrived. Mostly a list has brought it. A link or a push
 * brings only its id: then it is asked for by itself, because the page has to know when it does not come.
 */
export function useLoadedArticle(id: number, isComplete: (article: ArticleItem) => boolean) {
  const dispatch = useDispatch()
  const article = useSelector((state) => getArticle(state, id))
  const isGone = Number.isNaN(id) || article?.loadStatus === NOT_FOUND
  const isThere = !isGone && article !== undefined && isComplete(article)
  const isMissing = !isGone && !isThere
  const [failure, setFailure] = useState<string>()

  const load = useCallback(() => {
    setFailure(undefined)
    dispatch(fetchListOfArticles([id])).catch((reason: unknown) => setFailure(errorType(reason)))
  }, [dispatch, id])
  useEffect(() => {
    if (isMissing) load()
  }, [isMissing, load])
  return {article: isThere ? article : undefined, isGone, failure: isMissing ? failure : undefined, load}
}
