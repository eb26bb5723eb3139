import { File, Paths } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'
import { inPercent, type SharedFile } from './sharedFile'

/** Loads a file and hands it to the system's share sheet. Leaving that without a choice is fine. */
export async function downloadAndShareFile({ url, name, mimeType, onProgress }: SharedFile) {
  const file = await File.downloadFileAsync(url, new File(Paths.cache, name), {
    idempotent: true,
    onProgress: ({ bytesWritten, totalBytes }) => onProgress(inPercent(bytesWritten, totalBytes)),
  })
  await shareAsync(file.uri, { mimeType })
}
