import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import { putResolve } from 'typed-redux-saga'
import type { FormKey } from 'app/services/forms/formTitles'
import { formWorker } from 'app/services/forms/formWorker'
import { stringifyError } from 'app/services/server/corvantiaApi'
import { messageTemplatesApi, type TemplateTexts } from './messageTemplatesApi'

const { saveMessageTemplate, updateMessageTemplate } = messageTemplatesApi.endpoints

/** Changes a template, or makes one where none is named. The key is that of its form. */
export const saveTemplate = createAction<TemplateTexts & { key: FormKey; templateId: string }>(
  'messages/saveTemplate',
)

export const saveTemplateWorker = formWorker(
  'saveMessageTemplate',
  ({ payload }: ReturnType<typeof saveTemplate>) => payload.key,
  function* ({ payload: { key, templateId: id, name, content } }) {
    const sending = id
      ? updateMessageTemplate.initiate({ id, name, content })
      : saveMessageTemplate.initiate({ key, name, content })
    // The store runs this function and answers with the result of the sending.
    const answer: unknown = yield* putResolve(sending as unknown as UnknownAction)
    const { error } = answer as { error?: unknown }
    if (error) throw new Error(stringifyError(error))
  },
)
