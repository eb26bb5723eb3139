import { getDocumentAsync } from 'expo-document-picker'
import type { PickedMedia } from './pickedMedia'
import { sanitizePickedFiles } from './sanitizePickedFiles'

/** Lets the user pick any number of files of any type. Empty when cancelled. */
export async function pickDocuments(): Promise<PickedMedia[]> {
  const { assets } = await getDocumentAsync({ multiple: true })
  return sanitizePickedFiles(
    (assets ?? []).map(({ uri, name, size, mimeType }) => ({
      uri,
      fileName: name,
      fileSize: size,
      type: mimeType,
    })),
  )
}
