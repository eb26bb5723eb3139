import { dropFromNotes } from './dropFromNotes'
import { blank, readNumber, readSigns, type MediaFile } from './mediaFile'

/** Films, and the photos of newer phones, are boxes with names of four signs, which hold data or further boxes. */
type Box = { name: string; at: number; from: number; to: number }

async function listBoxes(file: MediaFile, from: number, to: number) {
  const boxes: Box[] = []
  for (let at = from; at + 8 <= to;) {
    const head = await file.read(at, 16)
    const short = readNumber(head, 0, 4)
    const headSize = short === 1 ? 16 : 8
    // The last one may leave its size open.
    const size = short === 1 ? readNumber(head, 8, 8) : short || to - at
    if (size < headSize || at + headSize > to) break
    const name = readSigns(head.subarray(4, 8))
    boxes.push({ name, at, from: at + headSize, to: Math.min(at + size, to) })
    at += size
  }
  return boxes
}

/** The films of phones give their notes numbers, by the list of all names in another box. */
async function dropFromNamedNotes(file: MediaFile, names: Box, notes: Box) {
  const keys: string[] = []
  for (const { from, to } of await listBoxes(file, names.from + 8, names.to)) {
    keys.push(readSigns(await file.read(from, to - from)))
  }
  for (const note of await listBoxes(file, notes.from, notes.to)) {
    const number = readNumber(await file.read(note.at + 4, 4), 0, 4)
    if (!keys[number - 1]?.includes('location')) continue
    // Players refuse a film that lacks a note whose name is listed.
    for (const { from, to } of await listBoxes(file, note.from, note.to)) {
      blank(file, from + 8, to, ' ')
    }
  }
}

/** The parts of a photo lie anywhere, and are found by this list of their addresses. */
async function dropFromParts(file: MediaFile, { from, to }: Box) {
  const list = await file.read(from, to - from)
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
      if (!isElsewhere) await dropFromNotes(file, start, start + length)
    }
  }
}

/** "mpvd" is the film of a photo that moves. */
const holders = ['moov', 'trak', 'udta', 'meta', 'ilst', 'mpvd']
const positions = ['\xa9xyz', 'loci']
const writtenNotes = ['XMP_', 'uuid']

/** Takes the position out of a film or photo. All that stays is found where it was. */
export async function dropFromBoxes(file: MediaFile, from = 0, to = file.size) {
  const boxes = await listBoxes(file, from, to)
  for (const box of boxes) {
    if (holders.includes(box.name)) {
      // Some begin with their version.
      const isVersion = box.name === 'meta' && !readNumber(await file.read(box.from, 4), 0, 4)
      await dropFromBoxes(file, box.from + (isVersion ? 4 : 0), box.to)
    } else if (positions.includes(box.name)) {
      // Free room, which everybody skips.
      file.write(box.at + 4, new Uint8Array([0x66, 0x72, 0x65, 0x65]))
      blank(file, box.from, box.to)
    } else if (writtenNotes.includes(box.name)) await dropFromNotes(file, box.from, box.to)
    else if (box.name === 'iloc') await dropFromParts(file, box)
  }
  const [names, notes] = ['keys', 'ilst'].map((name) => boxes.find((box) => box.name === name))
  if (names && notes) await dropFromNamedNotes(file, names, notes)
}
