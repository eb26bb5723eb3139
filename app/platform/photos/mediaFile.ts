/**
 * Random access to a photo or video, or to a part of one. Only a few bytes are read, and they are overwritten
 * in place.
 */
export type MediaFile = {
  size: number
  /** Returns fewer bytes at the end of the file. */
  read: (at: number, length: number) => Promise<Uint8Array<ArrayBuffer>>
  write: (at: number, bytes: Uint8Array<ArrayBuffer>) => void
}

/**
 * A view of a part of the file, with offsets from the part's start. Whatever offsets the file contains,
 * nothing outside of the part is read or written.
 */
export function partOf(file: MediaFile, from: number, to = file.size): MediaFile {
  const size = Math.max(Math.min(to, file.size) - from, 0)
  const within = (at: number, length: number) => Math.min(length, size - at)
  return {
    size,
    read: async (at, length) =>
      within(at, length) > 0 ? file.read(from + at, within(at, length)) : new Uint8Array(),
    write(at, bytes) {
      if (within(at, bytes.length) > 0) {
        file.write(from + at, bytes.slice(0, within(at, bytes.length)))
      }
    },
  }
}

/** Reads an unsigned integer. Missing bytes count as 0. */
export const readUint = (bytes: Uint8Array, at: number, length: number, isLittleEndian = false) =>
  Array.from(
    { length },
    (_, index) => bytes[at + (isLittleEndian ? length - 1 - index : index)] ?? 0,
  )
    // Bit shifts are limited to 32 bits.
    .reduce((sum, byte) => sum * 256 + byte, 0)

/** One character per byte (Latin-1), whatever it means. */
export const readLatin1 = (bytes: Uint8Array) =>
  Array.from(bytes, (byte) => String.fromCharCode(byte)).join('')

/** Overwrites the bytes between two offsets. */
export function blank({ size, write }: MediaFile, from: number, to: number, filler = '\0') {
  const length = Math.min(to, size) - from
  if (length > 0) write(from, new Uint8Array(length).fill(filler.charCodeAt(0)))
}
