import { moveToPickedFolder } from './pickedFiles'
import type { PickedMedia } from './pickedMedia'
import { withoutGps } from './withoutGps'

/**
 * What was picked, without the place where it was taken. One file follows the other, with a moment between them
 * for what the app draws. One that can't be read comes without its address.
 */
export async function readPicked(picked: PickedMedia[]) {
  const files: PickedMedia[] = []
  for (const media of moveToPickedFolder(picked)) {
    files.push(await withoutGps(media).catch(() => ({ ...media, uri: undefined })))
    await new Promise((resolve) => setTimeout(resolve))
  }
  return files
}
