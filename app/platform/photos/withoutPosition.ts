import { File } from 'expo-file-system'
import { dropPosition } from './dropPosition'
import type { PickedMedia } from './pickedMedia'

/** Takes out of a picked photo where it was taken. The picker has made a copy of it for the app. */
export async function withoutPosition<Media extends PickedMedia>(media: Media) {
  if (media.uri && media.type?.startsWith('image/')) {
    const file = new File(media.uri)
    const photo = await file.bytes()
    if (dropPosition(photo)) file.write(photo)
  }
  return media
}
