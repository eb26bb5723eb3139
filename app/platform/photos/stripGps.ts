import { blank, partOf, readLatin1, readUint, type MediaFile } from './mediaFile'
import { stripGpsFromBoxes } from './stripGpsFromBoxes'
import { stripGpsFromMetadata } from './stripGpsFromMetadata'

/**
 * Removes the GPS position from the metadata segments of a JPEG, which come before its image data. Returns the
 * offset of that data, and whether the file lists further pictures (MPF).
 */
async function stripGpsFromSegments(file: MediaFile) {
  let isMultiPicture = false
  for (let at = 2; ;) {
    const head = await file.read(at, 8)
    const [prefix, marker] = head
    const size = readUint(head, 2, 2)
    const isStartOfScan = marker === 0xda
    if (prefix !== 0xff || size < 2 || isStartOfScan) return { at, isMultiPicture }
    if (marker === 0xe1) await stripGpsFromMetadata(partOf(file, at + 4, at + 2 + size))
    if (marker === 0xe2 && readLatin1(head).endsWith('MPF\0')) isMultiPicture = true
    // The prefix may be repeated before a marker.
    at += marker === 0xff ? 1 : 2 + size
  }
}

const JPEG_START = [0xff, 0xd8, 0xff]
/** "ftyp", the type of a video's first box. */
const FTYP = [0x66, 0x74, 0x79, 0x70]

function findAll(bytes: Uint8Array, [first, ...others]: number[]) {
  const offsets: number[] = []
  for (let at = bytes.indexOf(first); at >= 0; at = bytes.indexOf(first, at + 1)) {
    if (others.every((byte, index) => bytes[at + 1 + index] === byte)) offsets.push(at)
  }
  return offsets
}

/** How many bytes are searched before it yields to the UI. */
const CHUNK_SIZE = 2 ** 18

/** Phones append further pictures, or the video of a motion photo, each with its own metadata. */
async function stripGpsFromJpeg(file: MediaFile) {
  const { at: scanStart, isMultiPicture } = await stripGpsFromSegments(file)
  const isLast = readUint(await file.read(file.size - 2, 2), 0, 2) === 0xffd9
  if (isLast && !isMultiPicture) return
  for (let from = scanStart; from < file.size; from += CHUNK_SIZE) {
    // A signature may span two chunks.
    const bytes = await file.read(from, CHUNK_SIZE + FTYP.length - 1)
    for (const at of findAll(bytes, JPEG_START)) await stripGpsFromSegments(partOf(file, from + at))
    for (const at of findAll(bytes, FTYP)) await stripGpsFromBoxes(partOf(file, from + at - 4))
    await new Promise((resolve) => setTimeout(resolve))
  }
}

/** The checksum of a PNG chunk: readers skip a chunk with a wrong one. */
async function crc32(part: MediaFile) {
  let sum = -1
  for (const byte of await part.read(0, part.size)) {
    sum ^= byte
    for (let bit = 0; bit < 8; bit++) sum = (sum >>> 1) ^ (sum & 1 ? 0xedb88320 : 0)
  }
  return new Uint8Array([24, 16, 8, 0].map((shift) => (~sum >>> shift) & 255))
}

/** Metadata that is compressed, or encoded as text by older programs. These chunks are blanked whole. */
const encodedMetadata =
  /^.{4}(Raw profile type (exif|APP1|xmp)|exif:GPS)|^(zTXtXML:com\.adobe|iTXtXML:com\.adobe\.xmp\0[^\0])/i

async function stripGpsFromPng(file: MediaFile) {
  for (let at = 8; at < file.size;) {
    const size = readUint(await file.read(at, 4), 0, 4)
    const [part, sum] = [partOf(file, at + 4, at + 8 + size), partOf(file, at + 8 + size)]
    const start = readLatin1(await part.read(0, 30))
    if (!/^\w{4}/.test(start)) return
    if (/^(eXIf|tEXt|[zi]TXt)/.test(start)) {
      const isWhole = `${await sum.read(0, 4)}` === `${await crc32(part)}`
      if (encodedMetadata.test(start)) {
        // The type of an unknown chunk, which readers skip.
        part.write(0, new Uint8Array([0x66, 0x72, 0x45, 0x65]))
        blank(part, 4, part.size)
      } else await stripGpsFromMetadata(partOf(part, 4))
      if (isWhole) sum.write(0, await crc32(part))
    }
    at += 12 + size
  }
}

async function stripGpsFromWebp(file: MediaFile) {
  for (let at = 12; at < file.size;) {
    const head = await file.read(at, 8)
    const size = readUint(head, 4, 4, true)
    const name = readLatin1(head.subarray(0, 4))
    if (!/^\w{3}/.test(name)) return
    if (/EXIF|XMP[ \0]/.test(name)) {
      await stripGpsFromMetadata(partOf(file, at + 8, at + 8 + size))
    }
    at += 8 + size + (size % 2)
  }
}

const formats: [RegExp, (file: MediaFile) => Promise<void>][] = [
  [/^\xff\xd8/, stripGpsFromJpeg],
  [/^\x89PNG/, stripGpsFromPng],
  [/^RIFF.{4}WEBP/s, stripGpsFromWebp],
  [/^(II\*\0|MM\0\*)/, (file) => stripGpsFromMetadata(file)],
  [/^.{4}(ftyp|moov|mdat|wide|free|skip)/s, (file) => stripGpsFromBoxes(file)],
]

/**
 * Removes the GPS position from a photo or video, in place. It can be shown as before. Other files stay
 * unchanged.
 */
export async function stripGps(file: MediaFile) {
  const start = readLatin1(await file.read(0, 12))
  await formats.find(([signature]) => signature.test(start))?.[1](file)
}
