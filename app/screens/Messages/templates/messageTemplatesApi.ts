import type { BaseQueryApi } from '@reduxjs/toolkit/query'
import {
  corvantiaApi,
  httpBaseQuery,
  type BaseQueryArgs,
  type BaseQueryError,
} from 'app/services/server/corvantiaApi'
import { answered } from 'app/services/server/answered'
import { isGone } from 'app/services/server/readFailure'
import { sendOnce } from 'app/services/server/sendOnce'
import { list, needed, record, text, type Shaped } from 'app/services/values/shape'

const PATH = '/v2/messaging/templates'
const ONE = `${PATH}/:id`

const template = record({ id: needed(text()), name: text(''), preview: text('') })
const texts = record({ name: text(''), content: text('') }, {})

/** A text that a host keeps, as the list shows it. */
export type MessageTemplate = Shaped<typeof template>
export type TemplateTexts = Shaped<typeof texts>

/** Whether a host has a template of just these texts. */
async function isStored({ name, content }: TemplateTexts, api: BaseQueryApi) {
  async function read(args: BaseQueryArgs) {
    const { data, error } = await httpBaseQuery(args, api, { retryCount: 0 })
    if (error) throw error
    return data
  }
  const alike = list(template)(await read({ url: PATH }))?.filter((other) => other.name === name)
  const contents = await Promise.all(
    (alike ?? []).map(async ({ id }) => texts(await read({ url: ONE, params: { id } })).content),
  )
  return contents.includes(content)
}

export const messageTemplatesApi = corvantiaApi.injectEndpoints({
  endpoints: (build) => ({
    getMessageTemplates: build.query<MessageTemplate[], void>({
      query: () => ({ url: PATH }),
      transformResponse: (body) => answered(list(template), body),
      providesTags: ['MessageTemplates'],
      keepUnusedDataFor: 300,
    }),
    getMessageTemplate: build.query<TemplateTexts, string>({
      query: (id) => ({ url: ONE, params: { id } }),
      transformResponse: (body) => answered(texts, body),
      keepUnusedDataFor: 0,
    }),
    saveMessageTemplate: build.mutation<unknown, TemplateTexts>({
      async queryFn(data, api, _options, send) {
        async function save() {
          const answer = await send({ url: PATH, method: 'POST', data })
          if (answer.error) throw answer.error
          return answer
        }
        try {
          await sendOnce(save, () => isStored(data, api), JSON.stringify(data))
          return { data: null }
        } catch (error) {
          return { error: error as BaseQueryError }
        }
      },
      invalidatesTags: ['MessageTemplates'],
    }),
    updateMessageTemplate: build.mutation<unknown, TemplateTexts & { id: string }>({
      query: ({ id, ...data }) => ({ url: ONE, method: 'PUT', params: { id }, data }),
      invalidatesTags: ['MessageTemplates'],
    }),
    deleteMessageTemplate: build.mutation<unknown, string>({
      async queryFn(id, _api, _options, send) {
        const answer = await send({ url: ONE, method: 'DELETE', params: { id } })
        // What is gone already was deleted by a try whose answer was lost, or on another device.
        return isGone(answer.error) ? { data: null } : answer
      },
      invalidatesTags: ['MessageTemplates'],
    }),
  }),
})
