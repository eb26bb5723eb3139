import { reportFailure } from 'app/analytics/reportFailure'
import { sendFile } from 'app/platform/photos/sendFile'
import { confirmAttachment, uploadAttachment } from 'app/screens/Messages/chat/chatRequests'

/** A file of the device that is to be sent. */
export type PickedFile = {
  uri: string
  name: string
  type: string
  size?: number
  /** Sent to be looked at. A picture that was chosen among the files stays a file. */
  isPhoto?: boolean
}

/** Brings a file to the server, and gives its lasting address; nothing when that failed. */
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
