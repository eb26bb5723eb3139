import { blank, partOf, readLatin1, readUint, type MediaFile } from './mediaFile'
import { stripGpsFromMetadata } from './stripGpsFromMetadata'

/**
 * ISO media files (MP4, HEIC) consist of boxes with four-character types, which contain data or further
 * boxes.
 */
type Box = { name: string; at: number; content: MediaFile }

async function listBoxes(file: MediaFile) {
  const boxes: Box[] = []
  for (let at = 0; at + 8 <= file.size;) {
    const head = await file.read(at, 16)
    const short = readUint(head, 0, 4)
    const headSize = short === 1 ? 16 : 8
    // The last box may have the size 0, and then ends with the file.
    const size = short === 1 ? readUint(head, 8, 8) : short || file.size - at
    if (size < headSize) break
    const name = readLatin1(head.subarray(4, 8))
    boxes.push({ name, at, content: partOf(file, at + headSize, at + size) })
    at += size
  }
  return boxes
}

/** In videos from phones each metadata item has a number: its key's position in the list of another box. */
async function stripGpsFromKeyedItems(keysBox: MediaFile, itemList: MediaFile) {
  const keys: string[] = []
  for (const { content } of await listBoxes(partOf(keysBox, 8))) {
    keys.push(readLatin1(await content.read(0, content.size)))
  }
  for (const { at, content } of await listBoxes(itemList)) {
    const number = readUint(await itemList.read(at + 4, 4), 0, 4)
    if (!keys[number - 1]?.includes('location')) continue
    // Players reject a video without an item for each key, so only the value is blanked.
    for (const { content: value } of await listBoxes(content)) blank(value, 8, value.size, ' ')
  }
}

/** The items of a HEIC photo can be anywhere in the file. This box lists their offsets. */
async function stripGpsFromItems(file: MediaFile, locations: MediaFile) {
  const list = await locations.read(0, locations.size)
  let at = 0
  const next = (length: number) => readUint(list, (at += length) - length, length)
  const version = next(1)
  next(3)
  const [sizes, moreSizes] = [next(1), next(1)]
  const [offsetSize, lengthSize, baseSize] = [sizes >> 4, sizes & 15, moreSizes >> 4]
  const indexSize = version ? moreSizes & 15 : 0
  for (let left = next(version < 2 ? 2 : 4); left > 0 && at < list.length; left--) {
    next(version < 2 ? 2 : 4)
    const isElsewhere = version > 0 && next(2) !== 0
    next(2)
    const base = next(baseSize)
    for (let pieces = next(2); pieces > 0 && at < list.length; pieces--) {
      next(indexSize)
      const start = base + next(offsetSize)
      const length = next(lengthSize)
      if (!isElsewhere) await stripGpsFromMetadata(partOf(file, start, start + length))
    }
  }
}

/** "mpvd" is the video of a motion photo. */
const containers = ['moov', 'trak', 'udta', 'meta', 'ilst', 'mpvd']
const gpsBoxes = ['\xa9xyz', 'loci']
const metadataBoxes = ['XMP_', 'uuid']

/**
 * Removes the GPS position from a video or photo, or from one of its boxes. All other data keep their
 * offsets.
 */
export async function stripGpsFromBoxes(file: MediaFile, container = file) {
  const boxes = await listBoxes(container)
  for (const { name, at, content } of boxes) {
    if (containers.includes(name)) {
      // Some "meta" boxes begin with their version.
      const isVersion = name === 'meta' && !readUint(await content.read(0, 4), 0, 4)
      await stripGpsFromBoxes(file, partOf(content, isVersion ? 4 : 0))
    } else if (gpsBoxes.includes(name)) {
      // The type "free": unused space, which readers skip.
      container.write(at + 4, new Uint8Array([0x66, 0x72, 0x65, 0x65]))
      blank(content, 0, content.size)
    } else if (metadataBoxes.includes(name)) await stripGpsFromMetadata(content)
    else if (name === 'iloc') await stripGpsFromItems(file, content)
  }
  const [keysBox, itemList] = ['keys', 'ilst'].map((wanted) =>
    boxes.find(({ name }) => name === wanted),
  )
  if (keysBox && itemList) await stripGpsFromKeyedItems(keysBox.content, itemList.content)
}
