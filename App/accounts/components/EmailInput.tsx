/*
 * An email form field whose keyboard and autofill presets a caller can override, because the
 * caller's props are spread last.
 */
import {FormInput, type FormInputProps} from '@/ui/FormInput'

export const EmailInput = (props: FormInputProps) => (
  <FormInput
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    textContentType="emailAddress"
    autoComplete="email"
    {...props}
  />
)
