const VALID_EMAIL_PATTERN =
  /^[^\s@,;<>()"]+@[^\s@,;<>()".]+(\.[^\s@,;<>()".]+)*\.[^\s\d@,;<>()".]{2,}$/

/** At least 8 characters, one of them a digit. */
const VALID_PASSWORD_PATTERN = /^(?=.*\d).{8,}$/

export const isValidEmail = (text?: string) => Boolean(text) && VALID_EMAIL_PATTERN.test(text ?? '')

export const isValidPassword = (text?: string) =>
  Boolean(text) && VALID_PASSWORD_PATTERN.test(text ?? '')
