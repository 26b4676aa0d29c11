import type {ReactNode} from 'react'
import {Layout} from '@/ui/Layout'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import type {ArticleItem} from '../../state/article'
import {useLoadedArticle} from '../../state/useLoadedArticle'
import {GoneArticle} from './GoneArticle'

const hasOwner = ({userId}: ArticleItem) => Boolean(userId)

/** A page with which somebody asks for a listing. It needs to know whose that is before anything can be sent. */
export function AboutArticle({id, children}: {id: number; children: ReactNode}) {
  const {article, isGone, failure, load} = useLoadedArticle(id, hasOwner)
  if (article) return children
  if (isGone) return <GoneArticle />
  return <Layout.Center>{failure ? <LoadFailure reason={failure} onRetry={load} /> : <LoadingSpinner />}</Layout.Center>
}
