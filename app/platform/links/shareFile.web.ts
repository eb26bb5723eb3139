import { addToDownloads } from './addToDownloads'
import { inPercent, type SharedFile } from './sharedFile'

export const mayKeepFiles = async () => true

/** A browser puts the file into its downloads. */
export async function downloadAndShareFile({ url, name, mimeType, onProgress }: SharedFile) {
  const answer = await fetch(url)
  if (!answer.ok || !answer.body) throw new Error(answer.statusText)
  const total = Number(answer.headers.get('content-length'))
  const parts: Uint8Array<ArrayBuffer>[] = []
  const reader = answer.body.getReader()
  for (let received = 0; ;) {
    const { value } = await reader.read()
    if (!value) break
    parts.push(value)
    received += value.length
    onProgress(inPercent(received, total))
  }
  addToDownloads(name, new Blob(parts, { type: mimeType }))
}
