/** A photo or film, of which only small parts are read, and overwritten where they stand. */
export type MediaFile = {
  size: number
  /** Gives fewer bytes where the file ends. */
  read: (at: number, length: number) => Promise<Uint8Array<ArrayBuffer>>
  write: (at: number, bytes: Uint8Array<ArrayBuffer>) => void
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
