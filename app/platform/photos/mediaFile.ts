/** A photo or film, or a part of one, of which only little is read, and overwritten where it stands. */
export type MediaFile = {
  size: number
  /** Gives fewer bytes where the file ends. */
  read: (at: number, length: number) => Promise<Uint8Array<ArrayBuffer>>
  write: (at: number, bytes: Uint8Array<ArrayBuffer>) => void
}

/** A part counts from its own beginning. Whatever addresses it holds, nothing outside of it is read or written. */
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

/** The number that some bytes write down; those that are missing count as nothing. */
export const readNumber = (bytes: Uint8Array, at: number, length: number, isLittle = false) =>
  Array.from({ length }, (_, index) => bytes[at + (isLittle ? length - 1 - index : index)] ?? 0)
    // A shift would end at 32 bits.
    .reduce((sum, byte) => sum * 256 + byte, 0)

/** One sign for each byte, whatever they mean. */
export const readSigns = (bytes: Uint8Array) =>
  Array.from(bytes, (byte) => String.fromCharCode(byte)).join('')

/** Overwrites what stands between two places. */
export function blank({ size, write }: MediaFile, from: number, to: number, sign = '\0') {
  const length = Math.min(to, size) - from
  if (length > 0) write(from, new Uint8Array(length).fill(sign.charCodeAt(0)))
}
