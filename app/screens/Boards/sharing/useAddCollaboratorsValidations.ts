import { localized } from 'app/i18n/localized'
import { useInviteForm, type InviteEmailEntry } from './useInviteForm'

const MOST_EMAILS = 25
const SHORTEST_MESSAGE = 15
export const LONGEST_MESSAGE = 1000

/** @internal */
export function getInviteMessageError({ length }: string) {
  const error = 'screens.add_collaborators.add_personal_message.error_message'
  if (!length) return localized(`${error}.empty`)
  if (length < SHORTEST_MESSAGE) return localized(`${error}.min_length`)
  return length > LONGEST_MESSAGE ? localized(`${error}.max_length`) : ''
}

/** @internal */
export function getEmailsError(emails: InviteEmailEntry[]) {
  const error = 'screens.add_collaborators.add_emails.error_message'
  const invalid = emails.filter(({ isValid }) => !isValid)
  if (emails.length > MOST_EMAILS) return localized(`${error}.max_length`)
  if (invalid.length === 1 && invalid[0].alreadyCollaborator) {
    return localized(`${error}.already_added`)
  }
  return invalid.length ? localized(`${error}.invalid_emails`) : ''
}

/** What keeps the invitations from being sent. */
export function useAddCollaboratorsValidations(externalId: string) {
  const { emails, message } = useInviteForm(externalId).words
  const emailsError = getEmailsError(emails)
  const inviteMessageError = getInviteMessageError(message)
  return {
    isInviteFormValid: emails.length > 0 && !emailsError && !inviteMessageError,
    emailsError,
    inviteMessageError,
  }
}
