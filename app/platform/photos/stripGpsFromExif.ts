import { blank, partOf, readNumber, readSigns, type MediaFile } from './mediaFile'
import { stripGpsFromXmp } from './stripGpsFromXmp'

/** A short value stands in the entry itself, a longer one at the address that the entry gives. */
type Entry = { name: number; at: number; width: number; count: number }

const ENTRY = 12
/** How many bytes a value takes, by its type. */
const widths = [0, 1, 1, 2, 4, 8, 1, 1, 2, 4, 8, 4, 8, 4]

const POSITION = 0x8825
/** What photo editors write in words. */
const TEXT = 0x2bc
const furtherLists = [0x8769, 0xa005, 0x14a]
/** The addresses of pictures and their pieces, and how many bytes each takes. */
const pictures = [
  [0x111, 0x117],
  [0x144, 0x145],
  [0x201, 0x202],
]
/** All that many cameras note while they don't know where they are: the version of such notes. */
const nowhere = {
  I: [1, 0, 0, 0, 1, 0, 4, 0, 0, 0, 2, 3, 0, 0],
  M: [0, 1, 0, 0, 0, 1, 0, 0, 0, 4, 2, 3, 0, 0],
}

/**
 * Takes the position out of a camera's notes, and leaves all else, such as which side is up. They are lists of
 * entries, and begin with "II" or "MM", by the order of their bytes. Some cameras note an address that leads nowhere,
 * or into something else: what belongs to any other entry stays.
 */
export async function stripGpsFromExif(notes: MediaFile) {
  const order = readSigns(await notes.read(0, 1)) === 'I' ? 'I' : 'M'
  const number = (bytes: Uint8Array, at: number, width: number) =>
    readNumber(bytes, at, width, order === 'I')
  const readNumbers = async (at: number, width: number, count: number) => {
    const bytes = await notes.read(at, width * count)
    const length = Math.floor(bytes.length / width)
    return Array.from({ length }, (_, index) => number(bytes, index * width, width))
  }
  async function readList(list: number) {
    const [length = 0] = await readNumbers(list, 2, 1)
    const bytes = await notes.read(list + 2, length * ENTRY)
    const entries: Entry[] = []
    for (let at = 0; at + ENTRY <= bytes.length; at += ENTRY) {
      const width = widths[number(bytes, at + 2, 2)]
      const count = number(bytes, at + 4, 4)
      const value = width * count > 4 ? number(bytes, at + 8, 4) : list + 2 + at + 8
      if (width) entries.push({ name: number(bytes, at, 2), at: value, width, count })
    }
    return { entries, end: list + 2 + bytes.length }
  }

  const taken = [{ from: 0, to: 8 }]
  const take = (from: number, size: number) => {
    if (size && from + size <= notes.size) taken.push({ from, to: from + size })
  }
  /** How many bytes from here on belong to nothing else. */
  const roomAt = (at: number) =>
    taken.reduce((end, { from, to }) => (to > at ? Math.min(end, from) : end), notes.size) - at

  const positions: number[] = []
  let [next = 0] = await readNumbers(4, 4, 1)
  const lists = [next]
  for (const list of lists) {
    if (roomAt(list) <= 0) continue
    const { entries, end } = await readList(list)
    take(list, end - list)
    // Only the lists of a picture give the address of a next one, not those that an entry leads to.
    if (list === next) {
      take(end, 4)
      ;[next = 0] = await readNumbers(end, 4, 1)
      lists.push(next)
    }
    for (const { name, at, width, count } of entries) {
      if (name === POSITION) positions.push(...(await readNumbers(at, width, 1)))
      else take(at, width * count)
      if (furtherLists.includes(name)) {
        for (const further of await readNumbers(at, width, count)) lists.push(further)
      }
      if (name === TEXT) await stripGpsFromXmp(partOf(notes, at, at + width * count))
    }
    for (const names of pictures) {
      const [places, sizes] = names.map((wanted) => entries.find(({ name }) => name === wanted))
      if (!places || !sizes) continue
      const count = Math.min(places.count, sizes.count)
      const lengths = await readNumbers(sizes.at, sizes.width, count)
      const starts = await readNumbers(places.at, places.width, count)
      starts.forEach((from, index) => take(from, lengths[index] ?? 0))
    }
  }

  for (const list of positions) {
    const { entries, end } = await readList(list)
    const to = list + Math.min(end - list, roomAt(list))
    if (to - list < nowhere[order].length) continue
    for (const { at, width, count } of entries) {
      blank(notes, at, at + Math.min(width * count, roomAt(at)))
    }
    blank(notes, list, to)
    notes.write(list, new Uint8Array(nowhere[order]))
  }
}
