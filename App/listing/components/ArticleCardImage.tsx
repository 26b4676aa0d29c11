import {memo, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSelector} from '@/core/store/hooks'
import {Photo} from '@/platform/photo'
import {Image} from '@/ui/Image'
import {GRADIENT_OVERLAY, PLACEHOLDER_ARTICLE_IMAGE} from '@/ui/illustrations'
import {metrics} from '@/ui/theme/metrics'
import {readArticles} from '../state/article'
import {isActive} from '../state/subcategory'
import {Status} from './Status'

interface PictureProps {
  id: number
  medium?: string
  large?: string
  hasFailed: boolean
  status?: string
  onLoadError: () => void
}

/** Addresses of medium pictures change when the service signs them anew; the picture itself has not changed then. */
const isUnchanged = (before: PictureProps, after: PictureProps) =>
  before.id === after.id &&
  before.large === after.large &&
  before.hasFailed === after.hasFailed &&
  before.status === after.status

const Picture = memo(function Picture({id, medium, large, hasFailed, status, onLoadError}: PictureProps) {
  return (
    <View style={styles.picture}>
      <Photo uri={hasFailed ? large : medium} placeholder={PLACEHOLDER_ARTICLE_IMAGE} onError={onLoadError} />
      {!isActive(status) && <View style={styles.overlay} />}
      <Image source={GRADIENT_OVERLAY} resizeMode="stretch" style={styles.gradient} />
      <Status id={id} pickupStatusVisible />
    </View>
  )
}, isUnchanged)

/** The first photo of a listing with its status. When the medium file is missing, the large one stands in. */
export function ArticleCardImage({id}: {id: number}) {
  const files = useSelector((state) => readArticles(state, 'items', id, 'images', 0)?.files)
  const status = useSelector((state) => readArticles(state, 'items', id, 'status'))
  // Lists use their rows again for other listings, whose pictures may well be there.
  const [failedId, setFailedId] = useState<number>()
  return (
    <Picture
      id={id}
      medium={files?.medium}
      large={files?.large}
      hasFailed={failedId === id}
      status={status}
      onLoadError={() => setFailedId(id)}
    />
  )
}

const styles = StyleSheet.create({
  picture: {width: 110, height: 108, alignItems: 'center', justifyContent: 'center', overflow: 'hidden'},
  overlay: {...StyleSheet.absoluteFill, backgroundColor: metrics.colors.white, opacity: 0.5},
  // Under the likes, which are white.
  gradient: {position: 'absolute', bottom: 0, left: 0, width: '100%', height: '50%'},
})
