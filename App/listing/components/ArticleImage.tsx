import {memo, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSelector} from '@/core/store/hooks'
import {Photo} from '@/platform/photo'
import {PLACEHOLDER_ARTICLE_IMAGE} from '@/ui/illustrations'
import {metrics} from '@/ui/theme/metrics'
import {getArticle, readArticles} from '../state/article'
import {isActive} from '../state/subcategory'
import {useFetchArticle} from '../state/useArticle'
import {Status} from './Status'

interface ArticleImageProps {
  id: number
  /** Fills its parent, and tells how the listing stands. */
  inCard?: boolean
  /** Whose offer or pickup that is about. */
  conversationId?: number
  pickupStatusVisible?: boolean
  /** The small file is enough. */
  small?: boolean
  /** Ends a row of pictures. */
  last?: boolean
}

/** The first photo of a listing, which is asked for when the store lacks it. */
export const ArticleImage = memo(function ArticleImage({
  id,
  inCard = false,
  small,
  last,
  ...status
}: ArticleImageProps) {
  const files = useSelector((state) => readArticles(state, 'items', id, 'images', 0)?.files)
  const isKnown = useSelector((state) => getArticle(state, id) !== undefined)
  const isGone = useSelector((state) => isKnown && !isActive(readArticles(state, 'items', id, 'status')))
  useFetchArticle(id, !isKnown)
  const [hasFailed, setHasFailed] = useState(false)

  const medium = hasFailed ? files?.large : files?.medium
  const photo = (
    <Photo
      uri={inCard || small ? files?.small : medium}
      placeholder={PLACEHOLDER_ARTICLE_IMAGE}
      onError={() => setHasFailed(true)}
    />
  )
  if (!inCard) return <View style={[styles.thumbnail, last && styles.last]}>{photo}</View>
  return (
    <View style={styles.full}>
      <View style={[StyleSheet.absoluteFill, isGone && styles.faded]}>{photo}</View>
      <Status id={id} {...status} />
    </View>
  )
})

const styles = StyleSheet.create({
  thumbnail: {width: 36, height: 36, overflow: 'hidden', borderRadius: metrics.borderRadius.small},
  last: {marginRight: metrics.spacing},
  full: {flex: 1, alignSelf: 'stretch', justifyContent: 'flex-end'},
  faded: {opacity: 0.5},
})
