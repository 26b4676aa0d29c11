/*
 * Draws a bar with a growing text field and a send button. The text belongs to the caller, who
 * passes value and gets each change back, so clearing the field after sending is up to the caller
 * as well.
 */
import {Keyboard, StyleSheet, type TextStyle, View} from 'react-native'
import {isWeb} from '@/platform/checks'
import {Button} from '@/ui/Button'
import {growing, TextInput} from '@/ui/formFieldStyles'
import {Layout} from '@/ui/Layout'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'

/**
 * The component names only what it handles itself. The rest, value and onChangeText, is spread
 * onto the TextInput, and so would be any prop added here without being picked out.
 */
interface MessageComposerProps {
  placeholder: string
  value: string
  onChangeText: (text: string) => void
  /** Of the button. */
  label: string
  /**
   * Disables the button but not the field, so people can go on typing during a send. Text of
   * nothing but blanks disables the button too.
   */
  loading: boolean
  onSendPress: () => void
}

/** A bar of one field and the button that sends what is in it. */
export function MessageComposer({placeholder, label, loading, onSendPress, ...field}: MessageComposerProps) {
  // Puts the keyboard away before the caller starts sending.
  const send = () => {
    Keyboard.dismiss()
    onSendPress()
  }
  return (
    <View style={styles.bar}>
      <Layout.MaxWidth mobile style={styles.row}>
        <TextInput
          {...field}
          plain
          multiline
          placeholder={placeholder}
          placeholderTextColor={colors.base.greyDark}
          accessibilityLabel={placeholder}
          style={styles.field}
        />
        <Button size="small" disabled={!field.value.trim() || loading} onPress={send}>
          {label}
        </Button>
      </Layout.MaxWidth>
    </View>
  )
}

const {halfSpacing, threeQuarterSpacing, spacing} = metrics

/**
 * One line of text fills the field exactly: 9 above, 22 of line height and 9 below make the
 * minimum of 40. The radius of 20 is half of that, which rounds the ends fully; change these
 * numbers together.
 */
const styles = StyleSheet.create({
  bar: {
    justifyContent: 'center',
    minHeight: metrics.messageComposer.height,
    borderTopWidth: 1,
    borderTopColor: metrics.colors.lighterGrey,
    backgroundColor: metrics.colors.white,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: threeQuarterSpacing,
    paddingVertical: halfSpacing,
    paddingHorizontal: spacing,
  },
  field: {
    ...growing,
    minHeight: 40,
    paddingTop: 9,
    paddingBottom: 9,
    paddingHorizontal: spacing,
    borderRadius: 20,
    backgroundColor: colors.base.greySoft,
    lineHeight: 22,
    ...(isWeb() && {resize: 'none'}),
  } as TextStyle,
})
