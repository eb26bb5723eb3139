import { localized } from 'app/i18n/localized'
import type { FormKey } from 'app/services/forms/formTitles'
import { useFormValues } from 'app/services/forms/useForm'

export type InviteEmailEntry = {
  /** The address exactly as typed. */
  value: string
  isValid: boolean
  alreadyCollaborator: boolean
}

/** The state of a board's invitation form. All components of the form share it. */
export function useInviteForm(externalId: string) {
  const key: FormKey = `collaborators/${externalId}`
  const stored = {
    emails: [] as InviteEmailEntry[],
    message: localized('screens.add_collaborators.add_personal_message.default_text'),
  }
  return { key, stored, ...useFormValues(key, stored) }
}
