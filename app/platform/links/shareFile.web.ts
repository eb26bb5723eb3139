/*
 * Reads the response in chunks to report progress, then hands the whole file, held in memory, to
 * the browser's downloads.
 */
import { addToDownloads } from './addToDownloads'
import { inPercent, type SharedFile } from './sharedFile'

export const requestStoragePermission = async () => true

/** Browsers save the file in their downloads. */
export async function downloadAndShareFile({ url, name, mimeType, onProgress }: SharedFile) {
  const response = await fetch(url)
  if (!response.ok || !response.body) throw new Error(response.statusText)
  // Without the header this is 0, and the progress stays at 0.
  const total = Number(response.headers.get('content-length'))
  const parts: Uint8Array<ArrayBuffer>[] = []
  const reader = response.body.getReader()
  for (let received = 0; ;) {
    const { value } = await reader.read()
    // The stream has ended.
    if (!value) break
    parts.push(value)
    received += value.length
    onProgress(inPercent(received, total))
  }
  addToDownloads(name, new Blob(parts, { type: mimeType }))
}
