import { localized } from 'app/i18n/localized'

const VALID_EMAIL_PATTERN =
  /^[^\s@,;<>()"]+@[^\s@,;<>()".]+(\.[^\s@,;<>()".]+)*\.[^\s\d@,;<>()".]{2,}$/

/** At least 8 characters, one of them a digit. */
const VALID_PASSWORD_PATTERN = /^(?=.*\d).{8,}$/

export const isValidEmail = (text?: string) => Boolean(text) && VALID_EMAIL_PATTERN.test(text ?? '')

const isValidPassword = (text?: string) => Boolean(text) && VALID_PASSWORD_PATTERN.test(text ?? '')

/** The error message for a new password; empty if it is valid. */
export function getPasswordProblem(text: string) {
  if (isValidPassword(text)) return ''
  const problem = text ? 'invalid_password_error' : 'empty_password_error'
  return localized(`account.sign_up.password_input.${problem}`)
}
