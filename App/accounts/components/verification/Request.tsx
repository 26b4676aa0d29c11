/*
 * Asks for a phone number and sends off the request for a code. TelephoneInput reports what is
 * typed through validatePhone, and the parent answers with isPhoneValid and phoneError. Pressing a
 * button calls `request` with that button's method.
 */
import {useTexts} from '@/core/i18n/t'
import type {PhoneNumber} from '@/platform/phoneNumbers'
import {Button, variant} from '@/ui/Button'
import {Divider} from '@/ui/Divider'
import {Text} from '@/ui/Text'
import {type CodeMethod, SMS, WHATSAPP} from '../../state/verification'
import {TelephoneInput} from './TelephoneInput'

interface RequestProps {
  /** The only way to send the code; without it the user chooses one. */
  filter?: CodeMethod
  value: string
  loading: boolean
  isPhoneValid: boolean
  phoneError: string
  validatePhone: (number: PhoneNumber) => void
  request: (method: CodeMethod) => void
}

/**
 * Names the group of texts for each method: SMS reads 'sms.subtitle', and no filter reads
 * 'generic.subtitle'.
 */
const SUBTITLES = {[SMS]: 'sms', [WHATSAPP]: 'WhatsApp'} as const

/** Asks for the number, and by which way the code is to come. */
export function Request({filter, value, loading, ...step}: RequestProps) {
  const {isPhoneValid, phoneError, validatePhone, request} = step
  const t = useTexts('components.verificationModal.request')
  // Holds for both buttons, so a running request by one method also blocks the other.
  const isDisabled = !isPhoneValid || loading
  // A button is left out when the filter names the other method, so SMS as the filter drops the
  // WhatsApp button and its terms. The SMS button is secondary only next to a WhatsApp button that
  // can be pressed; alone or disabled it is primary.
  return (
    <>
      <Text role="heading" size="xlarge" weight="medium" paragraph>
        {t('title')}
      </Text>
      <Text paragraph>{t(`${filter ? SUBTITLES[filter] : 'generic'}.subtitle`)}</Text>
      <TelephoneInput value={value} validate={validatePhone} showError={phoneError} />
      <Divider vertical />
      {filter !== SMS && (
        <Button disabled={isDisabled} onPress={() => request(WHATSAPP)}>
          {t('getWhatsAppCode')}
        </Button>
      )}
      {!filter && <Divider vertical />}
      {filter !== WHATSAPP && (
        <Button
          variant={filter || isDisabled ? variant.PRIMARY : variant.SECONDARY}
          disabled={isDisabled}
          onPress={() => request(SMS)}
        >
          {t('getCode')}
        </Button>
      )}
      {filter !== SMS && (
        <Text size="small" color="darkGrey" align="center" first>
          {t('WhatsAppTerms')}
        </Text>
      )}
    </>
  )
}
