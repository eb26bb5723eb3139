import { moveToPickedFolder } from './pickedFiles'
import type { PickedMedia } from './pickedMedia'
import { withoutGps } from './withoutGps'

/**
 * Removes the GPS position from picked files, one after the other, and yields to the UI in between. A file
 * that can't be read loses its `uri`.
 */
export async function sanitizePickedFiles(picked: PickedMedia[]) {
  const files: PickedMedia[] = []
  for (const media of moveToPickedFolder(picked)) {
    files.push(await withoutGps(media).catch(() => ({ ...media, uri: undefined })))
    await new Promise((resolve) => setTimeout(resolve))
  }
  return files
}
