/*
 * Draws a labelled phone number field that keeps no state of its own: the parent passes in the
 * value and the error text, and edits go back to it through `validate`.
 */
import {currentLanguageTag, useTranslator} from '@/core/i18n/t'
import type {PhoneNumber} from '@/platform/phoneNumbers'
import {InputError} from '@/ui/InputError'
import {Text} from '@/ui/Text'
import {accessibilityRoles} from '@/ui/theme/names'
import {getCountryCode} from '../../state/countries'
import {PhoneInput} from './PhoneInput'

interface TelephoneInputProps {
  value: string
  /** Called with every change, and once at the start. */
  validate: (number: PhoneNumber) => void
  /**
   * Empty when there is nothing to report; `Boolean('')` is false, so the field is then not marked
   * as wrong.
   */
  showError: string
}

export function TelephoneInput({value, validate, showError}: TelephoneInputProps) {
  const {t} = useTranslator()
  const label = t('components.telephoneInput.mobileNumber')
  return (
    <>
      <Text size="xsmall">{label}</Text>
      <PhoneInput
        initialCountry={getCountryCode(currentLanguageTag)}
        value={value}
        onChange={validate}
        accessibilityLabel={`${label} ${accessibilityRoles.TEXTBOX}`}
        error={Boolean(showError)}
      />
      <InputError text={showError} />
    </>
  )
}
