/*
 * Draws a message as a coloured bubble with an optional name, its text and the time. `TextMessage`
 * decides between the text and a notice of deletion, and within the text between plain words and
 * pressable links. `Bubble` is the bare frame and takes whatever children it is given, so other
 * contents can share the look.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import type {Message} from '@/conversations/state/records'
import {MEDIA} from '@/conversations/state/values'
import {useTexts} from '@/core/i18n/t'
import {Image} from '@/ui/Image'
import {DELETED} from '@/ui/images'
import {Text} from '@/ui/Text'
import {Time} from '@/ui/Time'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {hasWebLinks, WebLinks} from '@/ui/WebLinks'

interface BubbleProps {
  isOwn: boolean
  children: ReactNode
}

/**
 * Ownership sets the ground colour and which lower corner is nearly square: the right one for own
 * messages, the left one for others. Placing the bubble on one side of the screen is left to
 * whoever renders it.
 */
export const Bubble = ({isOwn, children}: BubbleProps) => (
  <View style={[styles.bubble, isOwn ? styles.own : styles.others]}>{children}</View>
)

function DeletedText() {
  const t = useTexts('components.messageCard')
  return (
    <View style={styles.deleted}>
      <Image source={DELETED} style={styles.deletedIcon} />
      <Text color="darkGrey" selectable style={styles.italic}>
        {t('deleted')}
      </Text>
    </View>
  )
}

interface TextMessageProps {
  message: Message
  isOwn: boolean
  /** Who wrote it, where that is told. */
  name?: string
  /** The button in the corner. */
  options: ReactNode
}

/** What somebody wrote, or that it has been deleted. */
export function TextMessage({message, isOwn, name, options}: TextMessageProps) {
  const {body, summary, media, deleted, createdAt} = message
  // With `||` an empty body counts as missing too: a body of '' and a summary "Pickup arranged"
  // show the summary, where `??` would show nothing. The last fallback makes sure that the link
  // check gets a string.
  const text = body || summary || ''
  // Worked out once because two things hang on it and must agree: whether the text can be selected
  // and whether it goes through `WebLinks`.
  const hasLinks = hasWebLinks(text)
  // Deletion outranks the text, even if the message still carries a body. The options then go as
  // well, while the name and the time stay.
  return (
    <Bubble isOwn={isOwn}>
      {!deleted && options}
      {name ? (
        <Text weight="medium" hexColor={colors.core.primary}>
          {name}
        </Text>
      ) : null}
      {deleted ? (
        <DeletedText />
      ) : (
        // iOS lets people select words or press links, not both.
        <Text selectable={!hasLinks} weight={media === MEDIA.HIGHLIGHT ? 'bold' : 'family'} style={styles.text}>
          {hasLinks ? <WebLinks>{text}</WebLinks> : text}
        </Text>
      )}
      <Time style={styles.time}>{createdAt}</Time>
    </Bubble>
  )
}

/**
 * In `text`, `wordBreak` is a web style that React Native's types do not know; casting it to
 * `object` lets it be spread in without a type error. It breaks long unbroken strings such as
 * addresses, which could otherwise push the bubble too wide.
 */
const styles = StyleSheet.create({
  bubble: {
    flexShrink: 1,
    gap: metrics.eighthSpacing,
    paddingVertical: metrics.halfSpacing,
    paddingLeft: metrics.threeQuarterSpacing,
    // Clear of the dots in the corner.
    paddingRight: metrics.doubleSpacing + metrics.quarterSpacing,
    borderRadius: metrics.borderRadius.large,
  },
  own: {backgroundColor: colors.tonal.darkLilac_50, borderBottomRightRadius: metrics.borderRadius.xsmall},
  others: {backgroundColor: colors.base.greySoft, borderBottomLeftRadius: metrics.borderRadius.xsmall},
  text: {minWidth: 90, ...({wordBreak: 'break-word'} as object)},
  deleted: {flexDirection: 'row', alignItems: 'center', gap: metrics.quarterSpacing},
  deletedIcon: {width: 18, height: 18},
  italic: {flexShrink: 1, fontStyle: 'italic'},
  // Dark enough on both grounds.
  time: {color: metrics.colors.darkGrey},
})
