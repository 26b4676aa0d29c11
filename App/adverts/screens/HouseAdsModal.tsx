/*
 * Holds the user on a full-screen video until a countdown is over, then puts a request screen in
 * place of the advert screens. The length the player reports sets the countdown, and no button is
 * drawn until a duration is known. One paused flag stops the video and is handed to the countdown
 * too. The end of the countdown sets countdownComplete, which lifts the block on leaving, so that
 * close() can take the screen away.
 */
import {StackActions, useNavigation, usePreventRemove} from '@react-navigation/native'
import {useEventListener} from 'expo'
import {useVideoPlayer, VideoView} from 'expo-video'
import {useEffect, useState} from 'react'
import {Pressable, StatusBar, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {trackingSectionFromSubcategory} from '@/analytics/vocabulary'
import {isFree} from '@/listing/state/kinds'
import {useActionButton} from '@/navigation/actionButton/useActionButton'
import {redirectToRequestArticle, redirectToRequestWithTime} from '@/navigation/redirects/conversations'
import {useParams} from '@/navigation/routeParams'
import {metrics} from '@/ui/theme/metrics'
import {CountdownButton} from '../components/CountdownButton'
import {useAdvertPaused, useCountdownDuration} from '../state/useAdvertPlayback'

/** Plays a video advert, which can be left once its countdown is over, and leads on to the request. */
export function HouseAdsModal() {
  const {videoUrl = '', action, trackingTag, subcategory, id} = useParams('HouseAdsModal')
  const navigation = useNavigation()
  const insets = useSafeAreaInsets()
  const paused = useAdvertPaused()
  const {duration, setVideoLength} = useCountdownDuration()
  const [countdownComplete, setCountdownComplete] = useState(false)
  const {handlePress} = useActionButton({...action, origin: trackingTag})
  const eventParams = {
    article_section: trackingSectionFromSubcategory(subcategory),
    article_id: id,
    source: trackingTag,
  }

  const player = useVideoPlayer(videoUrl)
  // A 45 second video gives a countdown of 30. If nothing is reported within a second, 15 is used,
  // and a later report still replaces it.
  useEventListener(player, 'sourceLoad', ({duration: seconds}) => setVideoLength(seconds))
  // This also starts the video, since paused is false at first.
  useEffect(() => {
    if (paused) player.pause()
    else player.play()
  }, [player, paused])

  // Dispatching the very same action again lets it through, because React Navigation notes on it
  // which screens have already been asked.
  usePreventRemove(!countdownComplete, ({data}) => {
    // Whoever is signed out meanwhile must not be held back by an advert.
    if (data.action.type === 'RESET') navigation.dispatch(data.action)
  })

  // Without both a type and an action a press does nothing and is not tracked.
  const pressVideo = () => {
    if (!action?.action || !action.type) return
    handlePress()
    MixPanel.trackWithProperties(ANALYTICS_EVENTS.ADVERT_ACTION, {...eventParams, ...action})
  }
  // Watched means that the countdown ran out, not that the video reached its end.
  const complete = () => {
    setCountdownComplete(true)
    MixPanel.trackWithProperties(ANALYTICS_EVENTS.ADVERT_WATCHED, eventParams)
  }
  // The pop must come before the redirect, or it would take away the request just opened. Going
  // back from the request then leads to the listing.
  const close = () => {
    // The question whether to watch lies beneath.
    navigation.dispatch(StackActions.pop(2))
    if (isFree(subcategory)) redirectToRequestWithTime(id)
    else redirectToRequestArticle(id)
  }

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <Pressable style={StyleSheet.absoluteFill} onPress={pressVideo}>
        <VideoView player={player} contentFit="contain" nativeControls={false} style={StyleSheet.absoluteFill} />
      </Pressable>
      {duration === undefined ? null : (
        <View style={[styles.corner, {top: insets.top + metrics.spacing}]}>
          <CountdownButton
            size={40}
            duration={duration}
            countdownPaused={paused}
            countdownComplete={countdownComplete}
            onCountdownComplete={complete}
            onRequestClose={close}
          />
        </View>
      )}
    </View>
  )
}

/**
 * The black shows wherever the video's shape differs from the screen's.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: metrics.colors.black},
  corner: {position: 'absolute', right: metrics.spacing},
})
