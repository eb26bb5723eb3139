import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import { putResolve, select } from 'typed-redux-saga'
import { selectIsOpenAgain } from 'app/services/forms/formsSlice'
import type { FormKey } from 'app/services/forms/formTitles'
import { changeWorker } from 'app/services/forms/formWorker'
import { isNotFound } from 'app/services/server/classifyError'
import { stringifyError } from 'app/services/server/corvantiaApi'
import { messageTemplatesApi, type TemplateTexts } from './messageTemplatesApi'

const { getMessageTemplate, getMessageTemplates, saveMessageTemplate, updateMessageTemplate } =
  messageTemplatesApi.endpoints

/** Updates a template, or creates one if `templateId` is empty. `key` is that of its form. */
export const saveTemplate = createAction<{ key: FormKey; templateId: string }>(
  'messages/saveTemplate',
)

/** Dispatches a request of RTK Query, which is a thunk, and returns its result. */
function* dispatchRequest(request: unknown) {
  const result: unknown = yield* putResolve(request as UnknownAction)
  return result as { data?: unknown; error?: unknown }
}

function* send(request: unknown) {
  const { data, error } = yield* dispatchRequest(request)
  if (error) throw new Error(stringifyError(error), { cause: error })
  return data
}

export const saveTemplateWorker = changeWorker(
  'saveMessageTemplate',
  ({ payload }: ReturnType<typeof saveTemplate>) => payload.key,
  function* ({ payload: { key, templateId: id } }, rebase) {
    const read = getMessageTemplate.initiate(id, { forceRefetch: true, subscribe: false })
    const { data: loaded = {} } = yield* select(getMessageTemplate.select(id))
    let isStored = id !== ''
    let remote: unknown = loaded
    try {
      if (isStored) remote = yield* send(read)
    } catch (error) {
      // Another device has deleted the template: what the form shows becomes a new one.
      if (!isNotFound(error)) throw error
      isStored = false
    }
    const { name, content } = rebase(remote as TemplateTexts)
    const { data: shown } = yield* select(getMessageTemplates.select())
    const existingIds = shown?.map((template) => template.id)
    yield* send(
      isStored
        ? updateMessageTemplate.initiate({ id, name, content })
        : saveMessageTemplate.initiate({ key, existingIds, name, content }),
    )
    // An error of this refetch doesn't matter: the template is saved.
    if (isStored && (yield* select(selectIsOpenAgain, key))) yield* dispatchRequest(read)
  },
)
