/*
 * Adds the requests for message templates to the shared `corvantiaApi`. Responses of reads pass a
 * schema in `parseOrThrow`: the list yields previews, a single read yields the name and full
 * content. Creating goes through `addOnce`, which is given the means to post, to fetch what exists
 * and to overwrite it, whereas updating is a plain PUT. The mutations invalidate the list but not
 * a single template, which provides no tag.
 */
import { array, required, object, string, type Infer } from 'app/basics/schema'
import type { FormKey } from 'app/services/forms/formTitles'
import { addOnce } from 'app/services/server/addOnce'
import { isNotFound } from 'app/services/server/classifyError'
import {
  corvantiaApi,
  type BaseQueryArgs,
  type BaseQueryError,
} from 'app/services/server/corvantiaApi'
import { parseOrThrow } from 'app/services/server/parseOrThrow'

const PATH = '/v2/messaging/templates'
const ITEM_PATH = `${PATH}/:id`

const template = object({ id: required(string()), name: string(''), preview: string('') })
const texts = object({ name: string(''), content: string('') }, {})

/** A host's message template, as the list shows it. */
export type MessageTemplate = Infer<typeof template>
export type TemplateTexts = Infer<typeof texts>

export const messageTemplatesApi = corvantiaApi.injectEndpoints({
  endpoints: (build) => ({
    getMessageTemplates: build.query<MessageTemplate[], void>({
      query: () => ({ url: PATH }),
      transformResponse: (body) => parseOrThrow(array(template), body),
      providesTags: ['MessageTemplates'],
      keepUnusedDataFor: 300,
    }),
    getMessageTemplate: build.query<TemplateTexts, string>({
      // With `keepUnusedDataFor: 0` the full texts are dropped once nothing uses them, so
      // reopening a template loads it anew. The list stays cached for 300 seconds.
      query: (id) => ({ url: ITEM_PATH, params: { id } }),
      transformResponse: (body) => parseOrThrow(texts, body),
      keepUnusedDataFor: 0,
    }),
    saveMessageTemplate: build.mutation<
      unknown,
      TemplateTexts & { key: FormKey; existingIds?: string[] }
    >({
      // Taking out `key` and `existingIds` leaves just the name and content in `data`, which is
      // sent as the body.
      async queryFn({ key, existingIds, ...data }, _api, _options, baseQuery) {
        // `baseQuery` returns its errors, while the callbacks of `addOnce` signal failure by
        // throwing. The `catch` below turns the thrown error back into the `{ error }` that RTK
        // Query expects from a `queryFn`.
        async function send(args: BaseQueryArgs) {
          const { data, error } = await baseQuery(args)
          if (error) throw error
          return data
        }
        const save = () =>
          addOnce(key, data, {
            send: () => send({ url: PATH, method: 'POST', data }),
            // The list has only a preview of each text, of unknown length: `content` can't be compared.
            fetchExisting: async () => parseOrThrow(array(template), await send({ url: PATH })),
            change: ({ id }) => send({ url: ITEM_PATH, method: 'PUT', params: { id }, data }),
            existingIds,
          })
        try {
          return { data: await save() }
        } catch (error) {
          return { error: error as BaseQueryError }
        }
      },
      invalidatesTags: ['MessageTemplates'],
    }),
    updateMessageTemplate: build.mutation<unknown, TemplateTexts & { id: string }>({
      // The id goes into the path and stays out of the body.
      query: ({ id, ...data }) => ({ url: ITEM_PATH, method: 'PUT', params: { id }, data }),
      invalidatesTags: ['MessageTemplates'],
    }),
    deleteMessageTemplate: build.mutation<unknown, string>({
      async queryFn(id, _api, _options, baseQuery) {
        const result = await baseQuery({ url: ITEM_PATH, method: 'DELETE', params: { id } })
        // Idempotent delete: not found means deleted by an attempt whose response was lost, or on another device.
        return isNotFound(result.error) ? { data: null } : result
      },
      invalidatesTags: ['MessageTemplates'],
    }),
  }),
})
