import { reportFailure } from 'app/analytics/reportFailure'
import type { ChatAttachment } from 'app/platform/chat/chatService'
import { Endpoints } from 'app/services/server/endpoints'
import { getRequest, postRequest } from 'app/services/server/request'
import { requireAnswer } from 'app/services/server/requireAnswer'

const FAILURE = 'common.exceptions.something_went_wrong_2'

/** The user's token for the chat service. */
export const fetchStreamToken = (ssoid: string) =>
  requireAnswer(
    'fetchStreamToken',
    getRequest<{ stream_user_token: string }>({
      endpoint: Endpoints.StreamToken,
      query: { ssoid },
    }),
    ({ stream_user_token }) => stream_user_token,
    FAILURE,
  )

/** Where a file of a channel will be found, and where it can be written once. */
export const uploadAttachment = (stream_channel_id: string, fileName: string) =>
  requireAnswer(
    'uploadAttachment',
    getRequest<{ canonical_url: string; presigned_url: string }>({
      endpoint: Endpoints.UploadAttachment,
      // The server decodes the name once more.
      query: { stream_channel_id, file_name: encodeURIComponent(fileName) },
    }),
    ({ canonical_url, presigned_url }) => ({
      canonicalUrl: canonical_url,
      presignedUrl: presigned_url,
    }),
    FAILURE,
  )

export const confirmAttachment = (canonical_url: string) =>
  requireAnswer(
    'confirmAttachment',
    postRequest({ endpoint: Endpoints.ConfirmAttachment, data: { canonical_url } }),
    (answer) => answer,
    FAILURE,
  )

/** The attachments with addresses that open them for a while; nothing when the server gives none. */
export async function refreshAttachment(channel_id: string, assets: ChatAttachment[]) {
  try {
    const { status, data } = await postRequest<{ 'updated-assets'?: ChatAttachment[] }>({
      endpoint: Endpoints.RefreshAttachment,
      data: { channel_id, assets },
    })
    if (status !== 200) throw new Error(String(status))
    return data?.['updated-assets']
  } catch (error) {
    reportFailure('refreshAttachment', error, 'Unknown error occurred')
    return undefined
  }
}
