/*
 * Sends the requests for inbox pages, messages, the unread count and inquiries. The two standalone
 * functions name their endpoint through a shared table and pass through `requireResponse`, while
 * the methods of the object call one client with literal paths. Replies that carry data are parsed
 * on the way back, except after sending a message or marking one as read: those two results go to
 * the caller without a schema.
 */
import { array, number, object } from 'app/basics/schema'
import { bookingQuote } from 'app/records/prices/bookingInformation'
import { apiClients } from 'app/services/server/apiClients'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow } from 'app/services/server/parseOrThrow'
import { parseResponse } from 'app/services/server/parseResponse'
import { path } from 'app/services/server/path'
import { getRequest, postRequest } from 'app/services/server/request'
import { requireResponse } from 'app/services/server/requireResponse'
import { legacyThread } from './legacyThread'
import { combinePostMessageData, type InquiryBody } from './messagePayloads'

const api = apiClients.corvantiaAuthApi

/** The bookings are parsed later, in chunks: an inbox may be long. */
const threadsPage = object({
  bookings: array((value) => value ?? undefined, []),
  total_count: number(),
})
const unreadCount = object({ thread_count: number(0) })

export const fetchThreadsRequest = (q: string, limit: number, offset: number, isPolled = false) =>
  requireResponse(
    'fetchThreadsRequest',
    getRequest({
      endpoint: Endpoints.Threads,
      query: { q, limit, offset },
      options: { isPolled },
    }),
    (response) => parseOrThrow(threadsPage, response),
  )

/**
 * Callers pass the booking, thread and text; the body is built here, so the parameter type follows
 * `combinePostMessageData`.
 */
export const postMessageRequest = (message: Parameters<typeof combinePostMessageData>[0]) =>
  requireResponse(
    'postMessageRequest',
    postRequest({ endpoint: Endpoints.PostMessage, data: combinePostMessageData(message) }),
    (response) => response,
  )

/**
 * A quote without a price becomes null, not undefined. The pricing worker puts an empty object in
 * its place.
 */
const parseInquiryPrice = (response: unknown) => bookingQuote(response) ?? null
/**
 * Both the inquiry and its quote start from this path, so a change here moves the two together.
 */
const INQUIRY = '/v1/contracts/inquiry/guest'

export const inquiryMessagesApi = {
  fetchMessageApi: (bookingId: string) =>
    parseResponse(
      legacyThread,
      api.get(path`/v1/bundles/bookings-inbox/${bookingId}/thread`, { isPolled: true }),
    ),
  fetchUnreadCountApi: (ssoId: string) =>
    parseResponse(
      unreadCount,
      api.get('/v1/messages/user/threads/count', {
        params: { is_read: false, to: ssoId },
        isPolled: true,
      }),
    ),
  markThreadAsReadApi: (messageId: string) =>
    api.put('/v1/message/update', undefined, { params: { id: messageId, is_read: true } }),
  /** With `quote` the server only returns the price. */
  postInquiryApi: (body: InquiryBody, quote = false) =>
    quote
      ? parseResponse(parseInquiryPrice, api.post(`${INQUIRY}/quote`, body))
      : parseResponse(bookingQuote, api.post(INQUIRY, body)),
}
