/*
 * Combines two independent jobs for a listing's page: registering the view and loading the
 * listing. A view that fails to register is only logged, so it neither delays nor hides the
 * listing.
 */
import {useEffect} from 'react'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import type {ArticleItem} from './article'
import {registerArticleView} from './registerArticleView'
import {useLoadedArticle} from './useLoadedArticle'

const log = logger('app:scenes:article-details')

/**
 * A stored listing without a location is not enough for the page, so `useLoadedArticle` asks for
 * it again.
 */
const hasPlace = ({location}: ArticleItem) => Boolean(location)

/** A listing for its own page, which counts as a view. */
export function useFullArticle(id: number) {
  const dispatch = useDispatch()
  useEffect(() => {
    // An id that is not a number cannot be viewed; `useLoadedArticle` reports it as gone.
    if (Number.isNaN(id)) return
    dispatch(registerArticleView(id)).catch((reason: unknown) => log('This view does not count', reason))
  }, [dispatch, id])
  return useLoadedArticle(id, hasPlace)
}
