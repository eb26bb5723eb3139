import { reportFailure } from 'app/analytics/reportFailure'
import { list, required, record, text, type Schema } from 'app/basics/schema'
import { attachmentFields } from 'app/platform/chat/attachmentFields'
import type { ChatAttachment } from 'app/platform/chat/chatService'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow, requireOkBody } from 'app/services/server/parseOrThrow'
import { getRequest, postRequest } from 'app/services/server/request'
import { requireResponse } from 'app/services/server/requireResponse'

const streamToken = record({ stream_user_token: required(text()) })
const addresses = record({ canonical_url: required(text()), presigned_url: required(text()) })

export const chatAttachment: Schema<ChatAttachment | undefined> = record(attachmentFields)
const signedAssets = record({ 'updated-assets': list(chatAttachment) })

const FAILURE = 'common.exceptions.something_went_wrong_2'

/** The user's token for the chat service. */
export const fetchStreamToken = (ssoid: string, isPolled = false) =>
  requireResponse(
    'fetchStreamToken',
    getRequest({
      endpoint: Endpoints.StreamToken,
      query: { ssoid },
      options: { isPolled },
    }),
    (answer) => parseOrThrow(streamToken, answer).stream_user_token,
    FAILURE,
  )

/** Where a file of a channel will be found, and where it can be written once. */
export const uploadAttachment = (stream_channel_id: string, fileName: string) =>
  requireResponse(
    'uploadAttachment',
    getRequest({
      endpoint: Endpoints.UploadAttachment,
      // The server decodes the name once more.
      query: { stream_channel_id, file_name: encodeURIComponent(fileName) },
    }),
    (answer) => {
      const { canonical_url, presigned_url } = parseOrThrow(addresses, answer)
      return { canonicalUrl: canonical_url, presignedUrl: presigned_url }
    },
    FAILURE,
  )

export const confirmAttachment = (canonical_url: string) =>
  requireResponse(
    'confirmAttachment',
    postRequest({ endpoint: Endpoints.ConfirmAttachment, data: { canonical_url } }),
    (answer) => answer,
    FAILURE,
  )

/** The attachments with addresses that open them for a while; nothing when the server gives none. */
export async function refreshAttachment(channel_id: string, assets: ChatAttachment[]) {
  try {
    const data = { channel_id, assets }
    const answer = await postRequest({ endpoint: Endpoints.RefreshAttachment, data })
    return parseOrThrow(signedAssets, requireOkBody(answer))['updated-assets']
  } catch (error) {
    reportFailure('refreshAttachment', error, 'Unknown error occurred')
    return undefined
  }
}
