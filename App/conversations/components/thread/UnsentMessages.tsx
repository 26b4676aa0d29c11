/*
 * Lists the texts the user has written that are still on their way or have failed, as own bubbles
 * in the order of the outbox. One that is being sent carries a note, and one that is not gets a
 * mark that opens the choices: send again, edit or discard. Editing moves the text out of the
 * outbox and back into the draft of the same conversation.
 */
import {StyleSheet, View} from 'react-native'
import {getConversation, latestOf} from '@/conversations/state/conversations'
import {dropUnsent, getUnsent} from '@/conversations/state/outbox'
import type {UnsentMessage} from '@/conversations/state/records'
import {sendAgain} from '@/conversations/state/sendMessage'
import {useDraft} from '@/conversations/state/useDraft'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {showActionSheet} from '@/platform/actionSheet'
import {getAccountId} from '@/profiles/state/account'
import {Text} from '@/ui/Text'
import {TimeAgo} from '@/ui/Time'
import {metrics} from '@/ui/theme/metrics'
import {Bubble} from '../message/Bubble'
import {NotSent} from './NotSent'

interface UnsentProps {
  conversationId: number
  message: UnsentMessage
  /** It begins a row of the user's own messages. */
  isFirst: boolean
}

function Unsent({conversationId, message: {key, body, isSending}, isFirst}: UnsentProps) {
  const t = useTexts('components.messageThread')
  const dispatch = useDispatch()
  // The draft is kept under the conversation's id as a string, and takeBack both reads and writes
  // it.
  const [draft, setDraft] = useDraft(String(conversationId))
  const drop = () => dispatch(dropUnsent(conversationId, key))
  const takeBack = () => {
    // The message leaves the outbox as its text returns to the draft, so the same words are not
    // waiting in two places.
    drop()
    // The returned text goes before what is already in the field. Body "Hello" and draft "there"
    // give two lines, while an empty draft is filtered out and leaves "Hello" without a trailing
    // line break.
    setDraft([body, draft].filter(Boolean).join('\n'))
  }
  // Offered only for messages that are not being sent, since the mark that opens it is not drawn
  // during sending.
  const showOptions = () =>
    showActionSheet({
      title: t('unsent.options'),
      options: [
        {label: t('unsent.again'), onPress: () => dispatch(sendAgain(conversationId, key))},
        {label: t('unsent.edit'), onPress: takeBack},
        {label: t('unsent.discard'), destructive: true, onPress: drop},
        {label: t('unsent.cancel'), cancel: true},
      ],
    })
  return (
    <View style={[styles.row, isFirst && styles.first]}>
      {!isSending && <NotSent onPress={showOptions} />}
      <Bubble isOwn>
        <Text selectable>{body}</Text>
        {isSending && <TimeAgo style={styles.note}>{t('sending')}</TimeAgo>}
      </Bubble>
    </View>
  )
}

/** What the user has written and the service does not have yet. */
export function UnsentMessages({conversationId}: {conversationId: number}) {
  const unsent = useSelector((state) => getUnsent(state, conversationId))
  // Tells whether the newest message in the thread is the user's own. If so, the unsent ones
  // continue that row.
  const isAfterOwn = useSelector(
    (state) => latestOf(getConversation(state, conversationId)?.messages)?.userId === getAccountId(state),
  )
  // Only the first can begin a row. After a message from someone else, the first of three waiting
  // texts gets the wide margin and the other two the narrow one; after one of the user's own, all
  // three get the narrow one.
  return unsent.map((message, index) => (
    <Unsent key={message.key} conversationId={conversationId} message={message} isFirst={index === 0 && !isAfterOwn} />
  ))
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'flex-end',
    gap: metrics.halfSpacing,
    maxWidth: '80%',
    marginTop: metrics.quarterSpacing,
  },
  first: {marginTop: metrics.spacing},
  note: {color: metrics.colors.darkGrey},
})
