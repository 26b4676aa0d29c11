/*
 * Shows below or beside a message whether it has been read, as a small picture with a word, and
 * passes a press on to the caller. The look comes from a table with one entry for each state that
 * can be shown.
 */
import {StyleSheet} from 'react-native'
import {MessageReadState} from '@/conversations/state/readState'
import {useTexts} from '@/core/i18n/t'
import {Image} from '@/ui/Image'
import {MESSAGE_PARTIAL_READ, MESSAGE_READ, MESSAGE_UNREAD} from '@/ui/images'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'

const {UNREAD, PARTIAL_READ, FULLY_READ} = MessageReadState

/**
 * Partly and fully read share the word and the colour and differ only in the picture. A new read
 * state needs an entry here or a return before the lookup.
 */
const marks = {
  [FULLY_READ]: {picture: MESSAGE_READ, text: 'read', color: colors.core.primary},
  [PARTIAL_READ]: {picture: MESSAGE_PARTIAL_READ, text: 'read', color: colors.core.primary},
  [UNREAD]: {picture: MESSAGE_UNREAD, text: 'unread', color: colors.base.greyDark},
} as const

interface ReadMarkProps {
  state: MessageReadState
  /** Opens the list of who has read it. */
  onPress: () => void
}

export function ReadMark({state, onPress}: ReadMarkProps) {
  const t = useTexts('components.messageCard')
  // This state has no entry in the table, so it must be turned away before the lookup; otherwise
  // taking the picture from undefined would throw.
  if (state === MessageReadState.NOT_APPLICABLE) return null
  const {picture, text, color} = marks[state]
  return (
    <Pressable onPress={onPress} style={styles.mark}>
      <Image source={picture} resizeMode="contain" style={styles.picture} />
      <Text size="xsmall" hexColor={color}>
        {t(text)}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  mark: {alignItems: 'flex-end', alignSelf: 'flex-end'},
  picture: {width: 24, height: 24},
})
