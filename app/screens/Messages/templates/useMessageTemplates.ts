import { useState } from 'react'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { useIsSessionOpen } from 'app/screens/Auth/useIsSessionOpen'
import { reportServerFailure } from 'app/services/server/reportServerFailure'
import { messageTemplatesApi, type TemplateTexts } from './messageTemplatesApi'

export const MOST_LETTERS = 20_000

const { endpoints } = messageTemplatesApi

/** What the user changed; the rest is as the server has it. */
type Changes = Partial<TemplateTexts>

/** The texts of a template that is made or changed, and its sending. */
export function useMessageTemplates(templateId: string, onSaved: () => void) {
  const kept = endpoints.getMessageTemplate.useQuery(templateId, { skip: !templateId })
  const [saveTemplate, saving] = endpoints.saveMessageTemplate.useMutation()
  const [updateTemplate, updating] = endpoints.updateMessageTemplate.useMutation()
  const [changes, setChanges] = useState<Changes>({})
  const isSessionOpen = useIsSessionOpen()

  const { name = '', content = '' } = { ...kept.data, ...changes }
  const isTooLong = content.length > MOST_LETTERS
  const isSaving = saving.isLoading || updating.isLoading
  const isLoaded = !templateId || Boolean(kept.data)

  return {
    name,
    content,
    isTooLong,
    isLoaded,
    hasLoadFailed: kept.isError && !isLoaded,
    reload: () => void kept.refetch(),
    isSaveDisabled: !isLoaded || isTooLong || !content || !name || isSaving,
    change: (change: Changes) => setChanges({ ...changes, ...change }),
    async save() {
      try {
        const texts = { name, content }
        await (
          templateId ? updateTemplate({ id: templateId, ...texts }) : saveTemplate(texts)
        ).unwrap()
        onSaved()
      } catch (error) {
        reportServerFailure('saveMessageTemplate', error)
        if (isSessionOpen()) {
          tellFailure()
        }
      }
    },
  }
}
