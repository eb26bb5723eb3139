import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import { putResolve } from 'typed-redux-saga'
import { tellFailure } from 'app/components/toasts/tellFailure'
import { formWorker } from 'app/services/forms/formWorker'
import { stringifyError } from 'app/services/server/corvantiaApi'
import { messageTemplatesApi, type TemplateTexts } from './messageTemplatesApi'

const { saveMessageTemplate, updateMessageTemplate } = messageTemplatesApi.endpoints

/** Changes a template, or makes one where none is named. */
export const saveTemplate = createAction<TemplateTexts & { templateId: string }>(
  'messages/saveTemplate',
)

export const saveTemplateWorker = formWorker(
  'saveMessageTemplate',
  ({ payload }: ReturnType<typeof saveTemplate>) => `messageTemplate/${payload.templateId}`,
  function* ({ payload: { templateId, ...texts } }) {
    const sending = templateId
      ? updateMessageTemplate.initiate({ id: templateId, ...texts })
      : saveMessageTemplate.initiate(texts)
    // The store runs this function and answers with the result of the sending.
    const answer: unknown = yield* putResolve(sending as unknown as UnknownAction)
    const { error } = answer as { error?: unknown }
    if (error) throw new Error(stringifyError(error))
  },
  (_message, _action, isOpen) => void (isOpen && tellFailure()),
)
