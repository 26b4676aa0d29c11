/*
 * Asks the user to type a confirmation code and then deletes the account. The code comes from the
 * service: useConfirmationCode provokes a refusal and reads the code out of it, and useDeletion
 * adds the typed value, the error and the submission. The dialog shows a spinner, a failure with a
 * retry or the instructions, depending on whether the code or a failure has arrived. Every later
 * refusal may bring a new code, which replaces the one shown.
 */
import {useCallback, useEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Loader} from '@/accounts/components/Loader'
import {type ApiError, CLIENT_ERROR, errorType, SERVER_ERROR} from '@/core/api/errors'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {failureText} from '@/core/tellFailure'
import {Button} from '@/ui/Button'
import {em} from '@/ui/em'
import {FormInput} from '@/ui/FormInput'
import {Layout} from '@/ui/Layout'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Modal} from '@/ui/Modal'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {useOneAtATime} from '@/ui/useOneAtATime'
import {deleteAccount} from '../../state/deleteAccount'

/** A refusal names the code that the service expects. */
function codeIn(failure: unknown): string | undefined {
  // A null or undefined failure becomes an empty object, so destructuring cannot throw and the
  // result is simply undefined.
  const {type, error} = (failure ?? {}) as Partial<ApiError>
  return type === CLIENT_ERROR && typeof error?.confirm === 'string' ? error.confirm : undefined
}

/** The code is asked for when the dialog first opens, by a deletion that cannot succeed. */
function useConfirmationCode(isOpen: boolean) {
  const dispatch = useDispatch()
  const [code, setCode] = useState('')
  const [failure, setFailure] = useState<string>()
  // A ref, because it must outlast closing and reopening without causing a render. It holds back
  // only the automatic request; a retry calls ask directly.
  const hasAsked = useRef(false)
  const ask = useCallback(() => {
    setFailure(undefined)
    dispatch(deleteAccount('')).catch((reason: unknown) => {
      // The rejection is the expected outcome here. It counts as a failure only when it carries no
      // code, as when the network is down.
      const expected = codeIn(reason)
      if (expected) setCode(expected)
      else setFailure(errorType(reason))
    })
  }, [dispatch])
  useEffect(() => {
    if (!isOpen || hasAsked.current) return
    hasAsked.current = true
    ask()
  }, [isOpen, ask])
  return {code, setCode, failure, ask}
}

/**
 * Joins the code, the input and the deletion itself, so that the component below only has to draw
 * them.
 */
function useDeletion(isOpen: boolean) {
  const t = useTexts('components.deleteAccount')
  const dispatch = useDispatch()
  const {code, setCode, failure, ask} = useConfirmationCode(isOpen)
  const [value, setValue] = useState('')
  const [error, setError] = useState('')
  const [isDeleting, setIsDeleting] = useState(false)
  const submit = useOneAtATime(async () => {
    setError('')
    setIsDeleting(true)
    try {
      await dispatch(deleteAccount(value.trim()))
    } catch (reason) {
      // A failure without a code, such as a lost connection, keeps the known one, so the
      // instructions stay on screen.
      const expected = codeIn(reason) ?? code
      setCode(expected)
      // Compares with the code from this very refusal, not the one shown before. With 'ABCD'
      // expected, typing 'ABCE' reads as a wrong code, while a refusal of 'ABCD' itself has
      // another cause and gets the text of that failure.
      const isWrong = errorType(reason) === CLIENT_ERROR && value.trim() !== expected
      setError(isWrong || errorType(reason) === SERVER_ERROR ? t('wrongCode') : failureText(reason))
      // Reset on failure only. After a success the loader stays up and the button stays disabled,
      // so nothing more can be started from it.
      setIsDeleting(false)
    }
  })
  // An error belongs to the text that was submitted, so the first change to that text clears it.
  const type = (text: string) => {
    setValue(text)
    setError('')
  }
  return {code, failure, ask, value, type, error, isDeleting, submit}
}

interface DeleteAccountModalProps {
  show: boolean
  close: () => void
}

/** Deletes the account of whoever types the code. Stays mounted while it is closed, and keeps what was typed. */
export function DeleteAccountModal({show, close}: DeleteAccountModalProps) {
  const t = useTexts('components.deleteAccount')
  // Passing show lets the hook wait for the first opening, since the component is mounted well
  // before that.
  const {code, failure, ask, value, type, error, isDeleting, submit} = useDeletion(show)
  return (
    // Closed while the account is being deleted, it comes back to say if that failed.
    <Modal visible={show} backgroundColor="white" animationType="slide" onRequestClose={isDeleting ? undefined : close}>
      <Loader visible={isDeleting} />
      <Layout.Scroll contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <Layout.MaxWidth mobile padded>
          <Text accessibilityRole="header" size="large" weight="medium" align="center">
            {t('title')}
          </Text>
          <View style={styles.instructions}>
            {code ? (
              <Text align="center">{em(t('instructions', {confirmationCode: code}), Text, {weight: 'bold'})}</Text>
            ) : null}
            {!code && failure ? <LoadFailure reason={failure} onRetry={ask} /> : null}
            {!code && !failure ? <LoadingSpinner /> : null}
          </View>
          <FormInput
            label={t('label')}
            value={value}
            onChangeText={type}
            onSubmitEditing={submit}
            errorText={error}
            autoCapitalize="characters"
            autoCorrect={false}
            autoComplete="off"
          />
          <Button disabled={!code || isDeleting} onPress={submit}>
            {t('submit')}
          </Button>
          <Button variant="secondary" onPress={close} style={styles.cancel}>
            {t('cancel')}
          </Button>
        </Layout.MaxWidth>
      </Layout.Scroll>
    </Modal>
  )
}

/**
 * With flexGrow the content fills a tall screen and sits in its middle, yet can still grow past
 * the screen and scroll.
 */
const styles = StyleSheet.create({
  page: {flexGrow: 1, justifyContent: 'center'},
  instructions: {marginVertical: metrics.oneAndAHalfSpacing},
  cancel: {marginTop: metrics.spacing},
})
