import { File } from 'expo-file-system'
import { dropPosition } from './dropPosition'
import type { PickedMedia } from './pickedMedia'

/** Takes out of a picked file where it was taken. The picker has made a copy of it for the app. */
export async function withoutPosition<Media extends PickedMedia>(media: Media) {
  if (!media.uri) return media
  const file = new File(media.uri).open()
  try {
    await dropPosition({
      size: file.size ?? 0,
      async read(at, length) {
        file.offset = at
        return file.readBytes(length)
      },
      write(at, bytes) {
        file.offset = at
        file.writeBytes(bytes)
      },
    })
  } finally {
    file.close()
  }
  return media
}
