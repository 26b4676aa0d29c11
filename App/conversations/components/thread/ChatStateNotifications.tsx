/*
 * Shows a bubble for the person who is typing in a conversation, and takes it away again as time
 * passes. A clock ticks once per second, and each tick asks typingState anew with the current
 * moment, so that a state can run out even when nothing new arrives.
 */
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {typingState} from '@/conversations/state/typingState'
import {ChatState} from '@/conversations/state/values'
import {useTexts} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {Avatar, AvatarSize} from '@/profiles/components/Avatar'
import {readUsers} from '@/profiles/state/users'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {Bubble} from '../message/Bubble'

export const REFRESH_TIME = 1000

/** The moment, as often as what depends on it may change. */
function useNow() {
  // Date.now is handed over uncalled, so React calls it for the first draw only.
  const [now, setNow] = useState(Date.now)
  useEffect(() => {
    // The timer runs for as long as the component is mounted, also while nobody types, and must be
    // cleared on the way out or it would go on setting state.
    const timer = setInterval(() => setNow(Date.now()), REFRESH_TIME)
    return () => clearInterval(timer)
  }, [])
  return now
}

/** Says that the other person is typing. */
export function ChatStateNotifications({conversationId}: {conversationId: number}) {
  const t = useTexts('components.conversations.chatState')
  const now = useNow()
  // News may be a moment younger than the clock.
  const typing = useSelector(
    (state) => typingState(state, conversationId, now),
    (a, b) => a?.userId === b?.userId && a?.value === b?.value,
  )
  const name = useSelector((state) => typing && readUsers(state, 'items', typing.userId, 'firstName'))
  if (!typing) return null
  // Composing gives the translated text followed by dots. Any other state leaves just the dots,
  // and a paused one is faded as well.
  const {userId, value} = typing
  return (
    <View style={[styles.row, value === ChatState.PAUSED && styles.faded]}>
      <Avatar userId={userId} avatarSize={AvatarSize.XSMALL} />
      <Bubble isOwn={false}>
        <Text size="small" color="teal" style={styles.text}>
          {`${value === ChatState.COMPOSING ? t('composing', {name}) : ''}...`}
        </Text>
      </Bubble>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: metrics.halfSpacing, maxWidth: '80%', marginTop: metrics.spacing},
  faded: {opacity: 0.4},
  text: {fontStyle: 'italic'},
})
