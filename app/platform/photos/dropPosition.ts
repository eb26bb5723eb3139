/** Where the position is told of in what the camera has noted. */
const POSITION = 0x8825
const ENTRY = 12
/** How many bytes a value of each type takes. */
const sizes = [0, 1, 1, 2, 4, 8, 1, 1, 2, 4, 8, 4, 8]

/**
 * Takes out of a photo where it was taken, and leaves all else, such as which side is up. Tells whether it was
 * there. All kinds of photos hold the camera's notes in the same form, which begins with "II" or "MM", by the
 * order of their bytes, and the number 42.
 */
export function dropPosition(photo: Uint8Array) {
  const view = new DataView(photo.buffer, photo.byteOffset, photo.byteLength)
  const isText = (at: number, text: string) =>
    at >= 0 && [...text].every((sign, index) => photo[at + index] === sign.charCodeAt(0))
  let isDropped = false

  function dropFrom(start: number, isLittle: boolean) {
    const number = (at: number) => (at + 4 <= photo.length ? view.getUint32(at, isLittle) : 0)
    const short = (at: number) => (at + 2 <= photo.length ? view.getUint16(at, isLittle) : 0)
    const listEntries = (at: number) =>
      Array.from({ length: short(at) }, (_, index) => at + 2 + index * ENTRY)

    const notes = start + number(start + 4)
    const entries = listEntries(notes)
    const entry = entries.find((at) => short(at) === POSITION)
    if (!entry) return
    const position = start + number(entry + 8)
    for (const at of listEntries(position)) {
      const size = (sizes[short(at + 2)] ?? 0) * number(at + 4)
      if (size > 4) photo.fill(0, start + number(at + 8), start + number(at + 8) + size)
      photo.fill(0, at, at + ENTRY)
    }
    // The notes end with the address of further ones.
    const end = notes + 2 + entries.length * ENTRY + 4
    photo.copyWithin(entry, entry + ENTRY, end)
    view.setUint16(notes, entries.length - 1, isLittle)
    isDropped = true
  }

  for (let at = photo.indexOf(42); at >= 0; at = photo.indexOf(42, at + 1)) {
    if (isText(at - 2, 'II*\0')) dropFrom(at - 2, true)
    if (isText(at - 3, 'MM\0*')) dropFrom(at - 3, false)
  }
  return isDropped
}
