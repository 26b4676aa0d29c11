import {ERROR_CODES, SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import {CLIENT_ERROR} from '@/core/api/errors'
import {type TextKey, t} from '@/core/i18n/t'

/** What the login and sign-up screens ask for: an e-mailed link or a password. */
export const LoginType = {TOKEN: 'TOKEN', PASSWORD: 'PASSWORD'} as const
export type LoginType = (typeof LoginType)[keyof typeof LoginType]

/** One field of a form. `error` is the text shown under it. */
export interface Field<Value = string | null> {
  value: Value
  error: string | null
}

/** Why a form was refused: by the checks below, or by the service in the same words. */
export interface Rejection {
  type: string
  reason?: readonly string[]
}

const STRIP_WHITESPACE = /\s/g
/** Addresses of the service's own tests, which no mail reaches. */
const BAD_ENDING = '@tavo.local'
const REGEX =
  /^(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})$/i

export function isValidEmail(value: string | null = ''): boolean {
  const address = String(value ?? '').replace(STRIP_WHITESPACE, '')
  return !address.toLowerCase().endsWith(BAD_ENDING) && REGEX.test(address)
}

const {email, firstName, lastName, password, signup} = SERVER_ERROR_MESSAGES

const isFilled = (value: string | null) => Boolean(value)

const CHECKS = [
  {field: 'email', passes: isValidEmail, reason: email.INVALID},
  {field: 'password', passes: isFilled, reason: password.BLANK},
  {field: 'firstName', passes: isFilled, reason: firstName.BLANK},
  {field: 'lastName', passes: isFilled, reason: lastName.BLANK},
] as const

export type UserFields = Partial<Record<(typeof CHECKS)[number]['field'], string | null>>

/** Why these fields would be refused; a field that is absent is not checked. */
export const validateUserFields = (fields: UserFields): string[] =>
  CHECKS.filter(({field, passes}) => fields[field] !== undefined && !passes(fields[field])).map(({reason}) => reason)

/** Rejects fields that the service would refuse anyway. */
export function assertValid(fields: UserFields) {
  const reason = validateUserFields(fields)
  if (reason.length > 0) throw {type: CLIENT_ERROR, reason} satisfies Rejection
}

const FIELD_ERRORS: Record<string, readonly [field: keyof UserFields, text: TextKey]> = {
  [email.BLANK]: ['email', 'global.error.email.blank'],
  [signup.DOMAIN_NOT_FOUND]: ['email', 'global.error.email.invalid'],
  [signup.EMAIL_SMTP_ERROR]: ['email', 'global.error.email.invalid'],
  [email.INVALID]: ['email', 'global.error.email.invalid'],
  [email.NOT_VALID]: ['email', 'global.error.email.invalid'],
  [email.BAD]: ['email', 'global.error.email.invalid'],
  [email.NOT_FOUND]: ['email', 'global.error.email.notFound'],
  [email.TAKEN]: ['email', 'global.error.email.taken'],
  [firstName.BLANK]: ['firstName', 'global.error.firstName.blank'],
  [lastName.BLANK]: ['lastName', 'global.error.lastName.blank'],
  [password.BLANK]: ['password', 'global.error.password.notValid'],
  [password.TOO_SHORT]: ['password', 'global.error.password.notValid'],
}

/** The form with the reasons of a rejection under the fields that they are about. */
export function mapAccountErrors<Form extends object>(failure: unknown, form: Form): Form {
  const {type, reason = []} = (failure ?? {}) as Partial<Rejection>
  const result = {...form} as Record<string, unknown>
  if (type !== CLIENT_ERROR) return result as Form
  for (const text of reason) {
    const [field, key] = FIELD_ERRORS[text] ?? []
    if (field && key) result[field] = {...(result[field] as object), error: t(key)}
  }
  return result as Form
}

/** What a form says above its button about the last failure. Only null is no failure. */
export function mapServerAccountErrors(failure: unknown): string | null {
  if (failure === null) return null
  if (failure === ERROR_CODES.OFFLINE) return t('global.error.offline')
  if (failure === SERVER_ERROR_MESSAGES.login.INVALID_CREDENTIALS) return t('global.error.invalidCredentials')
  return t('global.error.tryAgain')
}
