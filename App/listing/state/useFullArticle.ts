import {useCallback, useEffect, useState} from 'react'
import {errorType} from '@/core/api/errors'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {NOT_FOUND} from '@/core/store/loadStatus'
import {getArticle} from './article'
import {fetchListOfArticles} from './fetchArticlesById'
import {registerArticleView} from './registerArticleView'

const log = logger('app:scenes:article-details')

/**
 * A listing for its own page. Lists bring the whole of it, so mostly it is there at once. A link or a push brings only
 * its id: then it is asked for by itself, because the page has to know when it does not come.
 */
export function useFullArticle(id: number) {
  const dispatch = useDispatch()
  const article = useSelector((state) => getArticle(state, id))
  const isGone = Number.isNaN(id) || article?.loadStatus === NOT_FOUND
  const isMissing = !isGone && !article?.location
  const [failure, setFailure] = useState<string>()

  const load = useCallback(() => {
    setFailure(undefined)
    dispatch(fetchListOfArticles([id])).catch((reason: unknown) => setFailure(errorType(reason)))
  }, [dispatch, id])
  useEffect(() => {
    if (isMissing) load()
  }, [isMissing, load])

  useEffect(() => {
    if (Number.isNaN(id)) return
    dispatch(registerArticleView(id)).catch((reason: unknown) => log('This view does not count', reason))
  }, [dispatch, id])

  return {article: isMissing || isGone ? undefined : article, isGone, failure: isMissing ? failure : undefined, load}
}
