/*
 * Combines the stored template, the form's state and the save action into what the form screen
 * needs. The query supplies the initial values, `useForm` holds the edits under `key`, and the
 * worker behind `saveTemplate` finds them by that same key.
 */
import { useDispatch } from 'react-redux'
import type { FormKey } from 'app/services/forms/formTitles'
import { useForm } from 'app/services/forms/useForm'
import { useNewKey } from 'app/services/forms/useNewKey'
import { messageTemplatesApi } from './messageTemplatesApi'
import { saveTemplate } from './saveTemplateWorker'

export const MAX_CHARACTERS = 20_000

/** The form of a new or an existing template. */
export function useMessageTemplates(templateId: string) {
  const dispatch = useDispatch()
  const query = messageTemplatesApi.endpoints.getMessageTemplate.useQuery(templateId, {
    skip: !templateId,
  })
  // The defaults come first, so both fields are strings even before the query has data.
  const stored = { name: '', content: '', ...query.data }
  const newKey = useNewKey('messageTemplate', '')
  const key: FormKey = templateId ? `messageTemplate/${templateId}` : newKey
  const form = useForm(key, stored)

  const { name, content } = form.values
  const isTooLong = content.length > MAX_CHARACTERS
  const isLoaded = !templateId || Boolean(query.data)
  return {
    name,
    content,
    isTooLong,
    isLoaded,
    isSaving: form.isSubmitting,
    isSaved: form.isSaved,
    hasLoadFailed: query.isError && !isLoaded,
    // Offered only after a failed load, and thus only with an id: `refetch` throws for a query
    // that was skipped.
    reload: () => void query.refetch(),
    isSaveDisabled: !isLoaded || isTooLong || !content || !name || form.isSubmitting,
    change: form.updateValues,
    // Doesn't wait for the result, which arrives through `isSaving` and `isSaved`.
    save: () => void dispatch(saveTemplate({ key, templateId })),
  }
}
