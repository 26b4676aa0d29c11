/*
 * Draws the two kinds of message that belong to neither side of a thread, both inside the same
 * bordered box. A system message shows its body and then its actions as text buttons, while a date
 * message shows a heading with the proposer's name above the quoted body. Presses on an action are
 * handled by the useActionButton hook, which gets the action's spec together with the
 * conversation.
 */
import {StyleSheet, View, type ViewProps} from 'react-native'
import type {Message} from '@/conversations/state/records'
import {useTexts} from '@/core/i18n/t'
import type {ActionButtonSpec} from '@/navigation/actionButton/specs'
import {useActionButton} from '@/navigation/actionButton/useActionButton'
import {Pressable} from '@/ui/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/** Messages that stand on nobody's side. */
const Box = (props: ViewProps) => <View {...props} style={styles.box} />

/**
 * The conversation id is taken out of the props and the rest is the spec, so a caller can spread
 * an action straight into this component.
 */
function SystemMessageAction({conversationId, ...spec}: ActionButtonSpec & {conversationId: number}) {
  const {handlePress} = useActionButton({...spec, conversationId, origin: ''})
  // An action without a label is not drawn. The check follows the hook because hooks may not be
  // skipped between draws.
  if (!spec.label) return null
  return (
    <Pressable accessibilityLabel={spec.label} onPress={handlePress} style={styles.action}>
      <Text align="center" weight="bold" hexColor={colors.core.primary}>
        {spec.label}
      </Text>
    </Pressable>
  )
}

interface SystemMessageCardProps {
  message: Message
  conversationId: number
}

/** The service's own words, with what can be done about them. */
export function SystemMessageCard({message: {body, actions = []}, conversationId}: SystemMessageCardProps) {
  // The dividing line is drawn only between two things: a body alone or actions alone get none.
  // Keys join label and action, so two actions with the same label stay apart as long as they do
  // different things.
  return (
    <Box>
      {body ? (
        <Text align="center" style={styles.text}>
          {body}
        </Text>
      ) : null}
      {body && actions.length > 0 ? <View style={styles.rule} /> : null}
      {actions.map((spec) => (
        <SystemMessageAction key={`${spec.label} ${spec.action}`} {...spec} conversationId={conversationId} />
      ))}
    </Box>
  )
}

interface DateTimeMessageCardProps {
  message: Message
  /** Who proposes the time. */
  name: string
}

/**
 * The body is shown as it was received, in quotation marks; only the heading is translated.
 */
export function DateTimeMessageCard({message, name}: DateTimeMessageCardProps) {
  const t = useTexts('components.dateTimeMessageCard')
  return (
    <Box>
      <View style={styles.text}>
        <Text align="center">{t('header', {name})}</Text>
        <Text align="center" weight="bold">
          {`"${message.body}"`}
        </Text>
      </View>
    </Box>
  )
}

/**
 * The text and the action share the same padding, so a label has the same room above and below the
 * line as the body does.
 */
const styles = StyleSheet.create({
  box: {
    marginTop: metrics.spacing,
    marginBottom: metrics.halfSpacing,
    borderWidth: 1,
    borderColor: metrics.colors.lighterGrey,
    borderRadius: metrics.borderRadius.normal,
  },
  text: {paddingVertical: metrics.threeQuarterSpacing, paddingHorizontal: metrics.spacing},
  rule: {height: 1, backgroundColor: metrics.colors.lighterGrey},
  action: {paddingVertical: metrics.threeQuarterSpacing, paddingHorizontal: metrics.spacing},
})
