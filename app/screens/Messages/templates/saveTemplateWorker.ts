import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import { putResolve, select } from 'typed-redux-saga'
import { selectIsOpenAgain } from 'app/services/forms/formsSlice'
import type { FormKey } from 'app/services/forms/formTitles'
import { changeWorker } from 'app/services/forms/formWorker'
import { stringifyError } from 'app/services/server/corvantiaApi'
import { messageTemplatesApi, type TemplateTexts } from './messageTemplatesApi'

const { getMessageTemplate, getMessageTemplates, saveMessageTemplate, updateMessageTemplate } =
  messageTemplatesApi.endpoints

/** Changes a template, or makes one where none is named. The key is that of its form. */
export const saveTemplate = createAction<{ key: FormKey; templateId: string }>(
  'messages/saveTemplate',
)

/** The store runs the function that sends a request, and answers with its result. */
function* ask(request: unknown) {
  const answer: unknown = yield* putResolve(request as UnknownAction)
  return answer as { data?: unknown; error?: unknown }
}

function* send(request: unknown) {
  const { data, error } = yield* ask(request)
  if (error) throw new Error(stringifyError(error), { cause: error })
  return data
}

export const saveTemplateWorker = changeWorker(
  'saveMessageTemplate',
  ({ payload }: ReturnType<typeof saveTemplate>) => payload.key,
  function* ({ payload: { key, templateId: id } }, rebase) {
    const read = getMessageTemplate.initiate(id, { forceRefetch: true, subscribe: false })
    const now = id ? yield* send(read) : {}
    const texts = rebase(now as TemplateTexts)
    const { data: shown } = yield* select(getMessageTemplates.select())
    const held = shown?.map((template) => template.id)
    yield* send(
      id
        ? updateMessageTemplate.initiate({ id, ...texts })
        : saveMessageTemplate.initiate({ key, held, ...texts }),
    )
    // Whatever becomes of this reading, the template is stored.
    if (id && (yield* select(selectIsOpenAgain, key))) yield* ask(read)
  },
)
