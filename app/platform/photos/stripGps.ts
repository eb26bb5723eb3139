import { blank, partOf, readNumber, readSigns, type MediaFile } from './mediaFile'
import { stripGpsFromBoxes } from './stripGpsFromBoxes'
import { dropFromNotes } from './stripGpsFromMetadata'

/** The notes of a JPEG stand in marked parts before the picture. Tells where that begins, and what is listed. */
async function dropFromPicture(file: MediaFile) {
  let isOneOfMany = false
  for (let at = 2; ;) {
    const head = await file.read(at, 8)
    const [sign, mark] = head
    const size = readNumber(head, 2, 2)
    const isPicture = mark === 0xda
    if (sign !== 0xff || size < 2 || isPicture) return { at, isOneOfMany }
    if (mark === 0xe1) await dropFromNotes(partOf(file, at + 4, at + 2 + size))
    if (mark === 0xe2 && readSigns(head).endsWith('MPF\0')) isOneOfMany = true
    // The sign may be repeated before a mark.
    at += mark === 0xff ? 1 : 2 + size
  }
}

const PICTURE = [0xff, 0xd8, 0xff]
/** "ftyp", the name of a film's first box. */
const FILM = [0x66, 0x74, 0x79, 0x70]

function findAll(bytes: Uint8Array, [first, ...others]: number[]) {
  const places: number[] = []
  for (let at = bytes.indexOf(first); at >= 0; at = bytes.indexOf(first, at + 1)) {
    if (others.every((byte, index) => bytes[at + 1 + index] === byte)) places.push(at)
  }
  return places
}

/** So much is looked through at once, before the app draws again. */
const PIECE = 2 ** 18

/** Phones put further pictures behind the first one, and the film of a photo that moves, each with its own notes. */
async function dropFromJpeg(file: MediaFile) {
  const { at: picture, isOneOfMany } = await dropFromPicture(file)
  const isLast = readNumber(await file.read(file.size - 2, 2), 0, 2) === 0xffd9
  if (isLast && !isOneOfMany) return
  for (let from = picture; from < file.size; from += PIECE) {
    // A beginning may lie across two pieces.
    const bytes = await file.read(from, PIECE + FILM.length - 1)
    for (const at of findAll(bytes, PICTURE)) await dropFromPicture(partOf(file, from + at))
    for (const at of findAll(bytes, FILM)) await stripGpsFromBoxes(partOf(file, from + at - 4))
    await new Promise((resolve) => setTimeout(resolve))
  }
}

/** Readers skip a part of a PNG that doesn't have the sum of its bytes behind it. */
async function checksum(part: MediaFile) {
  let sum = -1
  for (const byte of await part.read(0, part.size)) {
    sum ^= byte
    for (let bit = 0; bit < 8; bit++) sum = (sum >>> 1) ^ (sum & 1 ? 0xedb88320 : 0)
  }
  return new Uint8Array([24, 16, 8, 0].map((shift) => (~sum >>> shift) & 255))
}

/** Notes that are packed, or written down in figures, as older programs do. They go whole. */
const hiddenNotes =
  /^.{4}(Raw profile type (exif|APP1|xmp)|exif:GPS)|^(zTXtXML:com\.adobe|iTXtXML:com\.adobe\.xmp\0[^\0])/i

async function dropFromPng(file: MediaFile) {
  for (let at = 8; at < file.size;) {
    const size = readNumber(await file.read(at, 4), 0, 4)
    const [part, sum] = [partOf(file, at + 4, at + 8 + size), partOf(file, at + 8 + size)]
    const start = readSigns(await part.read(0, 30))
    if (!/^\w{4}/.test(start)) return
    if (/^(eXIf|tEXt|[zi]TXt)/.test(start)) {
      const isWhole = `${await sum.read(0, 4)}` === `${await checksum(part)}`
      if (hiddenNotes.test(start)) {
        // Free room, which everybody skips.
        part.write(0, new Uint8Array([0x66, 0x72, 0x45, 0x65]))
        blank(part, 4, part.size)
      } else await dropFromNotes(partOf(part, 4))
      if (isWhole) sum.write(0, await checksum(part))
    }
    at += 12 + size
  }
}

async function dropFromWebp(file: MediaFile) {
  for (let at = 12; at < file.size;) {
    const head = await file.read(at, 8)
    const size = readNumber(head, 4, 4, true)
    const name = readSigns(head.subarray(0, 4))
    if (!/^\w{3}/.test(name)) return
    if (/EXIF|XMP[ \0]/.test(name)) {
      await dropFromNotes(partOf(file, at + 8, at + 8 + size))
    }
    at += 8 + size + (size % 2)
  }
}

const kinds: [RegExp, (file: MediaFile) => Promise<void>][] = [
  [/^\xff\xd8/, dropFromJpeg],
  [/^\x89PNG/, dropFromPng],
  [/^RIFF.{4}WEBP/s, dropFromWebp],
  [/^(II\*\0|MM\0\*)/, (file) => dropFromNotes(file)],
  [/^.{4}(ftyp|moov|mdat|wide|free|skip)/s, (file) => stripGpsFromBoxes(file)],
]

/** Takes out of a photo or film where it was taken. It can be shown as before; other files stay as they are. */
export async function stripGps(file: MediaFile) {
  const start = readSigns(await file.read(0, 12))
  await kinds.find(([form]) => form.test(start))?.[1](file)
}
