/*
 * Draws a photo message in a frame that fits how the picture lies, with the time and the options
 * over it. PhotoMessage first gathers what the authenticated link needs and gives up when a part
 * is missing. Frame then has a complete link to measure, show and open, and tells the store when
 * the photo is opened.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {photoExpanded} from '@/conversations/state/photoExpanded'
import {getAuthenticatedUri} from '@/conversations/state/photoLink'
import type {Message} from '@/conversations/state/records'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {Photo} from '@/platform/photo'
import {getAccountId} from '@/profiles/state/account'
import {Image} from '@/ui/Image'
import {ZoomableImage} from '@/ui/ImageGallery'
import {GRADIENT_OVERLAY, GRADIENT_OVERLAY_CORNER, PLACEHOLDER_ARTICLE_IMAGE} from '@/ui/illustrations'
import {Time} from '@/ui/Time'
import {metrics} from '@/ui/theme/metrics'
import {frames, useDetectImageOrientation} from './orientation'

interface PhotoMessageProps {
  message: Message
  conversationId: number
  options: ReactNode
}

/**
 * Kept outside the components so that it is the same function on each draw; a new one each time
 * could make React build the photo anew.
 */
const draw = ({uri}: {uri: string}) => <Photo uri={uri} placeholder={PLACEHOLDER_ARTICLE_IMAGE} />

export function PhotoMessage({message, ...props}: PhotoMessageProps) {
  const userId = useSelector(getAccountId)
  // The link is made from the image's url and uid and the user's own id, so without one of them
  // nothing is drawn.
  if (!message.image?.url || !message.image.uid || !userId) return null
  const {url: imageUrl, uid: imageUid} = message.image
  const uri = getAuthenticatedUri({...props, messageId: message.id, imageUrl, imageUid, userId})
  // Frame is a component of its own because it calls hooks that need the finished link, and hooks
  // cannot follow the early return above.
  return <Frame {...props} message={message} uri={uri} />
}

/** A photo that opens over the full screen. */
function Frame({message: {id, createdAt}, uri, options}: PhotoMessageProps & {uri: string}) {
  const dispatch = useDispatch()
  return (
    <View style={[styles.frame, frames[useDetectImageOrientation(uri)]]}>
      <ZoomableImage uris={[{uri}]} component={draw} onOpen={() => dispatch(photoExpanded(id))} />
      <Image source={GRADIENT_OVERLAY_CORNER} style={styles.corner} />
      <Image source={GRADIENT_OVERLAY} resizeMode="stretch" style={styles.bottom} />
      <Time style={styles.time}>{createdAt}</Time>
      {options}
    </View>
  )
}

/**
 * The gradients and the time lie over the photo but take no presses, so a tap on them still
 * reaches the picture and opens it. The options keep theirs.
 */
const styles = StyleSheet.create({
  frame: {maxWidth: '100%', overflow: 'hidden', borderRadius: metrics.borderRadius.large},
  corner: {position: 'absolute', top: 0, right: 0, pointerEvents: 'none'},
  bottom: {position: 'absolute', bottom: 0, left: 0, right: 0, width: '100%', height: '20%', pointerEvents: 'none'},
  time: {
    position: 'absolute',
    bottom: metrics.halfSpacing,
    left: metrics.threeQuarterSpacing,
    color: metrics.colors.white,
    pointerEvents: 'none',
  },
})
