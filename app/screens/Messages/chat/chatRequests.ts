import { reportFailure } from 'app/analytics/reportFailure'
import { array, required, object, string, type Schema } from 'app/basics/schema'
import { attachmentFields } from 'app/platform/chat/attachmentFields'
import type { ChatAttachment } from 'app/platform/chat/chatService'
import { Endpoints } from 'app/services/server/endpoints'
import { parseOrThrow, requireOkBody } from 'app/services/server/parseOrThrow'
import { getRequest, postRequest } from 'app/services/server/request'
import { requireResponse } from 'app/services/server/requireResponse'

const streamToken = object({ stream_user_token: required(string()) })
const uploadUrls = object({ canonical_url: required(string()), presigned_url: required(string()) })

export const chatAttachment: Schema<ChatAttachment | undefined> = object(attachmentFields)
const signedAssets = object({ 'updated-assets': array(chatAttachment) })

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
    (response) => parseOrThrow(streamToken, response).stream_user_token,
    FAILURE,
  )

/** Returns the permanent URL of a new file in a channel, and a presigned URL for its upload. */
export const uploadAttachment = (stream_channel_id: string, fileName: string) =>
  requireResponse(
    'uploadAttachment',
    getRequest({
      endpoint: Endpoints.UploadAttachment,
      // The server decodes the name twice.
      query: { stream_channel_id, file_name: encodeURIComponent(fileName) },
    }),
    (response) => {
      const { canonical_url, presigned_url } = parseOrThrow(uploadUrls, response)
      return { canonicalUrl: canonical_url, presignedUrl: presigned_url }
    },
    FAILURE,
  )

export const confirmAttachment = (canonical_url: string) =>
  requireResponse(
    'confirmAttachment',
    postRequest({ endpoint: Endpoints.ConfirmAttachment, data: { canonical_url } }),
    (response) => response,
    FAILURE,
  )

/** Returns the attachments with signed URLs, which expire; undefined if that fails. */
export async function refreshAttachment(channel_id: string, assets: ChatAttachment[]) {
  try {
    const data = { channel_id, assets }
    const response = await postRequest({ endpoint: Endpoints.RefreshAttachment, data })
    return parseOrThrow(signedAssets, requireOkBody(response))['updated-assets']
  } catch (error) {
    reportFailure('refreshAttachment', error, 'Unknown error occurred')
    return undefined
  }
}
