import type { BookingBundle } from 'app/screens/Bookings/bookingBundle'
import type { BookingInformation } from 'app/screens/NewBooking/bookingInformation'
import { apiClients } from 'app/services/server/apiClients'
import { Endpoints } from 'app/services/server/endpoints'
import { path } from 'app/services/server/path'
import { getRequest, postRequest } from 'app/services/server/request'
import { requireAnswer } from 'app/services/server/requireAnswer'
import type { LegacyThread } from './legacyThread'
import { combinePostMessageData, type InquiryBody } from './messagePayloads'

const api = apiClients.corvantiaAuthApi

type ThreadsPage = { bookings?: BookingBundle[]; total_count?: number }

export const fetchThreadsRequest = (q: string, limit: number, offset: number) =>
  requireAnswer(
    'fetchThreadsRequest',
    getRequest<ThreadsPage>({ endpoint: Endpoints.Threads, query: { q, limit, offset } }),
    (page) => page,
  )

export const postMessageRequest = (message: Parameters<typeof combinePostMessageData>[0]) =>
  requireAnswer(
    'postMessageRequest',
    postRequest({ endpoint: Endpoints.PostMessage, data: combinePostMessageData(message) }),
    (answer) => answer,
  )

const INQUIRY = '/v1/contracts/inquiry/guest'

export const inquiryMessagesApi = {
  fetchMessageApi: (bookingId: string) =>
    api.get<LegacyThread>(path`/v1/bundles/bookings-inbox/${bookingId}/thread`),
  fetchUnreadCountApi: (ssoId: string) =>
    api.get<{ thread_count?: number }>('/v1/messages/user/threads/count', {
      params: { is_read: false, to: ssoId },
    }),
  markThreadAsReadApi: (messageId: string) =>
    api.put('/v1/message/update', undefined, { params: { id: messageId, is_read: true } }),
  /** With `quote` the server only names the price. */
  postInquiryApi: (body: InquiryBody, quote = false) =>
    api.post<BookingInformation | null>(quote ? `${INQUIRY}/quote` : INQUIRY, body),
}
