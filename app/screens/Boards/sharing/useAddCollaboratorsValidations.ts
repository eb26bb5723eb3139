/*
 * Turns the shared state of the invitation form into error texts and one flag for the button. An
 * empty string means no error.
 */
import { localized } from 'app/i18n/localized'
import { isValidEmail } from 'app/screens/Auth/authRules'
import { splitAddresses, useInviteForm, type InviteEmailEntry } from './useInviteForm'

const MAX_EMAILS = 25
const MIN_MESSAGE = 15
export const MAX_MESSAGE = 1000

/** @internal */
export function getInviteMessageError({ length }: string) {
  const error = 'screens.add_collaborators.add_personal_message.error_message'
  if (!length) return localized(`${error}.empty`)
  if (length < MIN_MESSAGE) return localized(`${error}.min_length`)
  return length > MAX_MESSAGE ? localized(`${error}.max_length`) : ''
}

export function getEmailsError(emails: InviteEmailEntry[]) {
  const error = 'screens.add_collaborators.add_emails.error_message'
  const invalid = emails.filter(({ isValid }) => !isValid)
  // The limit comes first: 26 entries report it even if some are invalid.
  if (emails.length > MAX_EMAILS) return localized(`${error}.max_length`)
  // This text is for a single rejected entry that is a member. Two rejected members get the
  // general message.
  if (invalid.length === 1 && invalid[0].alreadyCollaborator) {
    return localized(`${error}.already_added`)
  }
  return invalid.length ? localized(`${error}.invalid_emails`) : ''
}

/** The validation errors of the invitation form. */
export function useAddCollaboratorsValidations(externalId: string) {
  const { emails, typed, message } = useInviteForm(externalId).values
  // The one that is being typed counts as soon as it is an address.
  const hasAddress = emails.length > 0 || splitAddresses(typed).some(isValidEmail)
  const emailsError = getEmailsError(emails)
  const inviteMessageError = getInviteMessageError(message)
  return {
    isInviteFormValid: hasAddress && !emailsError && !inviteMessageError,
    emailsError,
    inviteMessageError,
  }
}
