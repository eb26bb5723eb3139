import { localized } from 'app/i18n/localized'
import { selectBoardCollaborators } from 'app/records/boards/boardsSelectors'
import { isValidEmail } from 'app/screens/Auth/authRules'
import type { FormKey } from 'app/services/forms/formTitles'
import { useFormValues } from 'app/services/forms/useForm'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

export type InviteEmailEntry = {
  /** The address exactly as typed. */
  value: string
  isValid: boolean
  alreadyCollaborator: boolean
}

/** What mail programs copy in front of an address, as in `"Last, First" <name@example.com>`. */
const NAME = /"[^"]*"\s*<|(^|[\s,;>])[^@;<>]*</g

export const splitAddresses = (text: string) =>
  text.replace(NAME, ' ').split(/(?:[\s,;<>]|mailto:)+/i)

/** The state of a board's invitation form. All components of the form share it. */
export function useInviteForm(externalId: string) {
  const key: FormKey = `collaborators/${externalId}`
  const stored = {
    emails: [] as InviteEmailEntry[],
    /** The text in the field for the next address. */
    typed: '',
    message: localized('screens.add_collaborators.add_personal_message.default_text'),
  }
  const form = useFormValues(key, stored)
  const { emails } = form.values
  const collaborators = useAppSelector((state) => selectBoardCollaborators(state, externalId))
  const ownEmail = useAppSelector(profilesMeSelector)?.email ?? ''

  const check = (value: string) => {
    // The user is a member as well, even if the members were never loaded, as on a new board.
    const members = [ownEmail, ...collaborators.map(({ email }) => email)]
    const address = value.toLowerCase()
    const alreadyCollaborator = members.some((email) => email.toLowerCase() === address)
    const isValid = isValidEmail(value) && !alreadyCollaborator
    return { value, isValid, alreadyCollaborator }
  }
  /** Adds the addresses in `text`, and empties the field. Returns all that are entered. */
  const enter = (text: string) => {
    if (!text) return emails
    const known = emails.map(({ value }) => value)
    const added = [...new Set(splitAddresses(text))].filter(
      (value) => value && !known.includes(value),
    )
    const entered = [...emails, ...added.map(check)]
    form.updateValues({ emails: entered, typed: '' })
    return entered
  }
  return { key, stored, ...form, enter }
}
