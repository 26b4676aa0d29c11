import {useState} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {Loader} from '@/accounts/components/Loader'
import {useTranslator} from '@/core/i18n/t'
import {KeyboardFoot} from '@/platform/keyboard'
import {Button} from '@/ui/Button'
import {Input} from '@/ui/Input'
import {AboveKeyboard} from '@/ui/KeyboardSafeView'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {reportFailureText} from '../state/createReport'

export const characterLimit = 250

/** Less on a phone on its side, where the buttons need their room. */
const BOX_HEIGHT = 12 * metrics.spacing

interface ReportFormProps {
  message: string
  /** Sends what the user has written, and leaves the screen. A rejection keeps both the screen and the words. */
  send: (comment: string) => Promise<void>
  /** The way out without sending anything. */
  leaveLabel: string
  leave: () => void
}

/** A few words about what somebody reports. */
export function ReportForm({message, send, leaveLabel, leave}: ReportFormProps) {
  const {t} = useTranslator()
  const {width, height} = useWindowDimensions()
  const isWide = width >= metrics.widescreen.minWidth
  const [comment, setComment] = useState('')
  const [sending, setSending] = useState(false)
  const [failure, setFailure] = useState<string>()

  const submit = async () => {
    setSending(true)
    setFailure(undefined)
    try {
      await send(comment)
    } catch (reason) {
      setSending(false)
      setFailure(reportFailureText(reason))
    }
  }

  return (
    <AboveKeyboard>
      <Loader visible={sending} />
      <Layout.Scroll keyboardShouldPersistTaps="handled" style={isWide ? styles.compact : styles.full}>
        <Layout.MaxWidth mobile padded>
          <Text align="center" paragraph>
            {message}
          </Text>
          <Input
            multiline
            plain
            accessibilityLabel={t('scenes.reportAddComment.placeholder')}
            placeholder={t('scenes.reportAddComment.placeholder')}
            maxLength={characterLimit}
            value={comment}
            onChangeText={setComment}
            errorText={failure}
            style={[styles.box, {minHeight: Math.min(BOX_HEIGHT, height / 4)}]}
          />
          <Text size="xsmall" style={styles.counter}>
            {characterLimit - comment.length}
          </Text>
        </Layout.MaxWidth>
      </Layout.Scroll>
      <KeyboardFoot>
        <Layout.MaxWidth mobile padded>
          <View style={styles.buttons}>
            <Button disabled={sending || !comment.trim()} onPress={submit}>
              {t('scenes.reportAddComment.submitButton')}
            </Button>
            <Button variant="tertiary" onPress={leave}>
              {leaveLabel}
            </Button>
          </View>
        </Layout.MaxWidth>
      </KeyboardFoot>
    </AboveKeyboard>
  )
}

const styles = StyleSheet.create({
  full: {flex: 1},
  // In wide windows the buttons follow the box, instead of standing at the far end of the page.
  compact: {flexGrow: 0},
  box: {
    padding: metrics.spacing,
    textAlignVertical: 'top',
    borderRadius: metrics.borderRadius.large,
    backgroundColor: metrics.colors.offWhite,
  },
  counter: {alignSelf: 'flex-end', marginTop: metrics.halfSpacing},
  buttons: {gap: metrics.halfSpacing},
})
