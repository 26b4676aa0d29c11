/*
 * Draws a heading and a scrolling row of cards, one for each entry that watchNow builds in the
 * current language. Pressing a card stores its entry in state, and the modal beneath the row is
 * handed whatever is stored. Closing the modal sets the state back to undefined, so a single value
 * says both which video is chosen and whether one is chosen at all.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {CardScroll} from '@/ui/CardScroll'
import {Image} from '@/ui/Image'
import {PLAY} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {GuideVideoModal} from './GuideVideoModal'
import {type GuideVideo, watchNow} from './guideContent'

/** A row of short videos. */
export function VideoList() {
  const {t} = useTranslator()
  const [video, setVideo] = useState<GuideVideo>()
  // Built anew on every render, so the titles and addresses follow the translator. The entry held
  // in state is the object from the render in which its card was pressed.
  const videos = watchNow(t)
  return (
    <>
      <Text accessibilityRole="header" size="large" weight="medium" style={styles.heading}>
        {t('components.videoList.title')}
      </Text>
      <CardScroll style={styles.row}>
        {videos.map((one) => (
          <VideoCard key={`watch-now-${one.id}`} video={one} onPress={() => setVideo(one)} />
        ))}
      </CardScroll>
      <GuideVideoModal video={video} close={() => setVideo(undefined)} />
    </>
  )
}

const VideoCard = ({video, onPress}: {video: GuideVideo; onPress: () => void}) => (
  <Pressable accessibilityLabel={video.title} onPress={onPress} style={styles.card}>
    <Image source={video.backgroundImage} style={styles.background} />
    <Text size="medium" weight="medium" color="white">
      {video.title}
    </Text>
    <Image source={PLAY} style={styles.play} />
  </Pressable>
)

const styles = StyleSheet.create({
  heading: {marginHorizontal: metrics.spacing, marginBottom: metrics.spacing},
  row: {flexDirection: 'row', gap: metrics.spacing, paddingHorizontal: metrics.spacing},
  card: {
    width: 133,
    height: 238,
    justifyContent: 'space-between',
    paddingHorizontal: metrics.halfSpacing,
    paddingTop: metrics.halfSpacing,
    paddingBottom: metrics.spacing,
    borderRadius: metrics.borderRadius.normal,
    overflow: 'hidden',
  },
  background: {position: 'absolute', top: 0, left: 0, width: 133, height: 238},
  play: {width: 40, height: 40},
})
