/*
 * Passes the bytes of a picked image to `dropPosition`; media without a URI or of another type
 * come back as they are.
 */
import { dropPosition } from './dropPosition'
import type { PickedMedia } from './pickedMedia'

export async function withoutPosition<Media extends PickedMedia>(media: Media): Promise<Media> {
  const { uri, type } = media
  if (!uri || !type?.startsWith('image/')) return media
  const photo = new Uint8Array(await (await fetch(uri)).arrayBuffer())
  if (!dropPosition(photo)) return media
  return { ...media, uri: URL.createObjectURL(new Blob([photo], { type })) }
}
