/*
 * Draws the three dots on a message and opens the matching dialog when they are pressed. Who wrote
 * the message decides the route: deletion for the user's own, a report for the rest. Both go
 * through the same resourceReporter action, with the translator passed along.
 */
import {StyleSheet} from 'react-native'
import {MessageMenuRoute} from '@/conversations/state/messageMenu'
import type {Message} from '@/conversations/state/records'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {resourceReporter} from '@/reporting/resourceReporter'
import {ReportRoute} from '@/reporting/state/reportTypes'
import {Image} from '@/ui/Image'
import {THREE_DOTS, THREE_DOTS_WHITE} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {metrics} from '@/ui/theme/metrics'

interface MessageOptionsProps {
  message: Message
  conversationId: number
  isOwn: boolean
  /** How the dots stand out from what lies under them. */
  ground?: 'plain' | 'picture' | 'map'
}

/** In the corner of a message: deletes the user's own, and reports those of others. */
export function MessageOptions({message, conversationId, isOwn, ground = 'plain'}: MessageOptionsProps) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const {id, userId} = message
  // The two routes take different details. Deleting needs the conversation and the message id,
  // while a report names the message and the user who wrote it.
  const open = () =>
    isOwn
      ? dispatch(resourceReporter(MessageMenuRoute.MESSAGE_DELETE, {conversationId, messageId: id}, t))
      : dispatch(resourceReporter(ReportRoute.MESSAGE, {id, userId}, t))
  return (
    <Pressable
      accessibilityLabel={t('components.messageCard.options')}
      hitSlop={metrics.halfSpacing}
      onPress={open}
      style={[styles.corner, styles[ground]]}
    >
      <Image source={ground === 'picture' ? THREE_DOTS_WHITE : THREE_DOTS} style={styles.dots} />
    </Pressable>
  )
}

/**
 * The corner style comes first and the one for the ground is laid over it. On a picture the button
 * keeps top 0 and right 0 and is 45 by 45, whereas plain and map move it inwards by a quarter
 * spacing. The map adds a white plate, so the dark dots stay visible on any map colour.
 */
const styles = StyleSheet.create({
  corner: {position: 'absolute', top: 0, right: 0, zIndex: 1, alignItems: 'center', justifyContent: 'center'},
  plain: {top: metrics.quarterSpacing, right: metrics.quarterSpacing},
  picture: {width: 45, height: 45},
  map: {
    top: metrics.quarterSpacing,
    right: metrics.quarterSpacing,
    width: 45,
    height: 45,
    borderRadius: 4,
    backgroundColor: metrics.colors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
  },
  dots: {width: 26, height: 26},
})
