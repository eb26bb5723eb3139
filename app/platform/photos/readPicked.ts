import { takeOver } from './pickedFiles'
import type { PickedMedia } from './pickedMedia'
import { withoutPosition } from './withoutPosition'

/**
 * What was picked, without the place where it was taken. One file follows the other, with a moment between them
 * for what the app draws. One that can't be read comes without its address.
 */
export async function readPicked(picked: PickedMedia[]) {
  const files: PickedMedia[] = []
  for (const media of takeOver(picked)) {
    files.push(await withoutPosition(media).catch(() => ({ ...media, uri: undefined })))
    await new Promise((resolve) => setTimeout(resolve))
  }
  return files
}
