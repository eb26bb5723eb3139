import { useDispatch } from 'react-redux'
import type { FormKey } from 'app/services/forms/formTitles'
import { useForm } from 'app/services/forms/useForm'
import { useNewKey } from 'app/services/forms/useNewKey'
import { messageTemplatesApi } from './messageTemplatesApi'
import { saveTemplate } from './saveTemplateWorker'

export const MAX_LETTERS = 20_000

/** The texts of a template that is made or changed, and its sending. */
export function useMessageTemplates(templateId: string) {
  const dispatch = useDispatch()
  const kept = messageTemplatesApi.endpoints.getMessageTemplate.useQuery(templateId, {
    skip: !templateId,
  })
  const stored = { name: '', content: '', ...kept.data }
  const newKey = useNewKey('messageTemplate', '')
  const key: FormKey = templateId ? `messageTemplate/${templateId}` : newKey
  const form = useForm(key, stored)

  const { name, content } = form.values
  const isTooLong = content.length > MAX_LETTERS
  const isLoaded = !templateId || Boolean(kept.data)
  return {
    name,
    content,
    isTooLong,
    isLoaded,
    isSaving: form.isSubmitting,
    isSaved: form.isSaved,
    hasLoadFailed: kept.isError && !isLoaded,
    reload: () => void kept.refetch(),
    isSaveDisabled: !isLoaded || isTooLong || !content || !name || form.isSubmitting,
    change: form.updateValues,
    save: () => void dispatch(saveTemplate({ key, templateId })),
  }
}
