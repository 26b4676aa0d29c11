import {useEffect} from 'react'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {getArticle} from './article'
import {fetchArticle} from './fetchArticlesById'

const log = logger('app:listing:use-article')

/** Asks for a listing as long as something of it is missing. */
export function useFetchArticle(id: number | undefined, isMissing: boolean) {
  const dispatch = useDispatch()
  useEffect(() => {
    if (isMissing) dispatch(fetchArticle(id)).catch((failure: unknown) => log('Failed to load the listing', failure))
  }, [dispatch, id, isMissing])
}

/** A listing, which is asked for when the store lacks it. To draw again less often, read only what you show. */
export function useArticle(id?: number) {
  const article = useSelector((state) => getArticle(state, id))
  useFetchArticle(id, !article)
  return article
}
