import { reportFailure } from 'app/analytics/reportFailure'
import { sendFile } from 'app/platform/photos/sendFile'
import { confirmAttachment, uploadAttachment } from 'app/screens/Messages/chat/chatRequests'

/** A file that the user has picked to send. */
export type PickedFile = {
  uri: string
  name: string
  type: string
  size?: number
  /** Shown as a photo in the message. An image that was picked as a document is not. */
  isPhoto?: boolean
}

/** Uploads a file, and returns its permanent URL; undefined if that fails. */
export async function doUploadAttachment({ uri, name, type }: PickedFile, channelId: string) {
  try {
    const { canonicalUrl, presignedUrl } = await uploadAttachment(channelId, name)
    const status = await sendFile(presignedUrl, uri, type)
    if (status !== 200) throw new Error(`Upload failed with status: ${status}`)
    await confirmAttachment(canonicalUrl)
    return canonicalUrl
  } catch (error) {
    reportFailure('Stream.doUploadAttachment', error)
    return undefined
  }
}
