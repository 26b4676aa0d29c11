/*
 * Lays out the message field with its tools on the left and the send button on the right, and the
 * ready-made replies above it when asked for. The text belongs to the parent, which gets each
 * change through onChangeText and decides in onSend what sending means. Held here are only whether
 * the tools are folded and whether the replies are open. Focus moves back to the field after the
 * replies close.
 */
import {type ComponentRef, useCallback, useEffect, useRef, useState} from 'react'
import {Keyboard, StyleSheet, TextInput, View} from 'react-native'
import {useTexts} from '@/core/i18n/t'
import {isIOS, isWeb} from '@/platform/checks'
import {useMessageField} from '@/platform/messageField'
import {CHEVRON_RIGHT_BLACK, SEND_BLACK} from '@/ui/images'
import {Layout} from '@/ui/Layout'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {IconButton} from './IconButton'
import {QuickReplies, QuickRepliesBackdrop} from './QuickReplies'
import {Tools} from './Tools'

// iOS tells beforehand, so that the screen moves along with its keyboard.
export const showKeyboardEvent = isIOS() ? 'keyboardWillShow' : 'keyboardDidShow'
export const hideKeyboardEvent = isIOS() ? 'keyboardWillHide' : 'keyboardDidHide'

/** While the keyboard is up the tools make room for the text, until somebody asks for them. */
function useFoldedTools() {
  // Starts unfolded. The keyboard folds and unfolds the tools by itself, and the returned function
  // unfolds them while it stays up; the next time that the keyboard shows, they fold again.
  const [areFolded, setFolded] = useState(false)
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(showKeyboardEvent, () => setFolded(true)),
      Keyboard.addListener(hideKeyboardEvent, () => setFolded(false)),
    ]
    // Both listeners belong to this component and have to go with it, or they would set state
    // after it has left the screen.
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  }, [])
  return [areFolded, () => setFolded(false)] as const
}

interface ComposerBarProps {
  text: string
  onChangeText: (text: string) => void
  onSend: () => void
  /**
   * The parent sets this while a message is on its way. It dims and disables the button, and send
   * checks it as well.
   */
  isSending?: boolean
  /** The other person's. */
  name?: string
  isGroup?: boolean
  conversationId?: number
  onFocus?: () => void
  onBlur?: () => void
}

/** Where messages are written. */
export function ComposerBar({text, onChangeText, onSend, isSending = false, ...props}: ComposerBarProps) {
  const {name = '', isGroup = false, conversationId, onFocus, onBlur} = props
  const t = useTexts('components.messageThread')
  const field = useRef<ComponentRef<typeof TextInput>>(null)
  const [areToolsFolded, unfoldTools] = useFoldedTools()
  const [areRepliesOpen, setRepliesOpen] = useState(false)
  // Keeps one identity between renders, because QuickReplies listens for the back button in an
  // effect that depends on it. A new function each time would take that listener off and put it on
  // again with every key.
  const closeReplies = useCallback(() => {
    setRepliesOpen(false)
    field.current?.focus()
  }, [])

  // Both the button and the field's own way of sending end up here, so the checks hold for either.
  // The text is trimmed only for the test.
  const send = () => {
    // Nothing but blanks is no message.
    if (isSending || !text.trim()) return
    onSend()
    // At a desk people go on writing; phones show the thread again.
    if (isWeb()) field.current?.focus()
    else Keyboard.dismiss()
  }
  // A name is used only for a single person whose name is known; groups and people still loading
  // get the general wording.
  const placeholder = isGroup || !name ? t('placeholderGroup') : t('placeholder', {name})
  const fieldProps = useMessageField({ref: field, text, placeholder, onSend: send})

  return (
    <>
      {areRepliesOpen && <QuickRepliesBackdrop onPress={closeReplies} />}
      <View style={styles.bar}>
        <Layout.MaxWidth style={styles.row}>
          {areRepliesOpen && (
            <QuickReplies
              onChoose={(reply) => {
                // Added after what is already written, so a reply never wipes out the user's own
                // words. Nothing is sent yet.
                onChangeText(text + reply)
                closeReplies()
              }}
              onClose={closeReplies}
            />
          )}
          {areToolsFolded ? (
            <IconButton icon={CHEVRON_RIGHT_BLACK} accessibilityLabel={t('tools')} onPress={unfoldTools} />
          ) : (
            <Tools
              conversationId={conversationId}
              isGroup={isGroup}
              areRepliesOpen={areRepliesOpen}
              onToggleReplies={() => setRepliesOpen(!areRepliesOpen)}
            />
          )}
          <TextInput
            {...fieldProps}
            ref={field}
            multiline
            value={text}
            onChangeText={onChangeText}
            onFocus={onFocus}
            onBlur={onBlur}
            placeholderTextColor={colors.base.greyDark}
            accessibilityLabel={`${t('send')} ${t('textbox')}`}
            underlineColorAndroid="transparent"
            style={[styles.field, !text && styles.empty]}
          />
          {text ? (
            <IconButton
              icon={SEND_BLACK}
              accessibilityLabel={isSending ? t('sending') : t('send')}
              disabled={isSending}
              isBusy={isSending}
              onPress={send}
            />
          ) : null}
        </Layout.MaxWidth>
      </View>
    </>
  )
}

/**
 * The bar's zIndex of 2 lifts it, and the replies inside it, over the backdrop, which has 1. One
 * line of text is 22 high with 9 of padding above and below, which makes 40, the height of the
 * icon buttons. As the field grows, flex-end keeps those buttons beside its last line. The empty
 * style makes up for the send button, which is absent until there is text.
 */
const styles = StyleSheet.create({
  bar: {
    zIndex: 2,
    minHeight: metrics.messageComposer.height,
    paddingVertical: 7,
    paddingHorizontal: metrics.quarterSpacing,
    borderTopWidth: 1,
    borderTopColor: metrics.colors.lighterGrey,
    backgroundColor: metrics.colors.white,
  },
  row: {flexDirection: 'row', alignItems: 'flex-end'},
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: 40,
    maxHeight: metrics.input.maxHeight,
    marginLeft: metrics.quarterSpacing,
    paddingVertical: 9,
    paddingHorizontal: metrics.threeQuarterSpacing,
    borderRadius: 20,
    backgroundColor: colors.base.greySoft,
    fontFamily: metrics.fonts.family,
    fontSize: metrics.fontSizes.normal,
    lineHeight: 22,
    color: metrics.colors.dark,
    ...(isWeb() && ({resize: 'none'} as object)),
  },
  empty: {marginRight: metrics.threeQuarterSpacing},
})
