import { corvantiaApi } from 'app/services/server/corvantiaApi'
import { answered, list, needed, record, text, type Shaped } from 'app/services/values/shape'

const PATH = '/v2/messaging/templates'
const ONE = `${PATH}/:id`

const template = record({ id: needed(text()), name: text(''), preview: text('') })
const texts = record({ name: text(''), content: text('') }, {})

/** A text that a host keeps, as the list shows it. */
export type MessageTemplate = Shaped<typeof template>
export type TemplateTexts = Shaped<typeof texts>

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
      query: (data) => ({ url: PATH, method: 'POST', data }),
      invalidatesTags: ['MessageTemplates'],
    }),
    updateMessageTemplate: build.mutation<unknown, TemplateTexts & { id: string }>({
      query: ({ id, ...data }) => ({ url: ONE, method: 'PUT', params: { id }, data }),
      invalidatesTags: ['MessageTemplates'],
    }),
    deleteMessageTemplate: build.mutation<unknown, string>({
      query: (id) => ({ url: ONE, method: 'DELETE', params: { id } }),
      invalidatesTags: ['MessageTemplates'],
    }),
  }),
})
