import { blank, partOf, readNumber, readSigns, type MediaFile } from './mediaFile'
import { dropFromNotes } from './stripGpsFromMetadata'

/** Films, and the photos of newer phones, are boxes with names of four signs, which hold data or further boxes. */
type Box = { name: string; at: number; content: MediaFile }

async function listBoxes(file: MediaFile) {
  const boxes: Box[] = []
  for (let at = 0; at + 8 <= file.size;) {
    const head = await file.read(at, 16)
    const short = readNumber(head, 0, 4)
    const headSize = short === 1 ? 16 : 8
    // The last one may leave its size open.
    const size = short === 1 ? readNumber(head, 8, 8) : short || file.size - at
    if (size < headSize) break
    const name = readSigns(head.subarray(4, 8))
    boxes.push({ name, at, content: partOf(file, at + headSize, at + size) })
    at += size
  }
  return boxes
}

/** The films of phones give their notes numbers, by the list of all names in another box. */
async function dropFromNamedNotes(names: MediaFile, notes: MediaFile) {
  const keys: string[] = []
  for (const { content } of await listBoxes(partOf(names, 8))) {
    keys.push(readSigns(await content.read(0, content.size)))
  }
  for (const { at, content } of await listBoxes(notes)) {
    const number = readNumber(await notes.read(at + 4, 4), 0, 4)
    if (!keys[number - 1]?.includes('location')) continue
    // Players refuse a film that lacks a note whose name is listed.
    for (const { content: value } of await listBoxes(content)) blank(value, 8, value.size, ' ')
  }
}

/** The parts of a photo lie anywhere, and are found by this list of their addresses. */
async function dropFromParts(file: MediaFile, addresses: MediaFile) {
  const list = await addresses.read(0, addresses.size)
  let at = 0
  const next = (length: number) => readNumber(list, (at += length) - length, length)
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
      if (!isElsewhere) await dropFromNotes(partOf(file, start, start + length))
    }
  }
}

/** "mpvd" is the film of a photo that moves. */
const holders = ['moov', 'trak', 'udta', 'meta', 'ilst', 'mpvd']
const positions = ['\xa9xyz', 'loci']
const writtenNotes = ['XMP_', 'uuid']

/** Takes the position out of a film or photo, or one of its boxes. All that stays is found where it was. */
export async function stripGpsFromBoxes(file: MediaFile, holder = file) {
  const boxes = await listBoxes(holder)
  for (const { name, at, content } of boxes) {
    if (holders.includes(name)) {
      // Some begin with their version.
      const isVersion = name === 'meta' && !readNumber(await content.read(0, 4), 0, 4)
      await stripGpsFromBoxes(file, partOf(content, isVersion ? 4 : 0))
    } else if (positions.includes(name)) {
      // Free room, which everybody skips.
      holder.write(at + 4, new Uint8Array([0x66, 0x72, 0x65, 0x65]))
      blank(content, 0, content.size)
    } else if (writtenNotes.includes(name)) await dropFromNotes(content)
    else if (name === 'iloc') await dropFromParts(file, content)
  }
  const [names, notes] = ['keys', 'ilst'].map((wanted) => boxes.find(({ name }) => name === wanted))
  if (names && notes) await dropFromNamedNotes(names.content, notes.content)
}
