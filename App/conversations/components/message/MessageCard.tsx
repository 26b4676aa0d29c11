/*
 * Picks how one message of a thread is drawn, from its ids alone. The message and its sender's
 * first name are looked up in the store, then the media value decides: system and date cards go
 * across the thread, while the rest goes through PersonalMessage, which adds the side, avatar,
 * read mark and action buttons. Inside that, Content chooses between photo, map and text. Deleted
 * messages end up as text whatever their media was.
 */
import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import {origin} from '@/analytics/vocabulary'
import {readConversations} from '@/conversations/state/conversations'
import {readStateOf} from '@/conversations/state/readState'
import type {Message} from '@/conversations/state/records'
import {MEDIA} from '@/conversations/state/values'
import {useSelector} from '@/core/store/hooks'
import {ActionButton} from '@/navigation/actionButton/ActionButton'
import {redirectToReadStatus} from '@/navigation/redirects/conversations'
import {redirectToUserProfile} from '@/navigation/redirects/profile'
import {Avatar, AvatarSize} from '@/profiles/components/Avatar'
import {getAccountId} from '@/profiles/state/account'
import {readUsers} from '@/profiles/state/users'
import {Pressable} from '@/ui/Pressable'
import {metrics} from '@/ui/theme/metrics'
import {TextMessage} from './Bubble'
import {LocationMessage} from './LocationMessage'
import {MessageOptions} from './MessageOptions'
import {DateTimeMessageCard, SystemMessageCard} from './NeutralCards'
import {PhotoMessage} from './PhotoMessage'
import {ReadMark} from './ReadMark'

/**
 * The card gets ids instead of the message, so memo compares plain values and the thread can draw
 * itself again without drawing its rows again.
 */
interface MessageCardProps {
  conversationId: number
  messageId: number
  showAvatar: boolean
  showName: boolean
  /** The kind of listing that the conversation is about. */
  subcategory?: string
}

/** One message of a thread. Draws again only when the message itself changes. */
export const MessageCard = memo(function MessageCard(props: MessageCardProps) {
  const {conversationId, messageId} = props
  const message = useSelector((state) => readConversations(state, 'items', conversationId, 'messages', messageId))
  // Without a message the selector stops early, and a user who is not loaded or has no first name
  // gives an empty name. Both selectors stand above the first return because hooks must run in the
  // same order on each draw.
  const name = useSelector((state) => message && readUsers(state, 'items', message.userId, 'firstName')) ?? ''
  if (!message) return null
  const {media, body, summary, deleted} = message
  // System and date messages are settled before the check for empty content, so that check does
  // not apply to them.
  if (media === MEDIA.SYSTEM_INFO) return <SystemMessageCard message={message} conversationId={conversationId} />
  if (media === MEDIA.DATE_TIME) return <DateTimeMessageCard message={message} name={name} />
  // With neither body nor summary there is nothing to show, except for an image, which has its
  // content elsewhere, and a deleted message, which still keeps its place. A location with an
  // empty body, for example, is dropped here and never reaches the map card.
  if (!body && !summary && media !== MEDIA.IMAGE && !deleted) return null
  return <PersonalMessage {...props} message={message} name={name} />
})

interface PersonalMessageProps extends MessageCardProps {
  message: Message
  name: string
}

/**
 * Each kind gets the same message, conversation and side, and its own options button whose ground
 * fits what lies beneath it.
 */
function Content({message, name, showName, conversationId, isOwn}: PersonalMessageProps & {isOwn: boolean}) {
  const {media, deleted} = message
  const shared = {message, conversationId, isOwn}
  // The deleted flag is tested along with the media: a deleted photo fails this test and the next
  // one, and so falls through to the text message.
  if (media === MEDIA.IMAGE && !deleted)
    return <PhotoMessage {...shared} options={<MessageOptions {...shared} ground="picture" />} />
  if (media === MEDIA.LOCATION && !deleted)
    return <LocationMessage {...shared} options={<MessageOptions {...shared} ground="map" />} />
  // A name is passed on only for the messages of others, and only where showName asks for it.
  return (
    <TextMessage {...shared} name={isOwn || !showName ? undefined : name} options={<MessageOptions {...shared} />} />
  )
}

/** On the right what the user wrote, on the left what others did. */
function PersonalMessage(props: PersonalMessageProps) {
  const {message, name, showAvatar, conversationId, subcategory} = props
  // A message may come without actions, and then no buttons are drawn below it.
  const {id, userId, actions = []} = message
  // While no account id is known this does not match a sender's id, so the message stands on the
  // left.
  const isOwn = useSelector(getAccountId) === userId
  // For others the avatar column is kept even when the avatar is not shown, so that follow-up
  // messages line up with the first one. Own messages have no such column, and their row is
  // reversed, which puts the read mark to the left of the content.
  return (
    <View style={[styles.message, showAvatar && styles.first, isOwn && styles.own]}>
      <View style={[styles.row, isOwn && styles.reversed]}>
        {!isOwn && (
          <View style={styles.avatar}>
            {showAvatar && (
              <Pressable accessibilityLabel={name} onPress={() => redirectToUserProfile(userId)}>
                <Avatar userId={userId} avatarSize={AvatarSize.XSMALL} />
              </Pressable>
            )}
          </View>
        )}
        <Content {...props} isOwn={isOwn} />
        <ReadMark state={readStateOf(message, isOwn)} onPress={() => redirectToReadStatus(conversationId, id)} />
      </View>
      {actions.map((spec) => (
        <ActionButton
          key={`${spec.label} ${spec.action}`}
          {...spec}
          conversationId={conversationId}
          inMessageCard
          origin={origin.CONVERSATION}
          subcategory={subcategory}
        />
      ))}
    </View>
  )
}

/**
 * Later entries in a style list win, so a message with an avatar replaces the small top margin
 * with the large one and sets itself apart from the row before.
 */
const styles = StyleSheet.create({
  message: {alignItems: 'flex-start', marginTop: metrics.quarterSpacing},
  first: {marginTop: metrics.spacing},
  own: {alignItems: 'flex-end'},
  row: {flexDirection: 'row', gap: metrics.halfSpacing, maxWidth: '80%'},
  reversed: {flexDirection: 'row-reverse'},
  avatar: {width: 30},
})
