/*
 * Holds the state of a two-step dialog: a number is entered and a code requested, then the code is
 * confirmed. The store supplies the opening step and number, and later changes to them are copied
 * into local state. Requests, resends and confirmations share one lock, so none can overlap
 * another. Refusals end in an alert, at the number field or at the code field, depending on what
 * was asked and which code came back.
 */
import {useEffect, useRef, useState} from 'react'
import {shallowEqual, useStore} from 'react-redux'
import {ERROR_CODES} from '@/core/api/errorCodes'
import {links} from '@/core/config/links'
import {useTexts, useTranslator} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {RootState} from '@/core/store/types'
import {tellFailure} from '@/core/tellFailure'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {alert} from '@/platform/alert'
import type {PhoneNumber} from '@/platform/phoneNumbers'
import {
  type CodeMethod,
  codeIn,
  getOpeningState,
  isAwaitingCode,
  requestCode,
  type Step,
  sendCode,
  showVerificationResendBanner,
  steps,
} from './verification'

const log = logger('app:components:sms-verification-modal')

const {verification: codes, BLOCKED} = ERROR_CODES.user

/**
 * `undefined` is part of the element type only so that a number without a known type can be looked
 * up; it isn't in the list, so such a number is refused.
 */
const ACCEPTED_TYPES: readonly (string | undefined)[] = ['MOBILE', 'FIXED_LINE_OR_MOBILE', 'FIXED_LINE']

/** Refusals that are told in an alert, by the group of their texts. */
const ALERTS: Record<string, 'sendingFailed' | 'resend.tooSoon' | 'numberAlreadyUsed' | 'blocked'> = {
  [codes.SMS_SENDING_FAILED]: 'sendingFailed',
  [codes.TOO_SOON]: 'resend.tooSoon',
  [codes.NUMBER_ALREADY_USED]: 'numberAlreadyUsed',
  [BLOCKED]: 'blocked',
}

/** Says why no code was sent. */
function useRefusalAlert() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const text = useTexts('components.verificationModal', {email: t('global.email.contact')})
  return (code: string) => {
    const group = ALERTS[code]
    // A code without texts of its own gets the general failure message.
    if (!group) return tellFailure()
    const contact = () => dispatch(redirectToExternalUrl(links.SEND_BLOCKED_SMS_EMAIL))
    const buttons = [
      {text: text('blocked.ok'), style: 'cancel' as const},
      {text: text('blocked.contact'), onPress: contact},
    ]
    // Only a blocked user gets the extra button for writing to support; the others get the default
    // buttons.
    alert(text(`${group}.title`), text(`${group}.description`), code === BLOCKED ? buttons : undefined)
  }
}

/** One request at a time: a press that comes while one runs is ignored. */
function useTurns() {
  // The ref locks at once, whereas `loading` changes only with the next render, so two quick
  // presses would both pass a check of the state.
  const isRunning = useRef(false)
  const [loading, setLoading] = useState(false)
  async function run(request: () => Promise<unknown>, onRefusal: (code: string) => void) {
    if (isRunning.current) return
    isRunning.current = true
    setLoading(true)
    try {
      await request()
    } catch (code) {
      log('Refused:', code)
      // Requests are expected to throw plain code strings, which the handlers compare with
      // `ERROR_CODES`. The refusal ends here, so callers of `run` needn't catch it.
      onRefusal(String(code))
    } finally {
      isRunning.current = false
      setLoading(false)
    }
  }
  return {isRunning, loading, run}
}

/** The two steps in which people prove that a phone number is theirs. */
export function usePhoneVerification(filter?: CodeMethod) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const showRefusal = useRefusalAlert()
  const {isRunning, loading, run} = useTurns()
  const {getState} = useStore<RootState>()
  // Compared field by field, so a new object with the same step and number causes no render.
  const opening = useSelector((state) => getOpeningState(state, filter), shallowEqual)
  const [step, setStep] = useState<Step>(opening.step)
  const [value, setValue] = useState(opening.value)
  const [method, setMethod] = useState(filter)
  const [isPhoneValid, setIsPhoneValid] = useState(false)
  const [phoneError, setPhoneError] = useState('')
  const [code, setCode] = useState('')
  const [codeError, setCodeError] = useState('')

  useEffect(() => {
    // A request that runs decides itself what follows.
    if (!isRunning.current) setStep(opening.step)
  }, [opening.step, isRunning])
  // A number that changes in the store replaces the one being typed.
  useEffect(() => setValue(opening.value), [opening.value])

  const invalidNumber = t('components.telephoneInput.invalidMobileNumber')

  function validatePhone(number: PhoneNumber) {
    // A valid number of a type not listed, say a pager, empties `value` and shows the error. A
    // number still incomplete empties `value` too but shows no error, so nobody is corrected while
    // typing.
    const isAccepted = ACCEPTED_TYPES.includes(number.type)
    setIsPhoneValid(number.valid && isAccepted)
    setValue(number.valid && isAccepted ? number.value : '')
    setPhoneError(number.valid && !isAccepted ? invalidNumber : '')
  }

  // The method is kept along with the step because resending and confirming both use it later.
  function askForCode(by: CodeMethod) {
    setMethod(by)
    setStep(steps.CONFIRM)
  }
  const request = (by: CodeMethod) =>
    run(
      async () => {
        // Must finish first: when it throws, the step stays where it is and the refusal handler
        // decides.
        await dispatch(requestCode(by, value))
        askForCode(by)
      },
      (refusal) => {
        // The last code is still good: it was only this screen that the user had left.
        if (refusal === codes.TOO_SOON && isAwaitingCode(getState(), by, value)) return askForCode(by)
        // Only an invalid recipient gets past this line; it is shown at the number field instead
        // of in an alert.
        if (refusal !== codes.INVALID_RECIPIENT) return showRefusal(refusal)
        setMethod(by)
        setPhoneError(invalidNumber)
      },
    )

  const resend = () =>
    run(async () => {
      await dispatch(requestCode(method as CodeMethod, value))
      // Reached only when the new code was requested; a refusal skips the banner and opens an
      // alert.
      await dispatch(showVerificationResendBanner(value))
    }, showRefusal)

  // The refusal code goes straight into `codeError`, so it is shown with the code and not in an
  // alert.
  const confirm = () => run(() => dispatch(sendCode(method as CodeMethod, value, code)), setCodeError)

  return {
    step,
    value,
    method,
    loading,
    // Going back changes only the step; number and method are kept.
    goToRequest: () => setStep(steps.REQUEST),
    requestStep: {isPhoneValid, phoneError, validatePhone, request},
    confirmStep: {code, codeError, setCode: (text: string) => setCode(codeIn(text)), resend, confirm},
  }
}
