import { File } from 'expo-file-system'
import type { PickedMedia } from './pickedMedia'
import { stripGps } from './stripGps'

/** Removes the GPS position from a picked file, in place: it is the copy that the picker made for the app. */
export async function withoutGps<Media extends PickedMedia>(media: Media) {
  if (!media.uri) return media
  const file = new File(media.uri).open()
  try {
    await stripGps({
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
