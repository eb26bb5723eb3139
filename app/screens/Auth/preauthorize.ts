import { reportFailure } from 'app/analytics/reportFailure'
import { localized } from 'app/i18n/localized'
import { convertToBuffer } from 'app/services/converters'
import { AuthProvider } from './authProvider'
import { isValidEmail } from './authRules'
import { checkGrantsRequest } from './grants'

export const encodeEmail = (email?: string | null) =>
  email && isValidEmail(email) ? convertToBuffer(email) : undefined

/** Asks for the grants, and whether there is no account yet. */
async function check(question: Parameters<typeof checkGrantsRequest>[0]) {
  const grants = await checkGrantsRequest(question)
  return { grants, isSignUpAvailable: !Object.values(grants).some(Boolean) }
}

/** The step's failure is reported under its own name, and then again by the worker. */
const step =
  <Args extends unknown[], Result>(name: string, run: (...args: Args) => Promise<Result>) =>
  (...args: Args) =>
    run(...args).catch((error: unknown) => {
      reportFailure(name, error)
      throw error
    })

export const preauthorizeWithCorvantia = step(
  'preauthorizeWithCorvantia',
  async (email: { value: string; isValid: boolean }) => {
    if (!email.isValid) {
      throw new Error(localized('sign_up.auth.exceptions.incorrect_email_address'))
    }
    return check({ method: AuthProvider.Email, username: encodeEmail(email.value) })
  },
)
