/*
 * Plays a guide video as a web page in a modal over a dimmed backdrop. The video prop alone
 * decides whether the modal exists, so the parent opens it by passing a video and must clear that
 * in close. A spinner covers the page until it reports that it has loaded.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {isWebLink} from '@/navigation/links'
import {WebPage} from '@/platform/webPage'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Modal} from '@/ui/Modal'
import {metrics} from '@/ui/theme/metrics'
import type {GuideVideo} from './guideContent'

interface GuideVideoModalProps {
  video?: GuideVideo
  close: () => void
}

/** Plays a video over the guide. */
export const GuideVideoModal = ({video, close}: GuideVideoModalProps) =>
  video ? (
    <Modal visible showCloseButton accessibilityLabel={video.title} onRequestClose={close}>
      <View style={styles.backdrop} />
      <View style={styles.frame}>
        <VideoPage video={video} />
      </View>
    </Modal>
  ) : null

function VideoPage({video}: {video: GuideVideo}) {
  // Closing unmounts this component, so each opening starts with the spinner again. Only onLoad
  // takes it away.
  const [isLoading, setIsLoading] = useState(true)
  // A full web link is used as it is; anything else is appended to VIDEO_PAGES_URL. No slash is
  // put between the two, so one of them must bring it. The spinner comes after the page so that it
  // lies on top.
  return (
    <>
      <WebPage
        url={isWebLink(video.videoUrl) ? video.videoUrl : EnvironmentConfig.VIDEO_PAGES_URL + video.videoUrl}
        title={video.title}
        onLoad={() => setIsLoading(false)}
      />
      {isLoading ? (
        <View style={styles.loading}>
          <LoadingSpinner size="large" />
        </View>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  backdrop: {...StyleSheet.absoluteFill, backgroundColor: metrics.colors.grey, opacity: 0.9},
  frame: {
    flex: 1,
    // Clear of the cross.
    marginTop: metrics.quadrupleSpacing + metrics.spacing,
    marginHorizontal: metrics.spacing,
    marginBottom: metrics.doubleSpacing,
  },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: metrics.loader.backgroundColor,
  },
})
