import { requireOptionalNativeModule } from 'expo'
import { File, Paths } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'
import { PermissionsAndroid, Platform } from 'react-native'
import { inPercent, type SharedFile } from './sharedFile'

/** Android's download manager: modules/downloads. */
type Downloads = {
  start(url: string, name: string): number
  look(id: number): { state: number; received: number; total: number } | null
  stop(id: number): void
  share(id: number, mimeType: string): void
}

const downloads =
  Platform.OS === 'android' ? requireOptionalNativeModule<Downloads>('Downloads') : null

const PENDING = 1
const PAUSED = 4
const DONE = 8
const FAILED = 16
const POLL_INTERVAL = 200
const MAX_PENDING = 10_000

/** Before Android 13 this needs a permission, for which the user is prompted. */
export async function requestStoragePermission() {
  if (!downloads || Number(Platform.Version) >= 33) return true
  const { PERMISSIONS, RESULTS, request } = PermissionsAndroid
  return (await request(PERMISSIONS.WRITE_EXTERNAL_STORAGE)) === RESULTS.GRANTED
}

/**
 * Polls the download until it is complete. A paused or stuck one is cancelled: without a network Android
 * would resume it whenever the network returns, when the user no longer expects the file.
 */
async function saveAndShare(manager: Downloads, { url, name, mimeType, onProgress }: SharedFile) {
  const id = manager.start(url, name)
  const startedAt = Date.now()
  for (let state = PENDING; state !== DONE;) {
    await new Promise((resolve) => setTimeout(resolve, POLL_INTERVAL))
    const download = manager.look(id)
    state = download?.state ?? FAILED
    const isStuck = state === PENDING && Date.now() - startedAt > MAX_PENDING
    if (!download || isStuck || state === PAUSED || state === FAILED) {
      manager.stop(id)
      throw new Error()
    }
    onProgress(inPercent(download.received, download.total))
  }
  manager.share(id, mimeType)
}

/**
 * Downloads a file and opens the system's share sheet. Cancelling that is no error. Android keeps the file in
 * its downloads.
 */
export async function downloadAndShareFile(shared: SharedFile) {
  if (downloads) return saveAndShare(downloads, shared)
  const { url, name, mimeType, onProgress } = shared
  const file = await File.downloadFileAsync(url, new File(Paths.cache, name), {
    idempotent: true,
    onProgress: ({ bytesWritten, totalBytes }) => onProgress(inPercent(bytesWritten, totalBytes)),
  })
  await shareAsync(file.uri, { mimeType })
}
