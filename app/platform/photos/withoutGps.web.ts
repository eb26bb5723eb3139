/*
 * Gives `stripGps` random access to a picked file through a blob, and returns the media with a new
 * object URL only if something was written.
 */
import type { PickedMedia } from './pickedMedia'
import { stripGps } from './stripGps'

export async function withoutGps<Media extends PickedMedia>(media: Media): Promise<Media> {
  if (!media.uri) return media
  const picked = await (await fetch(media.uri)).blob()
  // A blob that consists of slices of another one takes no extra memory.
  let blob = picked
  await stripGps({
    size: picked.size,
    read: async (at, length) => new Uint8Array(await blob.slice(at, at + length).arrayBuffer()),
    write(at, bytes) {
      // Blobs are immutable: writing 2 bytes at 10 joins bytes 0 to 9, the new ones and the rest
      // from 12.
      const pieces = [blob.slice(0, at), bytes, blob.slice(at + bytes.length)]
      blob = new Blob(pieces, { type: picked.type })
    },
  })
  return blob === picked ? media : { ...media, uri: URL.createObjectURL(blob) }
}
