import { dropFromBoxes } from './dropFromBoxes'
import { dropFromNotes } from './dropFromNotes'
import { readNumber, readSigns, type MediaFile } from './mediaFile'

/** The notes of a JPEG stand in marked parts before the picture. */
async function dropFromJpeg(file: MediaFile) {
  for (let at = 2; ;) {
    const head = await file.read(at, 4)
    const [sign, mark] = head
    const size = readNumber(head, 2, 2)
    const isPicture = mark === 0xda
    if (sign !== 0xff || size < 2 || isPicture) return
    if (mark === 0xe1) await dropFromNotes(file, at + 4, at + 2 + size)
    at += 2 + size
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
