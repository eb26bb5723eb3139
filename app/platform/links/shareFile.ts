import { requireOptionalNativeModule } from 'expo'
import { File, Paths } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'
import { PermissionsAndroid, Platform } from 'react-native'
import { inPercent, type SharedFile } from './sharedFile'

/** Android's download manager: modules/downloads. */
type Downloads = {
  start(url: string, name: string): number
  look(id: number): { state: number; received: number; total: number } | null
  share(id: number, mimeType: string): void
}

const downloads =
  Platform.OS === 'android' ? requireOptionalNativeModule<Downloads>('Downloads') : null

const DONE = 8
const FAILED = 16
const LOOK_EVERY = 200

/** Older Androids ask the user first. */
export async function mayKeepFiles() {
  if (!downloads || Number(Platform.Version) >= 33) return true
  const { PERMISSIONS, RESULTS, request } = PermissionsAndroid
  return (await request(PERMISSIONS.WRITE_EXTERNAL_STORAGE)) === RESULTS.GRANTED
}

async function keepAndShare(manager: Downloads, { url, name, mimeType, onProgress }: SharedFile) {
  const id = manager.start(url, name)
  for (let state = 0; state !== DONE;) {
    await new Promise((resolve) => setTimeout(resolve, LOOK_EVERY))
    const download = manager.look(id)
    if (!download || download.state === FAILED) throw new Error()
    onProgress(inPercent(download.received, download.total))
    state = download.state
  }
  manager.share(id, mimeType)
}

/**
 * Loads a file and hands it to the system's share sheet. Leaving that without a choice is fine. Android keeps
 * the file among the downloads.
 */
export async function downloadAndShareFile(shared: SharedFile) {
  if (downloads) return keepAndShare(downloads, shared)
  const { url, name, mimeType, onProgress } = shared
  const file = await File.downloadFileAsync(url, new File(Paths.cache, name), {
    idempotent: true,
    onProgress: ({ bytesWritten, totalBytes }) => onProgress(inPercent(bytesWritten, totalBytes)),
  })
  await shareAsync(file.uri, { mimeType })
}
