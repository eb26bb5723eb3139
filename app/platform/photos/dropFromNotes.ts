import { blank, readNumber, readSigns, type MediaFile } from './mediaFile'

/** Where the position is told of in what the camera has noted. */
const POSITION = 0x8825
const ENTRY = 12
/** How many bytes a value of each type takes. */
const sizes = [0, 1, 1, 2, 4, 8, 1, 1, 2, 4, 8, 4, 8]

/**
 * Takes the position out of a camera's notes, and leaves all else, such as which side is up. They begin with
 * "II" or "MM", by the order of their bytes, and count their addresses from there.
 */
async function dropFromCameraNotes(file: MediaFile, start: number) {
  const head = await file.read(start, 8)
  const isLittle = readSigns(head).startsWith('I')
  const number = (bytes: Uint8Array, at: number, length: number) =>
    readNumber(bytes, at, length, isLittle)
  const readList = async (at: number) => {
    const length = number(await file.read(at, 2), 0, 2) * ENTRY
    const entries = Array.from({ length: length / ENTRY }, (_, index) => index * ENTRY)
    // Each list ends with the address of a further one.
    return { at, entries, bytes: await file.read(at + 2, length + 4) }
  }

  const notes = await readList(start + number(head, 4, 4))
  const entry = notes.entries.find((at) => number(notes.bytes, at, 2) === POSITION)
  if (entry === undefined) return
  const position = await readList(start + number(notes.bytes, entry + 8, 4))
  for (const at of position.entries) {
    const size = (sizes[number(position.bytes, at + 2, 2)] ?? 0) * number(position.bytes, at + 4, 4)
    const value = start + number(position.bytes, at + 8, 4)
    if (size > 4) blank(file, value, value + size)
  }
  blank(file, position.at, position.at + 2 + position.bytes.length)

  const left = notes.entries.length - 1
  const count = isLittle ? [left & 255, left >> 8] : [left >> 8, left & 255]
  notes.bytes.copyWithin(entry, entry + ENTRY)
  file.write(notes.at, new Uint8Array([...count, ...notes.bytes]))
}

/** Drones and photo editors note it once more, as <exif:GPSLatitude>…</exif:GPSLatitude> or GPSLatitude="…". */
const writtenPosition =
  /<([\w-]+:GPS\w*)[^>]*?(?:\/>|>[^]*?<\/\1>)|[\w-]+:GPS\w*\s*=\s*(?:"[^"]*"|'[^']*')/gi

async function dropFromText(file: MediaFile, at: number, length: number) {
  const text = readSigns(await file.read(at, length))
  for (const { 0: found, index } of text.matchAll(writtenPosition)) {
    blank(file, at + index, at + index + found.length, ' ')
  }
}

/** A name for the kind of notes may stand before them. */
const LONGEST_NAME = 40

/** Takes the position out of one part of a photo or film, should it hold notes of any kind. */
export async function dropFromNotes(file: MediaFile, from: number, to: number) {
  const start = readSigns(await file.read(from, Math.min(LONGEST_NAME, to - from)))
  const notes = start.search(/II\*\0|MM\0\*/)
  if (notes >= 0) await dropFromCameraNotes(file, from + notes)
  else if (/adobe|xpacket|xmpmeta/.test(start)) await dropFromText(file, from, to - from)
}
