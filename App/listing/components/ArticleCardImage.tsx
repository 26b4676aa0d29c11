import {useState} from 'react'
import {useSelector} from 'react-redux'
import type {RootState} from '@/core/store/types'
import {getArticle} from '@/discovery/state/articles'
import {ImageBackground} from '@/ui/ImageBackground'
import {PLACEHOLDER_ARTICLE_IMAGE} from '@/ui/illustrations'

const size = {width: 110, height: 108}

/** The first photo of a listing, as cards show it. */
export function ArticleCardImage({id}: {id: number}) {
  const files = useSelector((state: RootState) => getArticle(state, id)?.images?.[0]?.files)
  const [hasFailed, setHasFailed] = useState(false)
  const uri = hasFailed ? files?.large : files?.medium
  return (
    <ImageBackground
      source={uri ? {uri} : PLACEHOLDER_ARTICLE_IMAGE}
      resizeMode="cover"
      style={size}
      onError={() => setHasFailed(true)}
    />
  )
}
