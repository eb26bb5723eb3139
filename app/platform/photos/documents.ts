import { getDocumentAsync } from 'expo-document-picker'
import type { PickedMedia } from './pickedMedia'
import { withoutPosition } from './withoutPosition'

/** Lets the user pick any number of files of every kind. None when cancelled. */
export async function pickDocuments(): Promise<PickedMedia[]> {
  const { assets } = await getDocumentAsync({ multiple: true })
  const files = (assets ?? []).map(({ uri, name, size, mimeType }) =>
    withoutPosition({ uri, fileName: name, fileSize: size, type: mimeType }),
  )
  return Promise.all(files)
}
