/*
 * Gives a settings screen its scrolling fields, a footer with the failure and the submit button,
 * and a loader while saving. It holds no form state: values, saving and errors belong to the
 * caller. On its own account it only fetches the account again each time the screen gains focus.
 */
import {useFocusEffect} from '@react-navigation/native'
import {type ComponentRef, type ReactNode, type Ref, useCallback} from 'react'
import {type ScrollView, StyleSheet} from 'react-native'
import {FailureText} from '@/accounts/components/FailureText'
import {Loader} from '@/accounts/components/Loader'
import {logger} from '@/core/log'
import {useDispatch} from '@/core/store/hooks'
import {Button} from '@/ui/Button'
import {FormFooter} from '@/ui/FormFooter'
import {AboveKeyboard} from '@/ui/KeyboardSafeView'
import {Layout} from '@/ui/Layout'
import {fetchAccount} from '../../state/fetchAccount'

const log = logger('app:scenes:settings')

interface SettingsFormProps {
  /** Why the last save failed, unless a field says so. */
  failure: string | null
  /**
   * Shows the loader and disables the button, so a save cannot be submitted twice from here.
   */
  isSaving: boolean
  submitText: string
  onSubmit: () => void
  /**
   * Lets the caller move the scroll view, for example to a field with an error.
   */
  scroll?: Ref<ComponentRef<typeof ScrollView>>
  children: ReactNode
}

/** The frame of the settings that are saved together. */
export function SettingsForm({failure, isSaving, submitText, onSubmit, scroll, children}: SettingsFormProps) {
  const dispatch = useDispatch()
  // The user may have changed something on another device.
  useFocusEffect(
    useCallback(() => {
      // A failure is only logged, as the form can still be used with what the store holds. The
      // surrounding useCallback keeps the effect from running on each render, which would fetch
      // again and again while the screen has focus.
      dispatch(fetchAccount()).catch((reason: unknown) => log('Failed to load the account', reason))
    }, [dispatch]),
  )
  return (
    <AboveKeyboard>
      <Loader visible={isSaving} />
      <Layout.Scroll ref={scroll} style={styles.fields} keyboardShouldPersistTaps="handled">
        <Layout.MaxWidth padded>{children}</Layout.MaxWidth>
      </Layout.Scroll>
      <FormFooter>
        <FailureText align="center" text={failure} />
        <Button disabled={isSaving} onPress={onSubmit}>
          {submitText}
        </Button>
      </FormFooter>
    </AboveKeyboard>
  )
}

/**
 * The fields take the height that is left, which keeps the footer in view below them.
 */
const styles = StyleSheet.create({fields: {flex: 1}})
