/*
 * Takes the code that was sent to `value`, and lets the user ask for another or submit this one.
 * The parent holds the code, the loading flag and the last error, while typing, resending and
 * confirming go back to it through callbacks. An error code is looked up in a table of translation
 * keys and shown under the field.
 */
import {ERROR_CODES} from '@/core/api/errorCodes'
import {type KeyBelow, useTexts} from '@/core/i18n/t'
import {Button} from '@/ui/Button'
import {Divider} from '@/ui/Divider'
import {FormInput} from '@/ui/FormInput'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {accessibilityRoles} from '@/ui/theme/names'
import {theme} from '@/ui/theme/theme'
import {CODE_INPUT_LENGTH_VALIDATION, type CodeMethod, SMS} from '../../state/verification'

const PLACEHOLDER = '000000'
const digits = {fontSize: metrics.fontSizes.xlarge, letterSpacing: metrics.halfSpacing}

const {verification: codes} = ERROR_CODES.user

/**
 * The keys are API error codes, the values are text keys below this component's scope. A code that
 * is not listed finds undefined, and the field then gets an empty error text.
 */
const ERRORS: Record<string, KeyBelow<'components.verificationModal.confirm'>> = {
  [codes.INVALID_CODE]: 'invalid',
  [codes.BLANK_CODE]: 'blank',
  [ERROR_CODES.GENERIC]: 'generic',
}

interface ConfirmProps {
  /**
   * Chooses the wording only: anything but SMS, undefined included, reads as WhatsApp.
   */
  method?: CodeMethod
  value: string
  loading: boolean
  code: string
  /** The error code of the last refusal. */
  codeError: string
  setCode: (code: string) => void
  resend: () => void
  confirm: () => void
}

/** Asks for the code that has arrived. */
export function Confirm({method, value, loading, code, codeError, setCode, resend, confirm}: ConfirmProps) {
  const t = useTexts('components.verificationModal.confirm', {value})
  // Checks the least length and nothing else, so a longer code or one with letters is left to
  // `confirm`. While it is true the button is disabled and the keyboard's submit key has no
  // handler.
  const isShort = code.length < CODE_INPUT_LENGTH_VALIDATION
  const error = ERRORS[codeError]
  return (
    <>
      <Text role="heading" size="xlarge" weight="medium" paragraph>
        {t('title')}
      </Text>
      <Text paragraph>{t(method === SMS ? 'sms' : 'WhatsApp')}</Text>
      <FormInput
        autoFocus
        label={t('code')}
        placeholder={PLACEHOLDER}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        value={code}
        onChangeText={setCode}
        onSubmitEditing={isShort ? undefined : confirm}
        errorText={error ? t(error) : ''}
        style={digits}
      />
      <Text
        weight="medium"
        hexColor={theme.linkColor}
        accessibilityRole={accessibilityRoles.BUTTON}
        onPress={resend}
        style={{alignSelf: 'flex-start'}}
      >
        {t('resend')}
      </Text>
      <Divider vertical />
      <Button disabled={isShort || loading} onPress={confirm}>
        {t('submit')}
      </Button>
    </>
  )
}
