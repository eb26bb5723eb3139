import { blank, partOf, readLatin1, readUint, type MediaFile } from './mediaFile'
import { stripGpsFromXmp } from './stripGpsFromXmp'

/** A value of up to 4 bytes is in the entry itself, a longer one elsewhere: `offset` leads to either. */
type Entry = { tag: number; offset: number; width: number; count: number }

const ENTRY_SIZE = 12
/** How many bytes a value takes, by its type. */
const typeSizes = [0, 1, 1, 2, 4, 8, 1, 1, 2, 4, 8, 4, 8, 4]

const GPS_DIRECTORY = 0x8825
/** The tag of XMP, which photo editors add. */
const XMP = 0x2bc
const nestedDirectories = [0x8769, 0xa005, 0x14a]
/** The tags for the offsets of image data, and for their lengths in bytes. */
const imageData = [
  [0x111, 0x117],
  [0x144, 0x145],
  [0x201, 0x202],
]
/** A GPS directory with nothing but its version, as many cameras write it without a position. */
const emptyGpsDirectory = {
  I: [1, 0, 0, 0, 1, 0, 4, 0, 0, 0, 2, 3, 0, 0],
  M: [0, 1, 0, 0, 0, 1, 0, 0, 0, 4, 2, 3, 0, 0],
}

/**
 * Removes the GPS position from EXIF and keeps all else, such as the orientation. EXIF is a TIFF structure:
 * lists of entries (directories, or IFDs), after a header that begins with "II" (little-endian) or "MM"
 * (big-endian). Some cameras write an offset that leads nowhere, or into other data: bytes that belong to any
 * other entry stay.
 */
export async function stripGpsFromExif(exif: MediaFile) {
  const byteOrder = readLatin1(await exif.read(0, 1)) === 'I' ? 'I' : 'M'
  const number = (bytes: Uint8Array, at: number, width: number) =>
    readUint(bytes, at, width, byteOrder === 'I')
  const readNumbers = async (at: number, width: number, count: number) => {
    const bytes = await exif.read(at, width * count)
    const length = Math.floor(bytes.length / width)
    return Array.from({ length }, (_, index) => number(bytes, index * width, width))
  }
  async function readDirectory(directory: number) {
    const [length = 0] = await readNumbers(directory, 2, 1)
    const bytes = await exif.read(directory + 2, length * ENTRY_SIZE)
    const entries: Entry[] = []
    for (let at = 0; at + ENTRY_SIZE <= bytes.length; at += ENTRY_SIZE) {
      const width = typeSizes[number(bytes, at + 2, 2)]
      const count = number(bytes, at + 4, 4)
      const value = width * count > 4 ? number(bytes, at + 8, 4) : directory + 2 + at + 8
      if (width) entries.push({ tag: number(bytes, at, 2), offset: value, width, count })
    }
    return { entries, end: directory + 2 + bytes.length }
  }

  const usedRanges = [{ from: 0, to: 8 }]
  const markUsed = (from: number, size: number) => {
    if (size && from + size <= exif.size) usedRanges.push({ from, to: from + size })
  }
  /** How many bytes from here on belong to no other entry. */
  const freeBytesAt = (at: number) =>
    usedRanges.reduce((end, { from, to }) => (to > at ? Math.min(end, from) : end), exif.size) - at

  const gpsDirectories: number[] = []
  let [next = 0] = await readNumbers(4, 4, 1)
  const directories = [next]
  for (const directory of directories) {
    if (freeBytesAt(directory) <= 0) continue
    const { entries, end } = await readDirectory(directory)
    markUsed(directory, end - directory)
    // Only top-level directories have the offset of a next one, not nested ones.
    if (directory === next) {
      markUsed(end, 4)
      ;[next = 0] = await readNumbers(end, 4, 1)
      directories.push(next)
    }
    for (const { tag, offset, width, count } of entries) {
      if (tag === GPS_DIRECTORY) gpsDirectories.push(...(await readNumbers(offset, width, 1)))
      else markUsed(offset, width * count)
      if (nestedDirectories.includes(tag)) {
        for (const nested of await readNumbers(offset, width, count)) directories.push(nested)
      }
      if (tag === XMP) await stripGpsFromXmp(partOf(exif, offset, offset + width * count))
    }
    for (const tags of imageData) {
      const [offsets, sizes] = tags.map((wanted) => entries.find(({ tag }) => tag === wanted))
      if (!offsets || !sizes) continue
      const count = Math.min(offsets.count, sizes.count)
      const lengths = await readNumbers(sizes.offset, sizes.width, count)
      const starts = await readNumbers(offsets.offset, offsets.width, count)
      starts.forEach((from, index) => markUsed(from, lengths[index] ?? 0))
    }
  }

  for (const directory of gpsDirectories) {
    const { entries, end } = await readDirectory(directory)
    const to = directory + Math.min(end - directory, freeBytesAt(directory))
    if (to - directory < emptyGpsDirectory[byteOrder].length) continue
    for (const { offset, width, count } of entries) {
      blank(exif, offset, offset + Math.min(width * count, freeBytesAt(offset)))
    }
    blank(exif, directory, to)
    exif.write(directory, new Uint8Array(emptyGpsDirectory[byteOrder]))
  }
}
