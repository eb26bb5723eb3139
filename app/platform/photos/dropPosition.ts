import { dropFromBoxes } from './dropFromBoxes'
import { dropFromNotes } from './dropFromNotes'
import { readNumber, readSigns, type MediaFile } from './mediaFile'

/** The notes of a JPEG stand in marked parts before the picture. Tells where that begins, and what is listed. */
async function dropFromPicture(file: MediaFile, start: number) {
  let isOneOfMany = false
  for (let at = start + 2; ;) {
    const head = await file.read(at, 8)
    const [sign, mark] = head
    const size = readNumber(head, 2, 2)
    const isPicture = mark === 0xda
    if (sign !== 0xff || size < 2 || isPicture) return { at, isOneOfMany }
    if (mark === 0xe1) await dropFromNotes(file, at + 4, at + 2 + size)
    if (mark === 0xe2 && readSigns(head).endsWith('MPF\0')) isOneOfMany = true
    at += 2 + size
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
  const { at: picture, isOneOfMany } = await dropFromPicture(file, 0)
  const isLast = readNumber(await file.read(file.size - 2, 2), 0, 2) === 0xffd9
  if (isLast && !isOneOfMany) return
  for (let from = picture; from < file.size; from += PIECE) {
    // A beginning may lie across two pieces.
    const bytes = await file.read(from, PIECE + FILM.length - 1)
    for (const at of findAll(bytes, PICTURE)) await dropFromPicture(file, from + at)
    for (const at of findAll(bytes, FILM)) await dropFromBoxes(file, from + at - 4)
    await new Promise((resolve) => setTimeout(resolve))
  }
}

/** Readers skip a part of a PNG that doesn't have the sum of its bytes behind it. */
function checksum(bytes: Uint8Array) {
  let sum = -1
  for (const byte of bytes) {
    sum ^= byte
    for (let bit = 0; bit < 8; bit++) sum = (sum >>> 1) ^ (sum & 1 ? 0xedb88320 : 0)
  }
  return new Uint8Array([24, 16, 8, 0].map((shift) => (~sum >>> shift) & 255))
}

async function dropFromPng(file: MediaFile) {
  for (let at = 8; at < file.size;) {
    const head = await file.read(at, 8)
    const end = at + 8 + readNumber(head, 0, 4)
    if (/eXIf|iTXt/.test(readSigns(head))) {
      await dropFromNotes(file, at + 8, end)
      file.write(end, checksum(await file.read(at + 4, end - at - 4)))
    }
    at = end + 4
  }
}

async function dropFromWebp(file: MediaFile) {
  for (let at = 12; at < file.size;) {
    const head = await file.read(at, 8)
    const size = readNumber(head, 4, 4, true)
    if (/EXIF|XMP /.test(readSigns(head))) await dropFromNotes(file, at + 8, at + 8 + size)
    at += 8 + size + (size % 2)
  }
}

const kinds: [RegExp, (file: MediaFile) => Promise<void>][] = [
  [/^\xff\xd8/, dropFromJpeg],
  [/^\x89PNG/, dropFromPng],
  [/^RIFF.{4}WEBP/s, dropFromWebp],
  [/^(II\*\0|MM\0\*)/, (file) => dropFromNotes(file, 0, file.size)],
  [/^.{4}(ftyp|moov|mdat|wide|free|skip)/s, (file) => dropFromBoxes(file)],
]

/** Takes out of a photo or film where it was taken. It can be shown as before; other files stay as they are. */
export async function dropPosition(file: MediaFile) {
  const start = readSigns(await file.read(0, 12))
  await kinds.find(([form]) => form.test(start))?.[1](file)
}
